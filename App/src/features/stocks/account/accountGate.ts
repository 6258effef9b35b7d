import type { ActionDescriptor } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { logEvent } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { knownProfile, onceUserIsKnown } from '@/features/shared/user/userData';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { onceKnown } from '@/sdui/kit/onceKnown';

// What only users with an account for US stocks may open, and how the others get one.

/** Whether the user has proved their identity. */
const isVerified = () => store.getState().user.userInfo.is_kyc_complete;
const hasAccount = () => store.getState().usStockKyc.kycData.isUsStockKYCDone;

async function lookUp() {
  const { is_kyc_complete } = await knownProfile();
  // the account may have been opened since the last look
  if (is_kyc_complete) await loadUsStockAccount();
}

const accountSheets = {
  FAIL: 'accountCreationFailedUsStock',
  NOT_STARTED: 'startTradingUsStock',
  PASS: '',
  PROCESSING: 'accountUnderReviewUsStock',
};

/** Opens the sheet with the user's next step to an account. */
function offerAccount() {
  const sheet = isVerified() ? accountSheets[store.getState().usStockKyc.kycData.kycStatus] : 'completeKyc';
  if (sheet) openBottomSheet(sheet);
}

/**
 * Opens a page if the user has an account, and otherwise offers them one. The account may have to be looked up first:
 * then `isStillWanted` tells whether the page still has to open.
 */
export const openWithAccount = (
  { page, params = {} }: Pick<ActionDescriptor, 'page' | 'params'>,
  isStillWanted = () => true,
) =>
  onceKnown(
    hasAccount(),
    lookUp,
    () => {
      if (!hasAccount()) return offerAccount();
      if (!isStillWanted()) return undefined;
      logEvent(params.eventDetails);
      return page && navigate(page, params);
    },
    'We could not check your account for US stocks. Please try again',
  );

/** Opens the declaration with which verified users get an account. */
export const openDeclaration = () =>
  onceUserIsKnown(() => openBottomSheet(isVerified() ? 'oneClickKyc' : 'completeKyc'));

/** Leaves a page that the declaration has opened. */
export function returnToDeclaration() {
  openBottomSheet('oneClickKyc');
  goBack();
}
