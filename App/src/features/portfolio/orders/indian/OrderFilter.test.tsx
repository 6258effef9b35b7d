import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { screenForTest } from '@/testing/screen';
import { OrderFilter } from './OrderFilter';

test('with nothing chosen the filter is applied and closes all the same', async () => {
  const onApply = vi.fn();
  render(<OrderFilter sections={[]} onApply={onApply} />, screenForTest());
  fireEvent.click(screen.getByText('Orders Filter'));
  fireEvent.click(await screen.findByText('Apply Filters'));
  expect(onApply).toHaveBeenCalledWith({});
  await vi.waitFor(() => expect(screen.queryByText('Apply Filters')).toBeNull());
});
