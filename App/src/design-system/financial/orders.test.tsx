/*
 * Checks what order badges, the cancellation sheet and payment cards show and report, by rendering
 * each into a DOM and reading its text or pressing it. Texts are compared whole, so an extra or
 * missing piece fails a test just as a wrong one does.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { OrderBadges, type OrderBadgesProps } from './kit/OrderBadges';
import { OrderCancellationDetails } from './OrderSheet';
import { TransactionHistoryCard, type TransactionHistoryCardProps } from './TransactionHistoryCard';

// Progress may be a number or a string. The last row expects a completed order at 0 to show
// neither its status nor "0%", only its type.
test.each<[OrderBadgesProps, string]>([
  [{ orderStatus: 'Cancelled', orderType: 'SIP' }, 'Cancelled SIP'],
  [{ orderStatus: 'In-progress', orderProgress: 12.5 }, 'In-progress 12.5%'],
  [{ orderStatus: 'Pending Cancellation', orderProgress: '40' }, 'Pending Cancellation 40%'],
  [{ orderStatus: 'COMPLETED', orderProgress: 0, orderType: 'SIP' }, 'SIP'],
])('%o is told as "%s"', (order, told) => {
  const { container } = render(<OrderBadges {...order} />);
  // Picks the text elements by their dir attribute and joins them with a space, so two badges
  // cannot pass as one.
  expect([...container.querySelectorAll('[dir=auto]')].map((badge) => badge.textContent).join(' ')).toBe(
    told,
  );
});

test('an action reports its place', () => {
  const onCancel = vi.fn();
  const ctaProps = ['Pause', 'Change', 'Cancel'].map((actionLabel) => ({ actionLabel }));
  render(<OrderCancellationDetails ctaProps={ctaProps} onCancel={onCancel} />);
  fireEvent.click(screen.getByText('Cancel'));
  // Compares the whole call list: exactly one call, with the place 2 as its only argument.
  expect(onCancel.mock.calls).toEqual([[2]]);
});

/**
 * The smallest payment the cases start from. Its price of 0 must still be shown, as "₹0".
 */
const payment = {
  label: 'Deposit',
  icon: 'bank_white',
  variant: 'pending',
  dateTime: '5 Jan',
  price: 0,
} as const satisfies TransactionHistoryCardProps;

// A missing status falls back to "Pending", while an empty one removes the text altogether.
test.each<[Partial<TransactionHistoryCardProps>, string]>([
  [{}, 'DepositPending5 Jan₹0'],
  [{ currency: '$', transactionStatus: 'With your bank' }, 'DepositWith your bank5 Jan$0'],
  [{ transactionStatus: '' }, 'Deposit5 Jan₹0'],
])('a payment with %o reads "%s"', (props, text) => {
  const { container } = render(<TransactionHistoryCard {...payment} {...props} />);
  expect(container.textContent).toBe(text);
});

test('the button of a payment does not press its card', () => {
  const [open, retry] = [vi.fn(), vi.fn()];
  render(<TransactionHistoryCard {...payment} onClick={open} pillLabel="Try again" onPillClick={retry} />);
  fireEvent.click(screen.getByText('Try again'));
  // The counts are taken before the card itself is pressed, so a press that bubbled from the
  // button would show as 1 in the first place.
  expect([open, retry].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  fireEvent.click(screen.getByText('Deposit'));
  expect(open).toHaveBeenCalledOnce();
});
