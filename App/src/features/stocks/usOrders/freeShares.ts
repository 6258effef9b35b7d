import { subtract } from '@/core/money/decimal';
import { readKeys } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/useWallet';

/** How many shares of a US stock the user can sell. Shares in open orders do not count. Undefined while unknown. */
export function useFreeShares(symbol: string): number | undefined {
  const isKnown = useWallet('USST') !== undefined;
  const free = useStore(({ user }) => {
    const of = (field: string) => readKeys(user.usPortfolioData.portfolio_balance, [symbol, field]);
    return Number(subtract(of('main_balance'), of('total_blocked_balance')));
  });
  return isKnown ? free : undefined;
}
