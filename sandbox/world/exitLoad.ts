import { divide, roundAmount } from '@/core/money/decimal';
import type { Account } from './accounts';
import { type Fund, navAt } from './funds';
import { ledgerOf } from './ledger';
import { DAY } from './market';

/**
 * What the fund keeps of an amount that is withdrawn now, in rupees. The oldest units are sold first; those that are old
 * enough cost nothing.
 */
export function exitLoadOf(account: Account, fund: Fund, amount: number): number {
  const { percent = 0, days = 0 } = fund.exitLoad ?? {};
  const old = ledgerOf(account)
    .filter((trade) => trade.symbol === fund.symbol && (trade.isSale || trade.at < Date.now() - days * DAY))
    .reduce((units, { isSale, quantity }) => units + (isSale ? -quantity : quantity), 0);
  const free = Math.max(0, old) * navAt(fund);
  return Number(roundAmount(divide(Math.max(0, amount - free) * percent, 100), 2));
}
