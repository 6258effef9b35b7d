/*
 * Explains why part of a wallet is locked. It adds up the money held by open purchases and by
 * withdrawals under way, separately for rupees and dollars, and pairs each sum with an action that
 * leads to those orders or payments. `reasons` gives this as data and `lockedFor` draws it as
 * rows. Nothing is stored: the sums are taken from the lists of orders and payments at each call.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { add, subtract } from '@/core/money/decimal';
import { box, node, note } from '@/core/nodes';
import { open, strong, tile } from '../../parts';
import type { Account } from '../../world/accounts';
import { coinOrdersOf } from '../../world/orders';
import { money, paymentsOf } from '../../world/paymentList';
import { isOpen } from '../../world/payments';
import { type Exchange, stockOrdersOf } from '../../world/stockOrders';
import type { Currency } from '../../world/wallet';
import { toShareOrders } from '../portfolio/shareOrders';

/**
 * The leading 0 gives `add` a term even for an empty list; `reasons` later drops sums that are not
 * above zero.
 */
const sum = (amounts: readonly unknown[]) => Number(add(0, ...amounts));

/** What is reserved for purchases of coins. A plan reserves nothing before its day. */
const forCoins = (account: Account) =>
  coinOrdersOf(account)
    .filter((order) => order.isOpen && !order.terms.isSale && order.terms.type !== 'SIP')
    .map(({ terms, paid }) => subtract(terms.pays, paid));

/**
 * Counts an open purchase with its full amount, whereas coin orders count what is left after
 * `paid`: terms of 500 with 200 paid hold 300.
 */
const forStocks = (account: Account, exchange: Exchange) =>
  stockOrdersOf(account, exchange)
    .filter(({ state, isSale }) => state === 'OPEN' && !isSale)
    .map(({ amount }) => amount);

const forBank = (account: Account, currency: Currency) =>
  paymentsOf(account)
    .filter((each) => each.purpose === 'WITHDRAWAL' && each.currency === currency && isOpen(each))
    .map(({ amount }) => amount);

/**
 * Read by position in `reasons` and `row`, so the order of the three parts matters.
 */
type Reason = readonly [label: string, amount: number, where: ActionRequest];

/** What the locked money of a wallet waits for, with the way there. */
export function reasons(account: Account, currency: Currency): readonly Reason[] {
  const orders = (assetType: string) => open('ASSET_ORDERS', { assetType, activeTab: 'open' });
  const all: readonly Reason[] =
    currency === 'inr'
      ? [
          ['For crypto orders', sum(forCoins(account)), orders('CRYPTO')],
          ['For Indian stock orders', sum(forStocks(account, 'INDIAN_STOCKS')), toShareOrders()],
        ]
      : [['For US stock orders', sum(forStocks(account, 'USST')), orders('us_stock')]];
  // The history treats "USST" as dollars and other values as rupees, so 'CRYPTO' opens the rupee
  // list.
  const toHistory = open('TRANSACTION_HISTORY', { asset: currency === 'inr' ? 'CRYPTO' : 'USST' });
  const withdrawals: Reason = ['For withdrawals', sum(forBank(account, currency)), toHistory];
  // Withdrawals come last in both currencies. With sums of 0, 750 and 200, the first reason is
  // left out and two remain.
  return [...all, withdrawals].filter(([, amount]) => amount > 0);
}

const row = (currency: Currency, [label, amount, onClick]: Reason) =>
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 8, height: 32, role: 'button', actions: { onClick } },
    box({ flex: 1 }, note(label)),
    strong(money({ amount, currency })),
    node('icon', { name: 'right_triangle_arrow_grey', size: 'xs' }),
  );

/** The reasons why a part of the wallet is locked. Each leads to what the money waits for. */
export function lockedFor(account: Account, currency: Currency): readonly TypedNode[] {
  // With no reasons the result is an empty list, so neither the gap nor an empty tile appears.
  const found = reasons(account, currency);
  return found.length ? [box({ height: 12 }), tile(...found.map((reason) => row(currency, reason)))] : [];
}
