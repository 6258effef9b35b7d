import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { assets } from './assets';
import { authReducer, handleSignout } from './authReducer';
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
import type { StoreAction } from './slice';
import { support } from './support';
import { theme } from './theme';
import { trade } from './trade';
import { upi } from './upi';
import { user } from './user';
import { usStockKyc } from './usStockKyc';
import { withdraw } from './withdraw';

/** Layouts name values by these keys. Some hold nothing, and are there so that such a name leads somewhere. */
const empty = (state: Record<string, never> = {}) => state;
const slices = combineReducers({
  theme,
  api: empty,
  authReducer,
  user,
  layout,
  market,
  assets,
  trade,
  support,
  graph,
  learn: empty,
  contacts,
  rewards,
  portfolio,
  localState,
  withdraw,
  bottomSheet,
  settings,
  kyc,
  hotPush: empty,
  usStockKyc,
  phoneNumber,
  upi,
  autoPayMandateTimer,
  dashboard,
});
export type RootState = ReturnType<typeof slices>;

const SIGN_OUT = handleSignout().type;
const reducer = (state: RootState | undefined, action: StoreAction) =>
  slices(action.type === SIGN_OUT ? undefined : state, action);

export function makeStore() {
  const initial = slices(undefined, { type: 'start' });
  const made = configureStore({
    reducer,
    preloadedState: restore(initial),
    // it would hand tokens and PINs to a browser's extension
    devTools: __DEV__,
    // these search the whole state after each action: slower than a price tick allows
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  persist(made, initial);
  return made;
}

/** The app's store, for components and for all other code alike. */
export const store = makeStore();
