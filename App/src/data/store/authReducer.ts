/** Names the user in the cloud's documents. The backend's own ids are `user.userId` and `user.userInfo.id`. */
export type DocumentUserId = string & { readonly _names?: 'documents' };

const authState = {
  /** Empty: the user must unlock. The lasting copies of both tokens lie in the credential store. */
  access_token: '',
  /** Empty: the user must sign in. */
  refresh_token: '',
  fcmToken: '',
  isSuperAppHome: false,
  /** The home's data came since the sign-in: its tabs stay as they are. */
  isHomeKnown: false,
  /** Signed in with a number that has no PIN yet. */
  isNewUser: false,
  /** Null: on this device, the user of this phone number was not asked yet. */
  isBioFlagEnabled: 'FALSE' as 'TRUE' | 'FALSE' | null,
  /** Biometric unlock was accepted; the next unlock with the PIN enrols the device. */
  tempBioFlag: false,
  /** 1 fingerprint, 2 face. */
  typeOfBiometric: null as 1 | 2 | null,
  isUSStockEnabled: false,
  isCryptoEnabled: false,
  isMutualFundsEnabled: false,
  isIndianEquitiesEnabled: false,
  isFixedDepositEnabled: false,
  /** The user's data have been loaded since the sign-in. Until then, what the store says of the user means nothing. */
  isUserKnown: false,
  /** The same, or the first try to load them has failed: layouts that wait for this may go on. */
  hasUpdatedAssetStatus: false,
  userId: undefined as DocumentUserId | undefined,
};
export type AuthState = typeof authState;

export const authReducer = {
  authState,
  referralInformation: { refInfo: {} as { passthrough?: string } },

  authPin: '',
  isAuthPinLoading: false,
  forgotPinError: '',

  authPhoneButtonLoadingProgress: 0,

  otp: '',
  /** Resends since the app started or the last user signed out. */
  otpResetCounter: 0,
  isResendBtn: false,

  // sign-in with the broker of Indian stocks
  ieAccessToken: '',
  ieUserID: '',
  ieAppId: '',
};
