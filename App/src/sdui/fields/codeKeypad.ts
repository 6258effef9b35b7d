import type { ActionDescriptor } from '@/core/layout';
import { componentState, modifyMultipleLocalState } from '@/sdui/kit/componentState';

const LENGTH = 6;

type KeypadParams = { stateIdentifier?: string; buttonDisableState?: string };

/** A key of the pad on which a code of six digits is typed. Its button works when the code is whole. */
export function numPadChange({ params = {} }: ActionDescriptor, key?: unknown) {
  const { stateIdentifier = '', buttonDisableState } = params as KeypadParams;
  const code = componentState()[stateIdentifier];
  if (typeof code !== 'string') return;
  const next = key === 'cl' ? code.slice(0, -1) : `${code}${key}`;
  if (next.length > LENGTH) return;
  modifyMultipleLocalState({
    [stateIdentifier]: next,
    ...(buttonDisableState && { [buttonDisableState]: next.length !== LENGTH }),
  });
}
