import { slice } from './slice';

const initialState = {
  /** The last withdrawal of rupees that the server accepted; it still awaits the user's confirmation. */
  withdraw_uuid: '',
};

const { reducer, set } = slice('withdraw', initialState);

export { reducer as withdraw };

export const setWithdrawUUID = set('setWithdrawUUID', 'withdraw_uuid');
