/*
 * Takes a withdrawal of rupees to the user's bank from the form to the saved request. The form
 * hands out the identifier of the bank account, and the operation accepts only that same one. Both
 * read the limits from the same two constants, so the range shown to the user is the range
 * enforced. Both also stop users who may not trade: the form shows another page, the operation
 * refuses.
 */
import { box, node, note, text } from '@/core/nodes';
import { event, naming, pill, strong, tile } from '../../parts';
import {
  type Answer,
  type Area,
  type Caller,
  done,
  type PageAnswer,
  Refusal,
  signedIn,
} from '../../server/area';
import { fateOf, never } from '../../world/fates';
import { mayTrade } from '../../world/identity';
import { rupees } from '../../world/market';
import { requestWithdrawal } from '../../world/payments';
import { balanceOf } from '../../world/wallet';
import { bankRecordOf } from '../shell/records';
import { notYet, ownBank, sharesToPick } from './parts';

/**
 * Both limits are themselves allowed: 100 passes and 99.5 is refused, as is 200,001.
 */
const LEAST = 100;
const MOST = 200_000;

const share = (label: string) =>
  pill(label, { name: 'onPillClickWithdrawal' }, { variant: 'secondary', isFluid: true });

/** The page for the amount of a withdrawal. */
function withdrawalForm(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // Has to come first, so that the form and its bank details are built only for users who may
  // trade.
  if (!mayTrade(account)) return notYet(account, 'Withdraw INR');
  const bank = box(
    { flexDirection: 'row', alignItems: 'center', gap: 12 },
    node('icon', { name: 'bank_white', size: 'sm' }),
    box({ flex: 1, gap: 4 }, strong(ownBank(account)), note(account.fullName, { variant: 'label2' })),
  );
  // The sheet is part of the page from the start. The identifier is spread onto the finished note
  // because it belongs to the node itself and not to its attributes.
  const confirmation = node(
    'bottomSheet',
    {},
    text('Confirm your withdrawal', { variant: 'header3', weight: 800, mb: 'xs' }),
    { ...note('', { mb: 'md' }), componentIdentifier: 'confirmBankDetails' },
    tile(bank),
    box({ height: 24 }),
    naming('inputValue', 'Withdraw', { name: 'onConfirmWithdraw' }, { iconPosition: 'right' }),
  );
  // The withdraw button carries the bank account's identifier, which withdraw later compares with
  // the record of the same user.
  return {
    components: [
      { type: 'header' },
      node('currentBalanceCard', { balance: balanceOf(account, 'inr'), currency: '₹' }),
      box({ height: 24 }),
      node('withdrawalInput', {
        value: '',
        title: 'How much?',
        prefix: '₹',
        inputType: 'number',
        variant: 'primary',
        size: 'lg',
        wallet: { min: rupees(LEAST, 0), max: rupees(MOST, 0) },
      }),
      box({ height: 24 }),
      ...sharesToPick(share, `It reaches ${ownBank(account)} within minutes.`),
      confirmation,
      node('withdrawButton', {
        title: 'Withdraw',
        isButtonFluid: true,
        bankUUID: bankRecordOf(account).user_bank_account_uuid,
        logServiceEvent: event('Withdraw Clicked'),
      }),
    ],
    logServiceEvent: {
      withdrawInitiatedSuccessfully: event('Withdrawal Successful'),
      withdrawInitiatedSuccessfullyDoneClicked: event('Withdrawal Done Clicked'),
    },
  };
}

/**
 * All fields are optional because they come from the request. A missing currency or account fails
 * its comparison, and a missing amount becomes 0 and falls below the minimum.
 */
interface Wanted {
  currency?: string;
  amount?: number;
  bank_account_uuid?: string;
}
/** Saves a withdrawal, which the user has to confirm before anything moves. */
const withdraw: Answer = ({ currency, amount = 0, bank_account_uuid }: Wanted, caller) => {
  const answer = done(() => {
    const account = signedIn(caller);
    // Past this line TypeScript also knows the currency as the literal 'inr', with which
    // requestWithdrawal is called.
    if (currency !== 'inr') throw new Refusal(400, 'You can withdraw rupees only');
    if (!mayTrade(account) || bank_account_uuid !== bankRecordOf(account).user_bank_account_uuid)
      throw new Refusal(400, 'Your bank account is not verified');
    if (amount < LEAST || amount > MOST)
      throw new Refusal(400, `You can withdraw ${rupees(LEAST, 0)} to ${rupees(MOST, 0)}`);
    // Reached only when no check has thrown, so a refused request saves nothing.
    return { data: { withdrawal_id: requestWithdrawal(account, { currency, amount }) } };
  });
  // Looked at after the work above, so for such an amount the app waits in vain although the
  // request was handled.
  return fateOf(amount) === 'isNeverAnswered' ? never() : answer;
};

/** Withdrawals to the user's bank. */
export const withdrawal: Area = {
  operations: { amountWithdrawPost: withdraw },
  pages: { getWithdrawalLayout: withdrawalForm },
};
