/*
 * Collects what has ended for a user, such as orders, payments and checks, in one common form.
 * Seven functions each read one source of the account, leave out what is still running and turn
 * the rest into ends; endsOf joins their lists unsorted. Nothing is stored here, so the words can
 * follow the present state of the account. Orders of coins and payments are settled first, because
 * each list is read just once per call.
 */
import { own } from '@/core/records';
import type { Account } from '../../world/accounts';
import { checkEndsOf } from '../../world/checkEnds';
import { depositsOf, stateOf } from '../../world/fixedDeposits';
import { fundNamed, fundOrdersOf, movedBy } from '../../world/fundOrders';
import { mayTrade } from '../../world/identity';
import { decidedAt, decidedMandates, statusOf } from '../../world/mandates';
import { rupees } from '../../world/market';
import { ordersOf, settle, WORDS } from '../../world/orders';
import { paperOf } from '../../world/papers';
import { money, paymentsOf } from '../../world/paymentList';
import { isOpen, settlePayments } from '../../world/payments';
import { countOf } from '../../world/shares';
import { type StockOrder, stockOrdersOf } from '../../world/stockOrders';
import { AUTOPAY } from '../funds/mandates';
import { reasonOf } from '../funds/orderPages';
import { stepsLeft } from '../kyc/missing';
import { paymentEntry } from '../payments/history';
import { sizeOf } from '../stocks/shareTerms';
import { dollars } from '../stocks/usStock';

/** How an order, a payment or a check of a user has ended. */
export interface End {
  /**
   * The inbox joins this id with the time in whole seconds and remembers under that name what was
   * read. Both must stay the same from call to call, or a read message would turn up as unread.
   */
  id: string;
  /** In milliseconds. */
  at: number;
  title: string;
  words: string;
  /** The page where the user sees it, and its parameters, as links name them. */
  page: string;
}

/**
 * The inbox puts this text straight after "navigation=", so it starts with the name of the page
 * and the parameters follow, as in ASSET_ORDERS&assetType=crypto&activeTab=history.
 */
const ordersFor = (assetType: string) => `ASSET_ORDERS&assetType=${assetType}&activeTab=history`;

const traded = (what: string, isSale: boolean, sum: string) =>
  `${what} ${isSale ? 'sold' : 'bought'} for ${sum}`;

const coins = (account: Account): readonly End[] => {
  settle(account);
  return ordersOf(account).flatMap(({ id, kind, isOpen, endedAt, title, words }) =>
    kind === 'COINS' && !isOpen && endedAt
      ? [{ id, at: endedAt, title, words, page: ordersFor('crypto') }]
      : [],
  );
};

/**
 * Expects an order that is no longer open, which the filter in stocks ensures. Whatever is neither
 * rejected nor cancelled is told as traded, so a new state would need its own line here.
 */
function resultOf({ exchange, symbol, isSale, quantity, amount, state }: StockOrder): string {
  if (state === 'REJECTED') return WORDS.FAILED;
  if (state === 'CANCELLED') return WORDS.CANCELLED;
  const paper = exchange === 'INDIAN_STOCKS' && paperOf(symbol);
  // Turns the quantity into a number of lots for sizeOf: 150 with a lot of 75 gives 2.
  return paper
    ? traded(sizeOf({ paper, size: quantity / paper.lot }), isSale, rupees(amount))
    : traded(countOf(quantity), isSale, dollars(amount));
}
const stocks = (account: Account): readonly End[] =>
  (['USST', 'INDIAN_STOCKS'] as const).flatMap((exchange) =>
    stockOrdersOf(account, exchange)
      .filter(({ state }) => state !== 'OPEN')
      .map((order) => ({
        id: order.id,
        at: order.endedAt ?? order.placedAt,
        title: order.name,
        words: resultOf(order),
        page: exchange === 'USST' ? ordersFor('us_stock') : 'DYNAMIC&pageName=IE_ORDERS&isOver=true',
      })),
  );

