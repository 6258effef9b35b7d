import { navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { closeBottomSheet, setOneClickKycBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { componentState, modifyMultipleLocalState } from '@/sdui/kit/componentState';

/** Closes the sheet, whoever has opened it: a layout by the component state, or code by the store. */
export function handleCloseBottomSheet() {
  modifyMultipleLocalState({ currentBottomSheet: '', showBottomSheet: false });
  store.dispatch(closeBottomSheet());
}

/** Lets the declaration for US stocks take the place of the sheet that invites to it. */
export function handleGetStartedFunction() {
  handleCloseBottomSheet();
  store.dispatch(setOneClickKycBottomSheet());
}

const DETAILS = { userStep: 2, pageName: 'IDENTITY_ADDITIONAL_DETAILS' };
const TEST_DEPOSIT = { pageName: 'REVERSE_PENNY_DROP', getInstalledApps: true };

/** Where the user adds a bank account: that depends on how the account will be verified. */
export function bankPage(): [page: string, params: object] {
  const state = componentState();
  const isByTestDeposit =
    state.reverse_penny_drop_enabled || readPath(state, 'userInfo.reverse_penny_drop_enabled');
  if (isByTestDeposit && !readPath(state, 'userInfo.reverse_penny_drop_flow'))
    return ['DYNAMIC', TEST_DEPOSIT];
  const hasOwnPage = isByTestDeposit
    ? !state.is_bank_verification_v2_enabled
    : readPath(state, 'lmUserInfo.bankDetails.bank_account_number');
  return hasOwnPage ? ['BANK_DETAILS', {}] : ['DYNAMIC', DETAILS];
}

export function handleBankBottomsheetNavigation() {
  navigate(...bankPage());
  handleCloseBottomSheet();
}
