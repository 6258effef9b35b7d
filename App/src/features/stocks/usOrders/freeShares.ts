import { subtract } from '@/core/money/decimal';
import { stockIn } from '@/data/store/portfolioRecord';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/useWallet';

/** How many shares of a US stock the user can sell. Shares in open orders do not count. Undefined while unknown. */
export function useFreeShares(symbol: string): number | undefined {
  const isKnown = useWallet('USST') !== undefined;
  const free = useStore(({ user }) => {
    const held = stockIn(user.usPortfolioData, symbol);
    return Number(subtract(held?.main_balance, held?.total_blocked_balance));
  });
  return isKnown ? free : undefined;
}
