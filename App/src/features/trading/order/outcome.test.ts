/*
 * Checks orderOutcome and isTraded side by side on the same orders, since what the user reads and
 * whether the holdings may have changed follow different rules.
 */
import { expect, test } from 'vitest';
import type { OrderRecord } from './following';
import { isTraded, orderOutcome } from './outcome';

const REALTIME = { tradeType: 'REALTIME' };
const V2 = 'MutualFundTradeFeedbackV2';
const V1 = 'MutualFundTradeFeedback';

// An order with status SUCCESS and order_status REJECTED shows the difference: it is a failure to
// the user but counts as traded, because isTraded does not read order_status. For funds, an
// unknown word such as ACCEPTED is a success.
test.each<[OrderRecord, string | undefined, string, boolean]>([
  [{ ...REALTIME, status: 'SUCCESS', order_status: 'SUCCESS' }, undefined, 'success', true],
  [{ ...REALTIME, status: 'PENDING', order_status: 'PROGRESS' }, undefined, 'pending', true],
  [{ ...REALTIME, status: 'FAILED' }, undefined, 'failure', false],
  [{ ...REALTIME, status: 'SUCCESS' }, undefined, 'success', true],
  [{ ...REALTIME, status: 'SUCCESS', order_status: 'REJECTED' }, undefined, 'failure', true],
  [{ status: 'SUCCESS' }, undefined, 'success', true],
  [{ status: 'FAILED' }, undefined, 'failure', false],
  [{ orderStatus: 'PENDING' }, V2, 'slow', true],
  [{ orderStatus: 'FAILED' }, V2, 'failure', false],
  [{ orderStatus: 'ACCEPTED' }, V1, 'success', true],
  // no answer says that it has failed or is done
  [REALTIME, undefined, 'pending', true],
  [{ status: 'PENDING' }, undefined, 'slow', true],
  [{}, undefined, 'slow', true],
  [{}, V1, 'slow', true],
])('%j on %s is shown as %s', (order, page, outcome, traded) => {
  expect([orderOutcome(order, page), isTraded(order)]).toEqual([outcome, traded]);
});
