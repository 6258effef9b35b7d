import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord, own, readPath } from '@/core/records';
import { FD_PENNY_DROP } from '@/data/catalogue/fixedDeposits';
import { type Refused, refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { addToOrder } from '@/features/fixedDeposits/booking/order';
import type { BankCheck } from '@/features/shared/bank/BankCheckSheet';
import type { BankForm } from '@/features/shared/bank/useBankEntry';
import { useCheckSheet } from '@/features/shared/bank/useCheckSheet';
import { judgeAnswer } from '@/features/shared/outcome/judgeAnswer';

const VERIFIED = 'Bank verification success';
const FAILED = 'Something went wrong! Please try again later.';
const ends = { refused: FAILED, unconfirmed: FAILED, done: VERIFIED };

/**
 * The sheet that explains a refusal, by its error code. All other refusals show the sheet for a failed test deposit.
 */
const sheetFor = {
  DUPLICATE_BANK_ACCOUNT: 'bankErrorSheet',
  MAXIMUM_ACCOUNT_ADDITION_REACHED: 'bankErrorSheet',
  BANK_VERIFICATION_PENDING: 'bankWaitSheet',
  CODE_FUZZY_MATCH_PENDING: 'bankWaitSheet',
};
const support = { ctaLabel: 'Contact Support', action: 'support' };

function refusalSheet({ message, answer }: Refused, sheets: AnyRecord): BankCheck {
  const name = own(sheetFor, answer.err) ?? 'bankPennyDropSheet';
  const sheet = sheets[name];
  // the check is over, so the user can close it
  return {
    ...(isRecord(sheet) && sheet),
    isLottie: false,
    message,
    ...(name === 'bankErrorSheet' && support),
  };
}

/**
 * Lets the issuer check a bank account by a test deposit, adds the account to the order, and continues with the next
 * step. `sheets` are the page's own sheets, by name.
 */
export function useDepositBank(sheets: AnyRecord, isKycFlow: boolean) {
  const { sheet, follow, close } = useCheckSheet<BankCheck>(ends);

  async function check({ accountNumber, ifscCode, accountType }: BankForm['entry'], bankName: string) {
    const accept = (answer: unknown) => {
      const refusal = refusalIn(answer);
      if (refusal) throw refusal;
      if (readPath(answer, 'data') !== VERIFIED) throw new Unconfirmed('the answer does not tell');
      addToOrder({
        account_details: {
          account_no: accountNumber,
          ifsc_code: ifscCode,
          account_type: accountType,
          bank_name: bankName,
        },
      });
    };
    const answer = send(FD_PENNY_DROP, { accountNumber, ifscCode, accountType, bankName });
    const isVerified = await follow(judgeAnswer(answer, accept), {
      running: isRecord(sheets.bankVerifySheet) ? sheets.bankVerifySheet : undefined,
      refusedBy: (refusal) => refusalSheet(refusal, sheets),
    });
    if (!isVerified) return;
    showNotificationToast('positive', VERIFIED, true);
    if (isKycFlow) setEntries({ fd_nominee_bottomSheet: true });
    else navigate('FD_PAYMENT');
  }
  return { sheet, check, close };
}
