import type { Action } from '@/core/layout';
import { own, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { logEvent } from '@/core/telemetry/log';
import { keyToReduxActionMap } from '@/data/store/keypadTargets';
import { store } from '@/data/store/store';
import { typeKey } from '@/design-system/fields/NumKeypad';
import { showToast } from '@/design-system/sheets/toasts';
import { withoutPattern } from '@/sdui/kit/patterns';

interface Keypad {
  /** The path of the text in the store, and the name in `keyToReduxActionMap` of the function that writes it. */
  reduxState?: string;
  reduxAction?: string;
  length?: number;
  /** Everything that matches this pattern is removed from the text. */
  replaceRegex?: string;
  /** The flags of the pattern. The default "g" removes every match, and not only the first. */
  regexFlag?: string;
  isCanaryScreen?: boolean;
}

/** A key of a keypad that writes into the store. */
export const handleInputUpdate: Action<Keypad> = ({ params }, reported) => {
  const { reduxState = '', reduxAction, length = 0, replaceRegex, regexFlag, isCanaryScreen } = params;
  // while a number is checked, no key may change it: the OTP must go to the number that was checked
  if (store.getState().authReducer.authPhoneButtonLoadingProgress) return;
  const key = String(reported);
  if (isCanaryScreen) followTestModes(key);
  const text = typeKey(String(readPath(store.getState(), reduxState) ?? ''), key, length);
  if (text.length === 1) logEvent(params.eventDetails);
  own(
    keyToReduxActionMap,
    reduxAction,
  )?.(replaceRegex ? withoutPattern(replaceRegex, text, regexFlag) : text);
};

/**
 * The keys that turn on the test modes. Nobody types them by accident, and the modes only mark requests for the
 * backend's developers.
 */
const sequences = { canary: 'cl 0 cl 0 cl 0 cl 0', draft: 'cl 1 cl 1 cl 1 cl 1' };

interface TestModes {
  canaryCount: number;
  canaryMode: boolean;
  draftCount: number;
  draftMode: boolean;
}

function followTestModes(key: string) {
  const modes = Storage.readJson<TestModes>('canaryModeInfo') ?? {
    canaryCount: 0,
    canaryMode: false,
    draftCount: 0,
    draftMode: false,
  };
  for (const mode of ['canary', 'draft'] as const) {
    const keys = sequences[mode].split(' ');
    const held = modes[`${mode}Count`];
    const count = key === keys[held] ? held + 1 : Number(key === keys[0]);
    modes[`${mode}Count`] = count % keys.length;
    if (count < keys.length) continue;
    modes[`${mode}Mode`] = true;
    const title = mode === 'canary' ? 'Canary Mode Enabled' : 'Draft Mode Enabled';
    showToast({ visibilityTime: 1000, topOffset: 40, props: { title } });
  }
  Storage.writeJson('canaryModeInfo', modes);
}
