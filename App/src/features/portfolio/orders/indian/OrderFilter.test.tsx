import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { screenForTest } from '@/testing/screen';
import { OrderFilter } from './OrderFilter';

test('the pill shows how many filters are applied', async () => {
  const items = [{ label: 'Buy', value: 'BUY' }];
  render(<OrderFilter sections={[{ label: 'Type', items }]} onApply={vi.fn()} />, screenForTest());
  fireEvent.click(screen.getByText('Orders Filter'));
  fireEvent.click(await screen.findByText('Buy'));
  expect(screen.queryByText('Orders Filter · 1')).toBeNull();
  fireEvent.click(screen.getByText('Apply Filters'));
  screen.getByText('Orders Filter · 1');
});

test('an empty filter can be applied, and closes its sheet, too', async () => {
  const onApply = vi.fn();
  render(<OrderFilter sections={[]} onApply={onApply} />, screenForTest());
  fireEvent.click(screen.getByText('Orders Filter'));
  fireEvent.click(await screen.findByText('Apply Filters'));
  expect(onApply).toHaveBeenCalledWith({});
  await vi.waitFor(() => expect(screen.queryByText('Apply Filters')).toBeNull());
});
