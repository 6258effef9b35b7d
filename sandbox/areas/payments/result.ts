import type { TypedNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { box, button, note, text } from '@/core/nodes';
import { own } from '@/core/records';
import { line, open, outcome, page, tile, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { fateOf } from '../../world/fates';
import { redeemFund } from '../../world/fundOrders';
import { rupees } from '../../world/market';
import { money, type Payment, paymentsOf } from '../../world/paymentList';
import { begin, leaveToBank } from '../../world/payments';

const done = button('Done', { name: 'goBack' });
const small = (words: string) => note(words, { textAlign: 'center' });

/** Without a tick: there is nothing to be glad of yet. */
const told = (title: string, words: string) =>
  box(
    { alignItems: 'center', gap: 12, pt: 'xxxl' },
    text(title, { variant: 'header3', weight: 700, textAlign: 'center', renderAs: 'h1' }),
    small(words),
  );

const failed = {
  FAILED: told('Nothing was paid', 'Your bank has declined. You can try again.'),
  REFUNDED: told('Your money comes back', 'Your bank has taken it, and returns it within a day.'),
};

const resultOf = (title: string, ...nodes: TypedNode[]) => withFooter(page(title, ...nodes), done);

/** What the bank has made of a payment, whatever the app was told on the way. */
export function paymentEnd(payment: Payment | undefined): PageAnswer {
  if (!payment) return resultOf('Your payment', told('Nothing to see here', 'We know of no such payment.'));
  const { state, purpose, endedAt = 0 } = payment;
  const isDeposit = purpose === 'DEPOSIT';
  const place = isDeposit ? 'wallet' : 'orders';
  const gap = box({ height: 24 });
  const paid = [
    outcome(isDeposit ? 'The money is in your wallet' : 'You have paid'),
    gap,
    tile(line('Paid', money(payment)), line('At', new Date(endedAt).toLocaleTimeString('en-IN'))),
  ];
  const slow = told('Your payment is on its way', `Your bank takes its time. Look into your ${place} later.`);
  const where = isDeposit ? open('WALLET') : open('ORDERS', { asset: 'MF', assetType: 'MUTUAL_FUNDS' });
  return resultOf(
    'Your payment',
    ...(state === 'PAID' ? paid : [own(failed, state) ?? slow]),
    gap,
    button(`My ${place}`, where, { variant: 'secondary' }),
  );
}

interface Wanted {
  asset?: string;
  scheme?: string;
  amount?: string | number;
  redeem_all?: boolean;
  flowType?: string;
  orderId?: string;
  withdrawAmount?: string | number;
}

/** What carries out a withdrawal, by its asset class. */
const withdrawals: Readonly<Record<string, (wanted: Wanted, caller: Caller) => PageAnswer>> = {
  MUTUAL_FUNDS: ({ scheme = '', amount, redeem_all }, caller) => {
    const order = redeemFund(signedIn(caller), scheme, redeem_all ? undefined : parseAmount(amount));
    return resultOf(
      'Your withdrawal',
      order.state === 'FAILED'
        ? told('Your withdrawal has failed', 'You still have all of your units.')
        : outcome(
            `${rupees(order.amount)} is on its way`,
            small('It reaches your bank account within two days.'),
          ),
    );
  },
  USST: ({ withdrawAmount }, caller) => {
    const amount = parseAmount(withdrawAmount) ?? 0;
    const payment = begin(signedIn(caller), { purpose: 'WITHDRAWAL', way: 'BANK', currency: 'usd', amount });
    leaveToBank(payment);
    return resultOf(
      'Your withdrawal',
      outcome(`${money(payment)} is on its way`, small('It reaches your bank account within two days.')),
    );
  },
};

function resultPage({ params = {} }: { params?: Wanted }, caller: Caller): PageAnswer {
  const { asset = '', flowType, orderId } = params;
  if (flowType === 'withdraw') {
    const withdraw = withdrawals[asset];
    if (!withdraw || fateOf(params.withdrawAmount) === 'isRefused')
      throw new Refusal(400, 'You cannot withdraw this');
    return withdraw(params, caller);
  }
  return paymentEnd(paymentsOf(signedIn(caller)).find(({ id }) => id === orderId));
}

export const result: Area = { pages: { 'getLayout success': resultPage } };