const funds = (account: Account): readonly End[] =>
  fundOrdersOf(account)
    .filter(({ state }) => state === 'DONE' || state === 'FAILED')
    .map((order) => {
      const { id, at, symbol, isSale, quantity, amount, exitLoad, state, payment } = order;
      const result = traded(`${quantity} units`, isSale, rupees(amount));
      const received = exitLoad ? `, ${rupees(movedBy(order))} after the exit load` : '';
      // A failed sale has fixed words, a failed purchase gives its reason. This is worked out for
      // finished orders, too, so reasonOf must cope with a purchase that is DONE.
      const failure = isSale ? WORDS.FAILED : reasonOf(order);
      return {
        id,
        at: payment?.endedAt ?? at,
        title: fundNamed(symbol).name,
        words: state === 'DONE' ? result + received : failure,
        page: ordersFor('MUTUAL_FUNDS'),
      };
    });

const deposits = (account: Account): readonly End[] =>
  depositsOf(account).flatMap((deposit) => {
    const { id, plan, amount, payment } = deposit;
    if (!payment?.endedAt) return [];
    // The payment has ended by now, and every state but FAILED counts as booked. A deposit that
    // later moves on to another state therefore keeps this message, with the time of its payment.
    const isBooked = stateOf(deposit) !== 'FAILED';
    const words = isBooked ? `Your deposit of ${rupees(amount, 0)} is booked` : reasonOf(deposit);
    const page = isBooked ? 'PORTFOLIO&asset=FD' : ordersFor('fixed_deposit');
    return [{ id, at: payment.endedAt, title: plan.bank, words, page }];
  });

/** Deposits and withdrawals. What was paid for otherwise is an order. */
const payments = (account: Account): readonly End[] => {
  settlePayments(account);
  return paymentsOf(account)
    .filter((payment) => /^(DEPOSIT|WITHDRAWAL)$/.test(payment.purpose) && !isOpen(payment))
    .map((payment) => {
      const { label, status } = paymentEntry(account, payment);
      return {
        id: payment.id,
        at: payment.endedAt ?? payment.at,
        title: label,
        words: `${money(payment)}: ${status}`,
        page: `TRANSACTION_HISTORY${payment.currency === 'usd' ? '&asset=USST' : ''}`,
      };
    });
};

/**
 * RESULTS holds this as a function, so that the words are chosen when the list is read: the same
 * passed check may first name the steps left and later say that the user can trade.
 */
const next = (account: Account) => (mayTrade(account) ? 'You can trade now' : stepsLeft(account));

type Result = readonly [title: string, words: string | ((account: Account) => string), page: string];

/** What the user is told of a check, by its name and result. */
const RESULTS: Readonly<Record<string, Result>> = {
  'identity PASS': ['Your identity is verified', next, 'DIGIO_KYC_STATUS'],
  'identity FAIL': ['We could not verify your identity', 'You can try again', 'DIGIO_KYC_STATUS'],
  'bank PASS': ['Your bank account is verified', next, 'BANK_DETAILS'],
  'bank FAIL': ['We could not verify your bank account', 'You can correct it', 'BANK_DETAILS'],
  'usStocks PASS': [
    'Your account for US stocks is open',
    'You can trade US stocks now',
    'ASSETHOME&asset=USST',
  ],
  'usStocks FAIL': [
    'Your account for US stocks could not be opened',
    'We can tell you why',
    'ASSETHOME&asset=USST',
  ],
  'shares PASS': ['Your demat account is open', 'You can trade Indian stocks now', 'IE_HOME'],
  'funds PASS': [
    'Your mutual fund account is open',
    'You can invest in mutual funds now',
    'ASSETHOME&asset=MF',
  ],
};

const checks = (account: Account): readonly End[] =>
  checkEndsOf(account).flatMap(({ check, result, at }) => {
    // The check "bank" with the result "FAIL" gives the key "bank FAIL". A pair without an entry,
    // such as "funds FAIL", produces no message.
    const told = own(RESULTS, `${check} ${result}`);
    if (!told) return [];
    const [title, words, page] = told;
    const said = typeof words === 'string' ? words : words(account);
    // The time is part of the id because a check can end more than once, as when a user tries
    // again after a failed identity check.
    return [{ id: `${check}-${at}`, at, title, words: said, page }];
  });

const autopay = (account: Account): readonly End[] =>
  decidedMandates(account).map((mandate) => {
    const [title, words] = AUTOPAY[statusOf(mandate)];
    const page = 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN';
    return { id: `autopay-${mandate.id}`, at: decidedAt(mandate), title, words, page };
  });

/** All that has ended for a user, in no order. */
export const endsOf = (account: Account): readonly End[] =>
  [coins, stocks, funds, deposits, payments, checks, autopay].flatMap((found) => found(account));
