import { divide, roundAmount } from '@/core/money/decimal';
import type { Account } from '../../world/accounts';
import { fundNamed } from '../../world/fundOrders';
import { navAt } from '../../world/funds';
import { ledgerOf } from '../../world/ledger';
import { DAY } from '../../world/market';
import { factsOf } from './fundFacts';

/**
 * The exit load of a withdrawal that is made now, in rupees, by its amount. The oldest units are sold first; those that
 * are old enough cost nothing.
 */
export function exitLoadOf(account: Account, symbol: string): (amount: number) => number {
  const fund = fundNamed(symbol);
  const { percent = 0, days = 0 } = factsOf(fund).exitLoad ?? {};
  const old = ledgerOf(account)
    .filter((trade) => trade.symbol === symbol && (trade.isSale || trade.at < Date.now() - days * DAY))
    .reduce((units, { isSale, quantity }) => units + (isSale ? -quantity : quantity), 0);
  const free = Math.max(0, old) * navAt(fund);
  return (amount) => Number(roundAmount(divide(Math.max(0, amount - free) * percent, 100), 2));
}
