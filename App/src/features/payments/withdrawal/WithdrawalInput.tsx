import { useEffect, useLayoutEffect } from 'react';
import { compare } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { decimalText, firstAmountIn } from '@/core/money/parse';
import { useFocused } from '@/core/react/focus';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { TextInput, type TextInputProps } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { useWallet } from '@/features/shared/balances/useWallet';
import { useVerdict } from '@/features/shared/orders/useAmount';

export interface WithdrawalInputProps
  extends Pick<TextInputProps, 'title' | 'prefix' | 'inputType' | 'variant' | 'size'> {
  /** The amount that is entered at first. */
  value?: string | number;
  /** "USST" for dollars. */
  asset?: string;
  /** The limits, as the backend writes them. */
  wallet?: { min?: string | number; max?: string | number };
}

const enter = (amount: unknown) => setEntries({ inputValue: decimalText(amount) ?? '', activePill: '' });

/**
 * The field for the amount of a withdrawal. It is kept in the entry "inputValue", which the pills on the page also
 * change.
 */
export const WithdrawalInput = widget<WithdrawalInputProps>(
  'WithdrawalInput',
  {},
  ({ value, asset, wallet, ...field }) => {
    const isDollars = asset === 'USST';
    useFreshHoldings(isDollars ? 'USST' : 'CRYPTO');
    useLayoutEffect(() => {
      if (value) enter(value);
    }, [value]);

    const amount = useStore((_, entry) => String(entry('inputValue') ?? ''));
    const show = (limit: string) =>
      formatCurrency(limit, { currency: isDollars ? 'USD' : 'INR', stripTrailingZeros: true });
    const balance = useWallet(asset);
    const isShort = balance !== undefined && compare(amount, balance) > 0;
    const { error } = useVerdict(amount, {
      verb: 'withdraw',
      least: firstAmountIn(wallet?.min),
      // a limit without a number allows nothing; above the balance only the balance is worth a message
      most: isShort ? undefined : wallet?.max && firstAmountIn(wallet.max),
      balance,
      show,
      words: { short: 'This amount is higher than your wallet balance' },
    });
    const isFocused = useFocused();
    useEffect(() => {
      // the button is a separate node, which reads the error from the store, and so does that of another withdrawal
      if (isFocused) setEntries({ errorMessage: error });
    }, [isFocused, error]);
    return (
      <TextInput
        {...field}
        autoFocus
        isLocalisedInput
        precision={isDollars ? 0 : 2}
        value={amount}
        isOwned
        errorMessage={error}
        subTextRight={wallet && `Min: ${wallet.min ?? '--'} | Max: ${wallet.max ?? '--'}`}
        onChange={enter}
      />
    );
  },
);
