/*
 * Answers a deposit by bank transfer in two steps. The operation checks identity and amount, opens
 * a payee for the account and records the wish for rupees; the page then shows where to send the
 * money. The page reads the number and amount from `additionalData`, the same two values the
 * operation returns, and announces the transfer when it has an amount. Dollars share the page,
 * with a check and payee of their own.
 */
import { formatCurrency } from '@/core/money/format';
import { node } from '@/core/nodes';
import { event, pictureAt } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { fateOf, never } from '../../world/fates';
import { mayTrade } from '../../world/identity';
import { announceTransfer, wantTransfer } from '../../world/payments';
import { bankRecordOf } from '../shell/records';
import { bankScreens } from './bankScreens';
import { BANK } from './deposit';
import { noDollarsYet, notYet, ownBank, usPayee } from './parts';

interface Transfer {
  amount?: number;
  generate_account?: boolean;
}
/** Whether the user has an account number of their own for transfers to Orvanta. */
const payeeOf = perAccount(() => ({ isOpen: false }));

/** Says where the user has to send the money. */
const transfer: Answer = ({ amount = 0, generate_account }: Transfer, caller) => {
  const account = signedIn(caller);
  const refuse = (msg: string) => ({ success: false, code: 'REFUSED', msg });
  const fate = fateOf(amount);
  if (!mayTrade(account)) return refuse('Please verify your identity first');
  // The range is negated as a whole so that NaN is refused too, since its comparisons are false.
  // Both ends are allowed: 99 is refused, 100 and 1,000,000 pass. A missing amount counts as 0 and
  // is refused.
  if (!(amount >= BANK.min && amount <= BANK.max) || fate === 'isRefused')
    return refuse('This amount is not possible by bank transfer');
  const payee = payeeOf(account);
  // Once open, the payee stays open for later requests without the flag. A request with the flag
  // opens it and goes on in the same call; a refused amount returns earlier and opens nothing.
  payee.isOpen ||= generate_account === true;
  if (!payee.isOpen)
    return { code: 'NOT_GENERATED', msg: 'Your account for bank transfers is not ready yet' };
  // This stands before the unanswered case, so the wish is recorded even when the app gets no
  // reply.
  wantTransfer(account, 'inr');
  if (fate === 'isNeverAnswered') return never();
  return { success: true, data: { additional_data: { account_number: `ORVA${account.phone}`, amount } } };
};

interface Payee {
  additionalData?: { account_number?: string; amount?: number };
  asset?: string;
}

/** The account to which the user sends money, and how to add it at their bank. */
function payeeDetails({ additionalData = {}, asset }: Payee, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const isAbroad = asset === 'USST';
  // For rupees this is false, and for dollars undefined when nothing is missing; both fall through
  // to the next check.
  const missing = isAbroad && noDollarsYet(account, 'Bank transfer');
  if (missing) return missing;
  if (!mayTrade(account)) return notYet(account, 'Bank transfer');
  const { account_number: accountNo = `ORVA${account.phone}`, amount } = additionalData;
  if (amount) announceTransfer(account, { currency: isAbroad ? 'usd' : 'inr', amount });
  // Both payees need the key 'Account number', because the card below reads it by that name.
  const rows = isAbroad
    ? usPayee(account)
    : { Beneficiary: 'Orvanta Technologies', 'Account number': accountNo, 'IFSC code': 'DEMO0000123' };
  // The order of the keys is the order of the rows. Without an amount the first spread adds
  // nothing, so the rows begin with the beneficiary.
  const shown = {
    ...(amount && {
      Amount: formatCurrency(amount, { stripTrailingZeros: true, currency: isAbroad ? 'USD' : 'INR' }),
    }),
    ...rows,
    Bank: 'Demo Bank',
  };
  const steps = ['Open your bank’s app, and add a payee', 'Copy these details', 'Send the money'];
  return [
    node('bankDetails', {
      activeIndex: 0,
      tabLabel1: 'Account',
      tabLabel2: 'How to',
      addPayeeCard: {
        accountNo: rows['Account number'],
        bankName: bankRecordOf(account).bank_name,
        image: pictureAt(caller.origin, 'bank_transfer'),
        imageWidth: 72,
        imageHeight: 72,
        backgroundColor: 'purple08',
        textColor: 'black01',
        icon: 'right_triangle_arrow_black_rounded',
      },
      beneficiaryCard: {
        beneficiary: Object.entries(shown).map(([label, value]) => ({ label, value })),
        footerText: `Send it from ${ownBank(account)}. Money from any other account is refunded.`,
      },
      infoList: steps.map((title, i) => ({
        id: i + 1,
        title,
        url: pictureAt(caller.origin, `payee_${i + 1}`),
      })),
      payeeDetailsButton: { title: 'Done', isButtonFluid: true },
      logServiceEvent: {
        currentIndexZero: event('Transfer Details Opened'),
        currentIndexOne: event('Transfer Steps Opened'),
      },
    }),
  ];
}

/** Deposits by bank transfer. */
export const bankTransfer: Area = {
  operations: { amountDepositPostV2: transfer },
  pages: { getBankDetailsV2Layout: payeeDetails },
  rest: bankScreens,
};
