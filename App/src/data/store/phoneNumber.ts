/** The number of the signed-in user, in full. The digits being typed are `user.phoneNumber`. */
export type MobileNumber = '' | `+91${string}`;

export const phoneNumber = {
  phoneNumber: '' as MobileNumber,
  /** As the server last said; 0 also while it has said nothing. */
  userPinRetriesRemaining: 0,
};
