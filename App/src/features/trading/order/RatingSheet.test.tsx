import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { RatingSheet } from './RatingSheet';

test('closing the sheet while a rating is sent does not rate twice', async () => {
  await sandbox.reset();
  await signInForTest();
  const event = vi.spyOn(productAnalytics, 'event');
  const close = vi.fn();
  const order = { orderId: 'o1', symbol: 'btc', assetType: 'Crypto', orderSystem: 'REAL_TIME' };
  render(<RatingSheet isVisible onClose={close} order={order} />, { wrapper: Connected });
  fireEvent.click(await screen.findByRole('radio', { name: '9' }));
  const answer = sandbox.hold('in_app_rating/create');
  fireEvent.click(screen.getByText('Submit'));
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(close).toHaveBeenCalledOnce();
  answer();
  await vi.waitFor(async () => expect(await sandbox.arrived('/api/v1/in_app_rating/create')).toHaveLength(1));
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(event.mock.calls.filter(([, name]) => name === 'NPS rating submit clicked')).toHaveLength(1);
});
