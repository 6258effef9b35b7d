import type { ActionDescriptor } from '@/core/layout';
import { readPath } from '@/core/records';
import { genericLocalStateUpdate } from '@/data/store/localState';
import { store } from '@/data/store/store';
import { handlePush } from './navigation';

/** What the store must hold for the page to open, and what else is to be done. */
interface Condition {
  reducerPath?: string;
  stateCheckKey?: string;
  compareValue?: unknown;
  fallBackParams?: { action?: string; params?: { stateKey?: string; value?: unknown } };
}

export function handlePushAfterValidation({ page, params, conditionParams }: ActionDescriptor) {
  const {
    reducerPath,
    stateCheckKey,
    compareValue = '',
    fallBackParams,
  } = (conditionParams ?? {}) as Condition;
  if (!reducerPath || !stateCheckKey) return;
  if (readPath(store.getState(), `${reducerPath}.${stateCheckKey}`) === compareValue)
    return handlePush({ page, params });
  const { stateKey, value } = fallBackParams?.params ?? {};
  if (fallBackParams?.action === 'stateUpdate' && stateKey)
    store.dispatch(genericLocalStateUpdate({ key: stateKey, value }));
}
