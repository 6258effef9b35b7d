import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Connected } from '@/testing/screen';
import { showTransactionBottomSheet } from './showTransaction';
import { TransactionSheet } from './TransactionSheet';

test.each([
  ['USD', '$50.12'],
  ['$', '$50.12'],
  ['', '₹50.12'],
])('an amount whose currency is "%s" reads %s', (currency, text) => {
  render(<TransactionSheet onHelp={vi.fn()} />, { wrapper: Connected });
  act(() => void showTransactionBottomSheet({ params: { label: 'Deposit', currency, price: '50.12' } }));
  expect(screen.getByText(text)).toBeTruthy();
});
