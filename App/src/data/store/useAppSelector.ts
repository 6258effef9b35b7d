import { useTracked } from '@/core/react/tracked';
import type { RootState } from './store';

/**
 * A value from the store, which draws the component again when it changes. For an entry of the component state
 * take `useTracked` and the entry's path: this one looks again at every price tick then.
 */
export const useAppSelector = <T>(select: (state: RootState) => T): T =>
  useTracked((get) => select(new Proxy({} as RootState, { get: (_, slice) => get(String(slice)) })));
