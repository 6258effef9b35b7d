/*
 * Presses the texts of a drawn card and counts which handler hears them, once with the whole card
 * as the target and once with the balance alone.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { WalletBalanceCard } from './WalletBalanceCard';

test.each([
  [false, ['Wallet', '₹100'], []],
  [true, ['₹100'], ['Wallet']],
])(
  'with hasPriceClick %s, presses on %j open the card, but presses on %j do not',
  (hasPriceClick, opens, rests) => {
    const [onClick, onCtaClick, other] = [vi.fn(), vi.fn(), vi.fn()];
    render(
      <WalletBalanceCard
        title="Wallet"
        subTitle="₹100"
        pillProps={{ onClick: other }}
        {...{ hasPriceClick, onClick, onCtaClick }}
      />,
    );
    for (const text of [...opens, ...rests]) fireEvent.click(screen.getByText(text));
    expect(onClick).toHaveBeenCalledTimes(opens.length);
    fireEvent.click(screen.getByText('Add Money'));
    expect(onCtaClick).toHaveBeenCalledExactlyOnceWith('Add Money');
    // The count has not moved, so a press on the pill does not also open the card around it.
    expect(onClick).toHaveBeenCalledTimes(opens.length);
    // `onCtaClick` takes the place of an `onClick` that comes in through `pillProps`.
    expect(other).not.toHaveBeenCalled();
  },
);
