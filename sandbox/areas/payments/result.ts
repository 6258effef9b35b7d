/*
 * Tells the user how a payment or a withdrawal has ended. `resultPage` splits the two: for a
 * withdrawal it picks the handler of the asset class, and building the page is what carries the
 * withdrawal out. Otherwise it looks up the payment by its order id and leaves the words to
 * `paymentEnd`, which the share deposits use as well. That function goes by the recorded state of
 * the payment, not by the parameters of the page.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { box, button, note } from '@/core/nodes';
import { own } from '@/core/records';
import { failed, finished, lastPage, line, open, outcome, tile, undecided, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { timeOf } from '../../world/clock';
import { fateOf, never } from '../../world/fates';
import { FUND, fundNamed, movedBy, redeemFund } from '../../world/fundOrders';
import { rupees } from '../../world/market';
import { money, type Payment, paymentsOf } from '../../world/paymentList';
import { begin, leaveToBank } from '../../world/payments';
import { lockedUnits } from '../funds/holding';
import { sums } from '../funds/sums';

const done = button('Done', { name: 'goBack' });
const small = (words: string) => note(words, { textAlign: 'center' });

/**
 * Holds the states with words of their own. An unpaid state without an entry, such as PENDING,
 * falls back to the "being processed" text in `paymentEnd`.
 */
const unpaid = {
  INITIATED: undecided(
    'Your payment is pending',
    small('Your bank has no record of this payment yet. If you have paid, the money is added automatically.'),
  ),
  FAILED: failed('Your payment has failed', small('Your bank declined it. You can try again.')),
  REFUNDED: undecided(
    'Your money is being refunded',
    small('It reaches your bank account within three days.'),
  ),
};

const resultOf = (...nodes: TypedNode[]) => withFooter(lastPage(...nodes), done);

/**
 * How a payment has ended at the bank, whatever the app was told on the way. Where going back leads to the wallet
 * anyway, the page offers `again`, another try, in place of a button to the wallet.
 */
export function paymentEnd(payment: Payment | undefined, again?: ActionRequest): PageAnswer {
  // An unknown payment gets a page with the usual button, not an error.
  if (!payment) return resultOf(undecided('Nothing to see here', small('We could not find this payment.')));
  const { state, purpose, amount, currency, endedAt = 0 } = payment;
  // Payments keep their currency in lower case, while the formatter is given the upper-case code:
  // 'inr' becomes 'INR'.
  const sum = formatCurrency(amount, { currency: currency.toUpperCase(), stripTrailingZeros: true });
  const isDeposit = purpose === 'DEPOSIT';
  const place = isDeposit ? 'wallet' : 'orders';
  const gap = box({ height: 24 });
  const paid = [
    outcome(isDeposit ? `${sum} is in your wallet` : 'Payment successful'),
    tile(line('Paid', money(payment)), line('Date', timeOf(endedAt))),
  ];
  const slow = undecided(
    'Your payment is being processed',
    small(`Your bank is taking longer than usual. Check your ${place} later.`),
  );
  const pending = [own(unpaid, state) ?? slow, tile(line('Amount', money(payment)))];
  // A paid fund order is looked for among the finished ones, any other among the open ones.
  // Deposits do not use this, as they lead to the wallet.
  const tab = state === 'PAID' ? finished : { activeTab: 'open' };
  const where = isDeposit
    ? open('WALLET')
    : open('ORDERS', { asset: 'MF', assetType: 'MUTUAL_FUNDS', ...tab });
  // Without `again` there is a button to the wallet or the orders. With it, a new try is offered
  // just for INITIATED and FAILED; a payment that is paid, refunded or still processed gets no
  // second button, so the user is not led to pay twice.
  const next = !again
    ? [gap, button(`My ${place}`, where, { variant: 'secondary' })]
    : state === 'INITIATED' || state === 'FAILED'
      ? [gap, button('Try again', again, { variant: 'secondary' })]
      : [];
  return resultOf(...(state === 'PAID' ? paid : pending), ...next);
}

interface Wanted {
  asset?: string;
  scheme?: string;
  amount?: string | number;
  /**
   * Asks for the whole holding. It gives way to `amount` when some units are locked.
   */
  redeem_all?: boolean;
  flowType?: string;
  orderId?: string;
  /**
   * The amount for dollars; funds use `amount`.
   */
  withdrawAmount?: string | number;
}

/** What carries out a withdrawal, by its asset class. */
const withdrawals: Readonly<Record<string, (wanted: Wanted, caller: Caller) => PageAnswer | Promise<never>>> =
  {
    MUTUAL_FUNDS: ({ scheme = '', amount, redeem_all }, caller) => {
      const account = signedIn(caller);
      // With locked units the whole holding cannot be asked for, so the parsed amount is used.
      // Otherwise the amount stays undefined, which stands for everything in the call below.
      const isAll = redeem_all && !lockedUnits(account, fundNamed(scheme));
      const wanted = isAll ? undefined : parseAmount(amount);
      const fate = fateOf(wanted, FUND.step);
      const order = redeemFund(account, scheme, wanted);
      // The order is placed before this line, so it exists even when the app hears nothing.
      if (fate === 'isNeverAnswered') return never();
      if (order.state === 'FAILED')
        return resultOf(failed('Your withdrawal has failed', small('You still have all your units.')));
      // An order that is pending, or whose end is not to be told, is shown as undecided. That case
      // comes first, so the sum on its way is named only for an order known to be through.
      const end =
        order.state === 'PENDING' || fate === 'isNeverTold'
          ? undecided('Your withdrawal is being processed', small('You can see it in your orders.'))
          : outcome(
              `${rupees(movedBy(order))} is on its way`,
              small(
                fate === 'fillsInPart'
                  ? 'Only a part was withdrawn. You keep the other units.'
                  : 'It reaches your bank account within two days.',
              ),
            );
      return resultOf(end, tile(...sums(order)));
    },
    USST: ({ withdrawAmount }, caller) => {
      const amount = parseAmount(withdrawAmount) ?? 0;
      const payment = begin(signedIn(caller), {
        purpose: 'WITHDRAWAL',
        way: 'BANK',
        currency: 'usd',
        amount,
      });
      // The payment is begun and left to the bank before the fate is looked at, so a missing reply
      // does not undo the withdrawal.
      leaveToBank(payment);
      if (fateOf(amount) === 'isNeverAnswered') return never();
      return resultOf(
        outcome(`${money(payment)} is on its way`, small('It reaches your bank account within two days.')),
      );
    },
  };

function resultPage({ params = {} }: { params?: Wanted }, caller: Caller): PageAnswer | Promise<never> {
  const { asset = '', flowType, orderId } = params;
  if (flowType === 'withdraw') {
    const withdraw = withdrawals[asset];
    // An asset class without a handler ends here too. The refusal comes before the handler runs,
    // so nothing has been begun.
    if (!withdraw || fateOf(params.withdrawAmount) === 'isRefused')
      throw new Refusal(400, 'You cannot withdraw this');
    return withdraw(params, caller);
  }
  // Searches the payments of the signed-in user alone. Without a matching id the result is
  // undefined, and `paymentEnd` says that nothing was found.
  return paymentEnd(paymentsOf(signedIn(caller)).find(({ id }) => id === orderId));
}

export const result: Area = { pages: { 'getLayout success': resultPage } };
