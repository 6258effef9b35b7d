import { isSameWord } from '@/core/records';
import { UPDATE_BANK_DETAILS } from '@/data/catalogue/payments';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { loadBankAccount } from '@/features/shared/bank/loadBankAccount';
import { isExpressFirst } from '@/features/shared/identity/express';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { onceUserIsKnown } from '@/features/shared/user/userData';
import { submit } from '@/sdui/kit/submit';
import { tellEnd } from '@/sdui/kit/tellFailure';

interface Account {
  accountNumber: string;
  ifscCode: string;
  accountType: string;
}

const isSameAccount = (a: Account, b: Account) =>
  a.accountNumber === b.accountNumber &&
  isSameWord(a.ifscCode, b.ifscCode) &&
  isSameWord(a.accountType, b.accountType);

const SAVED = 'Your bank account is saved';

async function send(account: Account, onDone: () => void) {
  const params = {
    bank_account_number: account.accountNumber,
    ifsc_code: account.ifscCode.toUpperCase(),
    account_type: account.accountType,
  };
  if (isExpressFirst()) {
    await submit(UPDATE_BANK_DETAILS, { params }, { lookAt: 'your bank account', done: SAVED });
    await loadBankAccount();
    tellEnd('positive', SAVED);
    return onDone();
  }
  if (!store.getState().user.userInfo.is_kyc_complete) return openBottomSheet('completeKyc');
  const place = placesToLook.bankAccounts;
  return initSecureAction('BANK_ACCOUNT_ADD', params, { route: 'BANK_FEEDBACK', onEnd: onDone, place });
}

/**
 * Sends a new bank account to the backend, in place of the `verified` one. `onDone` is called when the backend has
 * accepted it.
 */
export async function addAccount(account: Account, verified: Account | undefined, onDone: () => void) {
  if (verified && isSameAccount(account, verified))
    return showNotificationToast(
      'error',
      'This account already exists for your profile, please try adding different account',
      true,
    );
  return onceUserIsKnown(() => send(account, onDone));
}
