import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { GET_LM_USER_DETAILS, GET_USER_BANK_DETAILS } from '@/data/catalogue/payments';
import { ask, forThisUser } from '@/data/graphql/ask';
import { keepAsking } from '@/data/session/keepAsking';
import { setEntries } from '@/data/store/entries';
import { storeBankAccount } from '@/data/store/mirrored';
import type { BankAccount } from '@/data/store/user';

/**
 * The record in an answer, which is empty when the answer has none. Undefined without an answer, because then nothing
 * is known.
 */
function recordIn(answer: unknown): AnyRecord | undefined {
  const data = readPath(answer, 'data');
  return isRecord(answer) ? (isRecord(data) ? data : {}) : undefined;
}

const accountIn = (record: AnyRecord) =>
  ({
    accountNumber: record.account_number,
    ifscCode: record.ifsc_code,
    accountType: record.account_type,
    bankName: record.bank_name,
    userBankAccountUUID: record.user_bank_account_uuid,
    bankVerificationStatus: record.verification_status,
    bankAdditionalData: record.additional_data,
  }) as BankAccount;

const VERIFIED = 'COMPLETED';

async function load(signal: AbortSignal) {
  const questions = [ask(GET_USER_BANK_DETAILS), ask(GET_LM_USER_DETAILS)];
  const answers = await forThisUser()(Promise.allSettled(questions));
  if (signal.aborted) return;
  const [coins, investments] = answers.map((answer) =>
    recordIn(answer.status === 'fulfilled' ? answer.value : undefined),
  );
  const bankDetails = investments?.['bank-details'];
  if (investments) setEntries({ lmUserInfo: { userDetails: investments['user-details'], bankDetails } });
  if (coins) {
    setEntries({ userBankDetails: coins });
    const account = accountIn(coins);
    const isVerified = account.accountNumber
      ? account.bankVerificationStatus === VERIFIED
      : investments && readPath(bankDetails, 'status') === VERIFIED;
    storeBankAccount(account, isVerified);
  }
  for (const answer of answers) if (answer.status === 'rejected') throw answer.reason;
}

/**
 * Loads the user's bank account from both services, the one for coins and the one for investments. The first tells
 * whether the account is verified; the second does so only if the first has no account.
 */
export const loadBankAccount = keepAsking(load);
