import { compare } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { useVerdict } from '@/features/shared/orders/useAmount';

interface Limits {
  least?: unknown;
  most?: unknown;
  step?: unknown;
}

const rupees = (amount: unknown) => formatCurrency(amount, { stripTrailingZeros: true });

/** What is wrong with the amount of an order for a fund, if anything. Only an empty field has no complaint. */
export function useFundVerdict(text: string, { least, most, step }: Limits) {
  const tooLittle = `Min amount to proceed: ${rupees(least)}`;
  const verdict = useVerdict(text, {
    least,
    most,
    step,
    words: {
      tooLittle,
      tooMuch: `Max amount to proceed: ${rupees(most)}`,
      offStep: `Amount should be multiple of ${step}`,
    },
  });
  const isZero = verdict.flaw === 'empty' && text !== '';
  return isZero && compare(least, 0) > 0 ? { ...verdict, error: tooLittle } : verdict;
}
