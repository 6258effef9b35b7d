import type { JsonRecord, LayoutNode } from '@/core/layout';

export const upi = {
  /** The one sheet of the UPI page. It asks for the consent first, for a UPI ID afterwards. */
  isAcknowledgementBottomsheetOpen: false,
  upiConsentBottomSheetLayout: [] as readonly LayoutNode[] | undefined,
  hasUserConsent: false,
  upiVerificationFormLayout: [] as readonly LayoutNode[] | undefined,
  /** A UPI ID has just been verified, and the page must be loaded again. */
  hasVerifiedUpiId: false,
  selectedUpiId: '',
  /** A payment from the chosen UPI ID is about to open in a payment app, so no other one can be chosen. */
  isAppOpening: false,
  depositId: '',
  /** "SUCCESS", "FAILED" and "REJECTED" are final. */
  depositStatus: '',
  /** A UPI app has the payment; the user's return is awaited. */
  isPaymentInitiated: false,
  /** The page that opens when the user returns. */
  callBackData: { callBackPage: '', callbackParams: {} as JsonRecord },
  /** The wallet was opened from the page of a deposit, so that going back from it leads home. */
  isUpi: false,
};
