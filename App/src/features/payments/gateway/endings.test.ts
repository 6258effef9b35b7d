import { expect, test } from 'vitest';
import { type PaymentParams, pageAfter } from './endings';

const list = [
  null as never,
  { key: 'SUCCESS', pageName: 'TRADEFEEDBACK', params: { orderStatus: 'SUCCESS' } },
  { key: 'FAILURE', pageName: 'TRADEFEEDBACK', params: { orderStatus: 'FAILED' } },
  { key: 'ON HOLD', params: {} },
];
const both = [...list, { key: 'FAILED', pageName: 'ORDERS' }];
const one = { key: 'any', pageName: 'ORDERS' };

test.each<[PaymentParams['onFeedbackData'], status: string, page?: string, order?: string]>([
  [list, 'SUCCESS', 'TRADEFEEDBACK', 'SUCCESS'],
  [list, 'FAILURE', 'TRADEFEEDBACK', 'FAILED'],
  [list, 'FAILED', 'TRADEFEEDBACK', 'FAILED'],
  [both, 'FAILED', 'ORDERS'],
  // these statuses do not tell whether the money was paid
  [list, 'success'],
  [list, 'PENDING'],
  [list, 'ON HOLD'],
  [[], 'SUCCESS'],
  [undefined, 'SUCCESS'],
  [one, 'PENDING', 'ORDERS'],
  [{ pageName: 'ORDERS' }, 'SUCCESS'],
])('of %j, the status %s leads to %s', (onFeedbackData, status, page, orderStatus) => {
  const next = pageAfter({ onFeedbackData }, status);
  expect([next?.name, next?.params.orderStatus]).toEqual([page, orderStatus]);
});

test('the next page gets all parameters except those of the payment page itself', () => {
  const params = { orderId: 7, symbol: 'NIFTY50', orderStatus: 'NEW', onFeedbackData: list };
  const own = {
    paymentURL: 'https://pay.example/secret',
    callbackURL: 'x',
    injectedJavaScript: 'x',
    msg: 'x',
  };
  expect(pageAfter({ ...params, ...own }, 'SUCCESS')?.params).toEqual({
    orderId: 7,
    offerReferenceId: 7,
    symbol: 'NIFTY50',
    orderStatus: 'SUCCESS',
  });
});
