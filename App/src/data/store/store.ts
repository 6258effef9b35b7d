import { assets } from './assets';
import { authReducer } from './authReducer';
import { autoPayMandateTimer } from './autoPayMandateTimer';
import { bottomSheet } from './bottomSheet';
import { contacts } from './contacts';
import { dashboard } from './dashboard';
import { graph } from './graph';
import { kyc } from './kyc';
import { layout } from './layout';
import { localState } from './localState';
import { market } from './market';
import { persist, restore } from './persistence';
import { phoneNumber } from './phoneNumber';
import { portfolio } from './portfolio';
import { rewards } from './rewards';
import { settings } from './settings';
import { support } from './support';
import { theme } from './theme';
import { trade } from './trade';
import { upi } from './upi';
import { user } from './user';
import { usStockKyc } from './usStockKyc';
import { withdraw } from './withdraw';

/** Layouts name values by these keys. Some hold nothing, and exist only because layouts name them. */
const initial = {
  theme,
  api: {},
  authReducer,
  user,
  layout,
  market,
  assets,
  trade,
  support,
  graph,
  learn: {},
  contacts,
  rewards,
  portfolio,
  localState,
  withdraw,
  bottomSheet,
  settings,
  kyc,
  hotPush: {},
  usStockKyc,
  phoneNumber,
  upi,
  autoPayMandateTimer,
  dashboard,
};
export type RootState = typeof initial;

export function makeStore() {
  let state = restore(initial);
  const listeners = new Set<() => void>();
  const replace = (next: RootState) => {
    state = next;
    for (const changed of [...listeners]) changed();
  };
  const made = {
    getState: () => state,
    /** Calls back after each change, until the returned function is called. */
    subscribe(changed: () => void) {
      listeners.add(changed);
      return () => void listeners.delete(changed);
    },
    /** Sets fields of a slice. */
    write: (slice: keyof RootState, fields: object) =>
      replace({ ...state, [slice]: { ...state[slice], ...fields } }),
    clear: () => replace(initial),
  };
  persist(made, initial);
  return made;
}

/** The app's store. Components follow it through `useStore`; write it with `put` and `setEntries`. */
export const store = makeStore();

/** Lets everything start afresh, as when the user signs out. */
export const clearStore = () => store.clear();
