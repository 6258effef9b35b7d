import { slice } from './slice';

/** The number of the signed-in user, in full. The digits being typed are `user.phoneNumber`. */
export type MobileNumber = '' | `+91${string}`;

const initialState = {
  phoneNumber: '' as MobileNumber,
  /** As the server last said; 0 also while it has said nothing. */
  userPinRetriesRemaining: 0,
};

const { reducer, set } = slice('phoneNumber', initialState);

export { reducer as phoneNumber };

export const setMobileNumber = set('setMobileNumber', 'phoneNumber');
export const updatePINRetriesLeftForUser = set('updatePINRetriesLeftForUser', 'userPinRetriesRemaining');
