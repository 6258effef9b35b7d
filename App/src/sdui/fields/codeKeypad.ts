import type { Action } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';

const LENGTH = 6;

interface KeypadParams {
  stateIdentifier?: string;
  buttonDisableState?: string;
}

/**
 * Adds a key of the keypad to a code of six digits, or removes the last digit. The page's button is enabled only while
 * the code is complete.
 */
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
