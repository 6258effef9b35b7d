import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/useWallet';

/** A wallet, named after the holdings that contain it: rupees come with the coins, dollars with the US stocks. */
export type Purse = 'CRYPTO' | 'USST';

/** The amounts of a wallet: free, locked, paid in and paid out. Unknown ones are undefined. */
export function useSums(purse: Purse) {
  const free = useWallet(purse);
  const others = useStore(({ user }, entry) => {
    const read = (name: string) =>
      purse === 'USST'
        ? user.usPortfolioData.portfolio_summary[name]
        : entry(`portfolioData.portfolio_summary.${name}`);
    return {
      blocked: parseAmount(read('inr_blocked_balance')),
      paidIn: read('total_inr_deposit_formated'),
      paidOut: read('total_inr_withdrawal_formated'),
    };
  });
  return { ...others, free, locked: free === undefined ? undefined : (others.blocked ?? 0) };
}

export const moneyIn = (purse: Purse, amount: number | undefined) =>
  formatCurrency(amount, { currency: purse === 'USST' ? 'USD' : 'INR', stripTrailingZeros: true });
