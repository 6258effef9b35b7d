import type { JsonRecord, LayoutNode } from '@/core/layout';
import { slice } from './slice';

const initialState = {
  /** The one sheet of the UPI page. It asks for the consent first, for a UPI ID afterwards. */
  isAcknowledgementBottomsheetOpen: false,
  upiConsentBottomSheetLayout: [] as readonly LayoutNode[] | undefined,
  hasUserConsent: false,
  upiVerificationFormLayout: [] as readonly LayoutNode[] | undefined,
  /** A UPI ID has just been verified, and the page must be loaded again. */
  hasVerifiedUpiId: false,
  selectedUpiId: '',
  depositId: '',
  /** "SUCCESS", "FAILED" and "REJECTED" are final. */
  depositStatus: '',
  /** A UPI app has the payment; the user's return is awaited. */
  isPaymentInitiated: false,
  /** Where the user's return leads. */
  callBackData: { callBackPage: '', callbackParams: {} as JsonRecord },
  /** The wallet was opened from the page of a deposit, so that its back leads home. */
  isUpi: false,
};

const { reducer, set } = slice('upi', initialState);

export { reducer as upi };

export const setAcknowledgementBottomsheet = set(
  'setAcknowledgementBottomsheet',
  'isAcknowledgementBottomsheetOpen',
);
export const setUpiVerificationBottonsheet = set(
  'setUpiVerificationBottonsheet',
  'isAcknowledgementBottomsheetOpen',
);
export const setDepositId = set('setDepositId', 'depositId');
export const setDepositStatus = set('setDepositStatus', 'depositStatus');
export const setHasVerifiedUpiId = set('setHasVerifiedUpiId', 'hasVerifiedUpiId');
export const setIsPaymentInitiated = set('setIsPaymentInitiated', 'isPaymentInitiated');
export const setIsUpi = set('setIsUpi', 'isUpi');
export const setSelectedUpiId = set('setSelectedUpiId', 'selectedUpiId');
export const setUpiCallBackData = set('setUpiCallBackData', 'callBackData');
export const setUpiConsentBottomSheetLayout = set(
  'setUpiConsentBottomSheetLayout',
  'upiConsentBottomSheetLayout',
);
export const setUpiVerificationFromLayout = set('setUpiVerificationFromLayout', 'upiVerificationFormLayout');
export const setUserConsent = set('setUserConsent', 'hasUserConsent');
