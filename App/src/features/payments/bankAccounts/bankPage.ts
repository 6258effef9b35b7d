import { readPath } from '@/core/records';
import { entries } from '@/data/store/entries';

const DETAILS = { userStep: 2, pageName: 'IDENTITY_ADDITIONAL_DETAILS' };
const TEST_DEPOSIT = { pageName: 'REVERSE_PENNY_DROP', getInstalledApps: true };

/** The page on which the user adds a bank account. It depends on how the account will be verified. */
export function bankPage(): [page: string, params: object] {
  const state = entries();
  const isByTestDeposit =
    state.reverse_penny_drop_enabled || readPath(state, 'userInfo.reverse_penny_drop_enabled');
  if (isByTestDeposit && !readPath(state, 'userInfo.reverse_penny_drop_flow'))
    return ['DYNAMIC', TEST_DEPOSIT];
  const hasOwnPage = isByTestDeposit
    ? !state.is_bank_verification_v2_enabled
    : readPath(state, 'lmUserInfo.bankDetails.bank_account_number');
  return hasOwnPage ? ['BANK_DETAILS', {}] : ['DYNAMIC', DETAILS];
}
