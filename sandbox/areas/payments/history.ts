/*
 * Turns payments and fund orders into the cards of the transaction lists. Both are first brought
 * into the common shape of an `Entry`, which `card` then draws. `listed` wraps a source of entries
 * into an answer that cuts the list by time and then by count, taking from the front, so a source
 * has to give its entries in the order to be shown. The state of a refund is worked out from the
 * clock at the time of the request.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { formatCurrency, groupIndian } from '@/core/money/format';
import { node } from '@/core/nodes';
import { own } from '@/core/records';
import { type Answer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf, timeOf } from '../../world/clock';
import { type FundOrder, fundNamed, fundOrdersOf, movedBy } from '../../world/fundOrders';
import { DAY } from '../../world/market';
import { type Payment, paymentsOf } from '../../world/paymentList';
import { orderNumber } from '../../world/random';
import { paymentStates } from '../../world/states';
import { empty } from '../portfolio/empty';
import { ownBank } from './parts';

type Card = AttributesOf<'transactionHistoryCard'>;
type Variant = NonNullable<Card['variant']>;

interface Entry {
  id: string;
  /**
   * In milliseconds since 1970, the same unit as `fetchAfter`.
   */
  at: number;
  label: string;
  icon: NonNullable<Card['icon']>;
  variant: Variant;
  /** The words on the card. */
  status: string;
  amount: number;
  /**
   * Handed to the card apart from the price, which is why `card` formats the price without a
   * symbol.
   */
  currency: '₹' | '$';
  /**
   * Set for a refunded deposit. Its presence adds the pill to the card, and it is the data the
   * pill hands on.
   */
  refund?: object | undefined;
}

/** The card of a payment. A press opens its receipt. */
function card({ id, at, status, amount, refund, ...shown }: Entry): TypedNode {
  const { variant } = shown;
  const dateTime = timeOf(at);
  // The receipt gets the price as a number, while the card below gets it as formatted text.
  const details = { ...shown, status, dateTime, price: amount, referenceId: orderNumber(id) };
  const found = node('transactionHistoryCard', {
    ...shown,
    dateTime,
    price: formatCurrency(amount, { stripSymbols: true }),
    transactionStatus: status,
    ...(variant === 'rejected' && { transactionStatusColor: 'pending' }),
    ...(refund && { pillLabel: 'Where is my money?' }),
    actions: {
      onClick: { name: 'showTransactionBottomSheet', params: details },
      ...(refund && { onPillClick: { name: 'onRefundShow', params: { data: refund } } }),
    },
  });
  // from this time the list knows where the next page begins
  return { ...found, uid: id, attributes: { ...found.attributes, created_at: new Date(at).toISOString() } };
}

/** The state of a refund to the user's bank. */
function refundOf(account: Account, { id, amount, endedAt = 0 }: Payment) {
  // Decides the whole refund. Less than 60,000 ms after the end it is not raised, then raised
  // until three days have passed, then successful; a payment that ended an hour ago is 3,600,000
  // ms old, so raised. Without `endedAt` the age counts from 1970, which gives success.
  const age = Date.now() - endedAt;
  return {
    current_status: age < 60_000 ? 'REFUND_NOT_RAISED' : age < 3 * DAY ? 'REFUND_RAISED' : 'REFUND_SUCCESS',
    amount: groupIndian(amount),
    bank_account_no: ownBank(account),
    raised_refund_date: dateOf(endedAt),
    refund_successful_date: age < 3 * DAY ? `By ${dateOf(endedAt + 3 * DAY)}` : dateOf(endedAt + 3 * DAY),
    not_initiated_message: 'We will start your refund within an hour.',
    not_received_refund: 'Not received yet? Share this number with your bank.',
    bank_reference_number: orderNumber(`refund ${id}`),
  };
}

// biome-ignore format: a table reads best in rows
const LOOKS: Readonly<Record<(Payment | FundOrder)['state'], readonly [Variant, icon: Card['icon']]>> = {
  INITIATED: ['initiated', 'down_arrow_on_line_action'],
  PENDING: ['pending', 'down_arrow_on_line_pending'],
  PAID: ['completed', 'down_arrow_on_line_positive'],
  DONE: ['completed', 'down_arrow_on_line_positive'],
  FAILED: ['failed', 'down_arrow_on_line_error'],
  REFUNDED: ['rejected', 'down_arrow_on_line_grey'],
};

