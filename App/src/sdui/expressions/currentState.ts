import type { Get } from '@/core/react/tracked';
import { readPath } from '@/core/records';
import { store } from '@/data/store/store';

/** Reads the state as it is now, for actions. Components read through the `get` of `useTracked`. */
export const currentState: Get = (path) => readPath(store.getState(), path);
