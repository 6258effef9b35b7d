/*
 * Opens a page through the push action when the store value at reducerPath.stateCheckKey matches
 * the expected one, and otherwise writes one entry into localState if the fallback is a
 * stateUpdate with a stateKey.
 */
import { hasValue } from '@/core/entries';
import type { Action } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { runAction } from '@/sdui/kit/runAction';

/** The value that the store must hold for the page to open, and what to do otherwise. */
interface Condition {
  reducerPath?: string;
  stateCheckKey?: string;
  compareValue?: unknown;
  fallBackParams?: { action?: string; params?: { stateKey?: string; value?: unknown } };
}

export const handlePushAfterValidation: Action<AnyRecord, { conditionParams?: Condition }> = ({
  page,
  params,
  conditionParams,
}) => {
  // Without compareValue the stored value is held against the empty string, so a theme of 'dark'
  // opens nothing.
  const { reducerPath, stateCheckKey, compareValue = '', fallBackParams } = conditionParams ?? {};
  const { stateKey, value } = fallBackParams?.params ?? {};
  // A condition without its full path ends here, so not even the fallback is carried out.
  if (!reducerPath || !stateCheckKey) return;
  if (hasValue(readPath(store.getState(), `${reducerPath}.${stateCheckKey}`), compareValue))
    void runAction('push', { page, params });
  else if (fallBackParams?.action === 'stateUpdate' && stateKey)
    put('localState', { [stateKey]: value ?? null } as object);
};