/**
 * Describes a deposit or another payment as an entry. Deposits take the icon of their state and
 * name the way of payment; the others show an upward arrow and the user's own bank.
 */
export function paymentEntry(account: Account, payment: Payment): Entry {
  const { id, at, state, purpose, way, amount, currency } = payment;
  const [variant, icon = 'down_arrow_on_line_grey'] = LOOKS[state];
  const isDeposit = purpose === 'DEPOSIT';
  // A refund is worked out for deposits alone. While it is under way its words replace those of
  // the state; after three days the usual words for the state return.
  const refund = isDeposit && state === 'REFUNDED' ? refundOf(account, payment) : undefined;
  return {
    id,
    at,
    variant,
    status: refund && refund.current_status !== 'REFUND_SUCCESS' ? 'Refund pending' : paymentStates[state],
    amount,
    currency: currency === 'usd' ? '$' : '₹',
    icon: isDeposit ? icon : 'up_arrow_on_line_grey',
    label: !isDeposit
      ? `To ${ownBank(account)}`
      : `Deposit by ${{ UPI: 'UPI', BANK: 'bank transfer', PAGE: 'net banking' }[way]}`,
    refund,
  };
}

/**
 * Takes the variant of the state but not its icon, since the arrow tells a sale from a purchase
 * here. The currency is fixed to rupees.
 */
function fundEntry(order: FundOrder): Entry {
  const { id, at, symbol, isSale, state } = order;
  const [variant] = LOOKS[state];
  const status = paymentStates[state];
  const icon = isSale ? 'down_arrow_on_line_positive' : 'up_arrow_on_line_grey';
  const label = `${fundNamed(symbol).name}, ${isSale ? 'sold' : 'bought'}`;
  return { id, at, label, icon, variant, status, amount: movedBy(order), currency: '₹' };
}

interface Asked {
  /** Asks for entries before this time, in milliseconds since 1970. */
  fetchAfter?: number;
  /**
   * The size of a page, 20 when left out.
   */
  quantity?: number;
  /** "USST" for dollars. */
  asset?: string;
  /**
   * Holds the words from `TYPES`, such as 'deposits'. Left out, it means both; an empty list
   * matches nothing.
   */
  transactionType?: readonly string[];
}

const nothing: TypedNode = {
  ...empty('No transactions yet', 'Your deposits and withdrawals will appear here.'),
  componentIdentifier: 'noTransaction_main',
};

/**
 * Makes an answer from a source of entries. The source sees the request's parameters, so it can
 * filter further, while time and count are handled here for the lists alike.
 */
const listed =
  (entriesOf: (account: Account, asked: Asked) => readonly Entry[]): Answer =>
  ({ params = {} }: { params?: Asked }, caller) => {
    const { fetchAfter = Number.POSITIVE_INFINITY, quantity = 20 } = params;
    // The time is cut before the count. With entries at 3000, 2000 and 1000, a `fetchAfter` of
    // 2000 and a quantity of 1 give the entry at 2000, as the bound itself is included. When
    // nothing is left, a single card says so.
    const entries = entriesOf(signedIn(caller), params).filter(({ at }) => at <= fetchAfter);
    return entries.length ? entries.slice(0, quantity).map(card) : [nothing];
  };

/**
 * Translates the purpose of a payment into the word that requests use. A payment with a purpose
 * not named here stays out of the default list.
 */
const TYPES = { DEPOSIT: 'deposits', WITHDRAWAL: 'withdrawals' } as const;

/** All payments into the user's wallets and out of them, the newest first. */
export const walletHistory: Answer = listed((account, { asset, transactionType }) => {
  const kinds = transactionType ?? Object.values(TYPES);
  const currency = asset === 'USST' ? 'usd' : 'inr';
  return paymentsOf(account)
    .filter((each) => each.currency === currency && kinds.includes(own(TYPES, each.purpose) ?? ''))
    .map((payment) => paymentEntry(account, payment));
});

/**
 * Ignores the asset and the type in the request; time and count still apply.
 */
export const fundHistory: Answer = listed((account) => fundOrdersOf(account).map(fundEntry));
