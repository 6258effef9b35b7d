import { subtract } from '@/core/money/decimal';
import { readKeys } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/balance';

/** How many shares of a US stock can be sold: those that wait in orders cannot. Nothing as long as nobody knows. */
export function useFreeShares(symbol: string): number | undefined {
  const isKnown = useWallet('USST') !== undefined;
  const free = useStore(({ user }) => {
    const of = (field: string) => readKeys(user.usPortfolioData.portfolio_balance, [symbol, field]);
    return Number(subtract(of('main_balance'), of('total_blocked_balance')));
  });
  return isKnown ? free : undefined;
}
