import { add, subtract } from '@/core/money/decimal';
import type { Account } from './accounts';
import { soldOf } from './boosted';
import type { Coin } from './market';
import { type CoinOrder, coinOrdersOf, settle } from './orders';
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

/** An order may trade in parts, each at a time of its own. */
function soldBy(order: CoinOrder): readonly Sale[] {
  const { terms, paid, got, cost, placedAt } = order;
  if (!terms.isSale || !paid) return [];
  const trades = order.trades.length ? order.trades : [{ paid, got, cost, at: placedAt }];
  const totals = [{ paid: 0, got: 0, cost: 0, at: 0 }, ...trades].map((trade) => ({
    ...trade,
    ...order.sums(trade.paid, trade.got),
  }));
  return totals.slice(1).map((after, i) => {
    const before = totals[i]!;
    const more = (field: 'coins' | 'money' | 'tax' | 'cost') => Number(subtract(after[field], before[field]));
    return {
      coin: terms.coin,
      quantity: more('coins'),
      cost: more('cost'),
      tax: more('tax'),
      got: more('money'),
      at: after.at,
    };
  });
}

function salesOf(account: Account): readonly Sale[] {
  settle(account);
  const boosted = soldOf(account).map(({ paid, ...sold }) => ({ ...sold, cost: paid }));
  return [...coinOrdersOf(account).flatMap(soldBy), ...boosted];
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
