import type { Action } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';

const LENGTH = 6;

interface KeypadParams {
  stateIdentifier?: string;
  buttonDisableState?: string;
}

/** A key of the pad on which a code of six digits is typed. Its button works when the code is whole. */
export const numPadChange: Action<KeypadParams> = ({ params }, key) => {
  const { stateIdentifier = '', buttonDisableState } = params;
  const code = entries()[stateIdentifier];
  if (typeof code !== 'string') return;
  const next = key === 'cl' ? code.slice(0, -1) : `${code}${key}`;
  if (next.length > LENGTH) return;
  setEntries({
    [stateIdentifier]: next,
    ...(buttonDisableState && { [buttonDisableState]: next.length !== LENGTH }),
  });
};
