import { configureStore } from '@reduxjs/toolkit';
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

/** Layouts name values by these keys. Some hold nothing, and are there so that such a name leads somewhere. */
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

/** The fields of a slice, which the type names, take their new values. */
interface Change {
  type: string;
  fields?: object;
}
const CLEAR = 'clear';

function reducer(state: RootState = initial, { type, fields }: Change): RootState {
  if (type === CLEAR) return initial;
  return fields ? { ...state, [type]: { ...state[type as keyof RootState], ...fields } } : state;
}

export function makeStore() {
  const made = configureStore({
    reducer,
    preloadedState: restore(initial),
    // it would hand tokens and PINs to a browser's extension
    devTools: __DEV__,
    // these search the whole state after each change: slower than a price tick allows
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  persist(made, initial);
  return made;
}

/** The app's store. Components follow it through `useStore`; write it with `put` and `setEntries`. */
export const store = makeStore();

/** Lets everything start afresh, as when the user signs out. */
export const clearStore = () => void store.dispatch({ type: CLEAR });
