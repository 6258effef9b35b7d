import { add, subtract } from '@/core/money/decimal';
import type { Account } from './accounts';
import { soldOf } from './boosted';
import type { Coin } from './market';
import { coinOrdersOf, settle } from './orders';
import type { Period } from './taxYears';

/** Coins that the user has sold. All sums are rupees. */
interface Sale {
  coin: Coin;
  quantity: number;
  /** What the coins had cost, fees included. */
  cost: number;
  tax: number;
  /** What the user got, after the fee and the tax. */
  got: number;
  at: number;
}

function salesOf(account: Account): readonly Sale[] {
  settle(account);
  const orders = coinOrdersOf(account).flatMap(
    ({ terms, paid, cost, placedAt, tradedAt = placedAt, traded }) => {
      const { coins, money, tax } = traded;
      const sale = { coin: terms.coin, quantity: coins, cost, tax, got: money, at: tradedAt };
      return terms.isSale && paid ? [sale] : [];
    },
  );
  return [...orders, ...soldOf(account).map(({ paid, ...sold }) => ({ ...sold, cost: paid }))];
}

/** What the user has sold in a period, the newest first, and its sums. The tax counts as received: it is paid for them. */
export function salesIn(account: Account, { from, to }: Pick<Period, 'from' | 'to'>) {
  const sales = salesOf(account)
    .filter(({ at }) => at >= from && at < to)
    .sort((a, b) => b.at - a.at);
  const total = (field: 'cost' | 'got' | 'tax') => Number(add(0, ...sales.map((sale) => sale[field])));
  const [cost, got, tax] = [total('cost'), total('got'), total('tax')];
  return { sales, cost, got, tax, profit: Number(subtract(add(got, tax), cost)) };
}
