import { Storage } from '@/core/storage/storage';
import { type Dispatch, slice } from './slice';

/** Names the user in the cloud's documents. The backend's own ids are `user.userId` and `user.userInfo.id`. */
export type DocumentUserId = string & { readonly _names?: 'documents' };

const authState = {
  /** Empty: the user must unlock. The lasting copies of both tokens lie in the credential store. */
  access_token: '',
  /** Empty: the user must sign in. */
  refresh_token: '',
  fcmToken: '',
  isSuperAppHome: false,
  /** Signed in with a number that has no PIN yet. */
  isNewUser: false,
  /** Null: this phone number was not asked yet on this device. */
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
  /** The user's data came since the sign-in, or could not be loaded: who waits for it may go on. */
  hasUpdatedAssetStatus: false,
  userId: undefined as DocumentUserId | undefined,
};
export type AuthState = typeof authState;

const initialState = {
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
type AuthData = typeof initialState;

const { reducer, on, set } = slice('authData', initialState);

export { reducer as authReducer };

/** Ends the session: the store lets every slice start afresh. */
export const handleSignout = on('handleSignout', () => ({}));

const inSession = (state: AuthData, fields: Partial<AuthState>) => ({
  authState: { ...state.authState, ...fields },
});
const setInSession = <K extends keyof AuthState>(action: string) =>
  on(action, (state, fields: Pick<AuthState, K>) => inSession(state, fields));

export const setNewAccessToken = setInSession<'access_token'>('setNewAccessToken');
export const setFcmToken = setInSession<'fcmToken'>('setFcmToken');
export const setTempBioFlag = setInSession<'tempBioFlag'>('setTempBioFlag');
export const setAuth = on(
  'setAuth',
  (state, { access_token, userId }: Pick<AuthState, 'access_token' | 'userId'>) =>
    inSession(state, { access_token, userId, isNewUser: false }),
);
export const getRefreshToken = setInSession<'refresh_token'>('getRefreshToken');
export const updateIsNewUser = on('updateIsNewUser', (state, isNewUser: boolean) =>
  inSession(state, { isNewUser }),
);
export const setLogout = on('setLogout', (state) =>
  inSession(state, { access_token: '', refresh_token: '', isNewUser: false }),
);

const switchOf = (action: string, field: keyof AuthState, unsaid = false) =>
  on(action, (state, value: boolean | undefined) => inSession(state, { [field]: value ?? unsaid }));
export const setIndianEquitiesEnabledFlag = switchOf(
  'setIndianEquitiesEnabledFlag',
  'isIndianEquitiesEnabled',
);
export const setIsSuperAppHome = switchOf('setIsSuperAppHome', 'isSuperAppHome');
export const setMutualFundsEnabledFlag = switchOf('setMutualFundsEnabledFlag', 'isMutualFundsEnabled');
export const updateAssetClassStatusFlag = switchOf(
  'updateAssetClassStatusFlag',
  'hasUpdatedAssetStatus',
  true,
);
export const updateCryptoFlag = switchOf('updateCryptoFlag', 'isCryptoEnabled');
export const updateFixedDepositFlag = switchOf('updateFixedDepositFlag', 'isFixedDepositEnabled');
export const updateUSStockFlag = switchOf('updateUSStockFlag', 'isUSStockEnabled');

interface BiometricAnswer {
  bioFlag: AuthState['isBioFlagEnabled'];
  typeOfBiometric?: AuthState['typeOfBiometric'];
}
const takeBiometricAnswer = on('setBioFlag', (state, { bioFlag, typeOfBiometric }: BiometricAnswer) =>
  inSession(state, {
    isBioFlagEnabled: bioFlag,
    tempBioFlag: false,
    typeOfBiometric: typeOfBiometric ?? state.authState.typeOfBiometric,
  }),
);
/** Takes the answer, and keeps it on the device for the next start. */
export const setBioFlag = (answer: BiometricAnswer) => (dispatch: Dispatch) => {
  if (answer.bioFlag) Storage.setItem('bioFlag', answer.bioFlag);
  dispatch(takeBiometricAnswer(answer));
};

export const setReferralInformation = on(
  'setReferralInformation',
  (_, { referralInformation }: Pick<AuthData, 'referralInformation'>) => ({ referralInformation }),
);
export const setIEAccessToken = on('setIEAccessToken', (_, token?: string) => ({
  ieAccessToken: token ?? '',
}));
export const setIEUserID = on('setIEUserID', (_, id?: string) => ({ ieUserID: id ?? '' }));
export const setIEAppId = on('setIEAppId', (_, id?: string) => ({ ieAppId: id ?? '' }));

export const setAuthPhoneButtonLoadingProgress = set(
  'setAuthPhoneButtonLoadingProgress',
  'authPhoneButtonLoadingProgress',
);
export const setAuthPin = set('setAuthPin', 'authPin');
export const setForgotPinError = set('setForgotPinError', 'forgotPinError');
export const setIsAuthPinLoading = set('setIsAuthPinLoading', 'isAuthPinLoading');
export const setIsResendBtn = set('setIsResendBtn', 'isResendBtn');
export const setOTP = set('setOTP', 'otp');
export const setOTPResetCounter = set('setOTPResetCounter', 'otpResetCounter');
