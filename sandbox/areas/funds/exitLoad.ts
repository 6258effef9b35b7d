import { divide, roundAmount } from '@/core/money/decimal';
import type { Account } from '../../world/accounts';
import { fundNamed } from '../../world/fundOrders';
import { navAt } from '../../world/funds';
import { ledgerOf } from '../../world/ledger';
import { DAY } from '../../world/market';
import { factsOf } from './fundFacts';

/**
 * What the fund keeps of a withdrawal that is made now, by its amount, in rupees. The oldest units are sold first, and
 * cost nothing.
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
