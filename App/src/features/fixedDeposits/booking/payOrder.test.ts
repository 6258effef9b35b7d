/*
 * Checks how a payment link is taken apart, and what the user hears when an accepted order brings
 * no link.
 */
import { expect, test } from 'vitest';
import { addToastHost, forgetOwed } from '@/design-system/sheets/toasts';
import { handleFDOrderSuccess, readPaymentLink } from './payOrder';

// In the first link `%2B` decodes to a plus, which then becomes a space. The second ends in a bare
// `%`, on which decoding throws, so the text is used as it came.
test.each([
  ['https%3A%2F%2Fbank.example%2Fpay%3Fmsg%3Da%7C50%25%2Bb', 'https://bank.example/pay', 'a|50% b'],
  // not encoded, though it looks so
  ['https://bank.example/pay?msg=50%', 'https://bank.example/pay', '50%'],
  ['https://bank.example/pay', 'https://bank.example/pay', undefined],
])('%s is split into the address of the payment page and its message', (link, paymentURL, msg) => {
  expect(readPaymentLink(link)).toEqual({ paymentURL, msg });
});

test('without a payment page, the user is told that the deposit is ordered but not paid', () => {
  const told: unknown[] = [];
  const leave = addToastHost((toast) => told.push(toast?.props?.title));
  const initFDOrder = { status: 'success', data: { order_id: 1 } };
  handleFDOrderSuccess({ params: {}, result: { data: { initFDOrder } } });
  expect(told).toContain('Your deposit is ordered, but not paid. You can see it in your orders');
  forgetOwed();
  leave();
});
