import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useStore } from '@/data/store/useStore';
import { useWallet } from '@/features/shared/balances/useWallet';

/** A wallet, named after the holdings that contain it: rupees come with the coins, dollars with the US stocks. */
export type Purse = 'CRYPTO' | 'USST';

const currencyOf = (purse: Purse) => (purse === 'USST' ? 'USD' : 'INR');

/** The amounts of a wallet: free, locked, paid in and paid out. Unknown ones are undefined. */
export function useSums(purse: Purse) {
  const free = useWallet(purse);
  const others = useStore(({ user }, entry) => {
    const read = (name: string) =>
      purse === 'USST'
        ? user.usPortfolioData.portfolio_summary[name]
        : entry(`portfolioData.portfolio_summary.${name}`);
    // without holdings to be valued, there is only the number
    const total = (name: string) =>
      read(`${name}_formated`) ?? formatCurrency(read(name), { currency: currencyOf(purse) });
    return {
      blocked: parseAmount(read('inr_blocked_balance')),
      paidIn: total('total_inr_deposit'),
      paidOut: total('total_inr_withdrawal'),
    };
  });
  return { ...others, free, locked: free === undefined ? undefined : (others.blocked ?? 0) };
}

export const moneyIn = (purse: Purse, amount: number | undefined) =>
  formatCurrency(amount, { currency: currencyOf(purse), stripTrailingZeros: true });
