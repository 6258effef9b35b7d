import { beforeEach, expect, test } from 'vitest';
import { put } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { autopayRoute, hasMandate, loadMandates } from './mandates';

beforeEach(clearStore);

const DIRECT = 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2';
const COUNTDOWN = 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN';

test.each([
  [false, [], COUNTDOWN],
  [false, ['APPROVED'], COUNTDOWN],
  [true, [], DIRECT],
  [true, [undefined, 'CREATED', 'CANCELLED'], DIRECT],
  [true, ['REJECTED', 'SUBMITTED'], 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN'],
])('with the registrar (%s) and the mandates %j, a new plan goes on at %s', (isRegistrar, states, route) => {
  const bankMandateList = states.map((mandate_status) => ({ mandate_status }));
  put('user', { mfPaymentRTARoute: isRegistrar, bankMandateList });
  expect(autopayRoute()).toBe(route);
});

test('a listed bank account does not count as a mandate until it has one', () => {
  expect([[], [{ mandate_id: 0 }], [{ mandate_id: 0 }, { mandate_id: 7 }], [{}]].map(hasMandate)).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

test('the known mandates stay until the backend has sent a new list', async () => {
  await sandbox.reset();
  await signInForTest();
  const known = [{ mandate_id: 7, mandate_status: 'APPROVED' }];
  put('user', { bankMandateList: known });
  const kept = () => {
    const { bankMandateList, mfUserProperties } = store.getState().user;
    return [bankMandateList, mfUserProperties.MF_mandate_status];
  };

  expect(await loadMandates()).toEqual([]);
  expect(await sandbox.arrived('listMandates')).toEqual([]);
  expect(kept()).toEqual([known, 'NOT_CREATED']);

  put('user', { mfHome: { is_ready_for_trade: true } });
  await sandbox.fault({ operation: 'listMandates', kind: 'fail', status: 400, times: 1 });
  await expect(loadMandates()).rejects.toThrow();
  expect(kept()).toEqual([known, 'NOT_CREATED']);

  await loadMandates();
  expect(kept()).toEqual([[expect.objectContaining({ mandate_id: 0 })], 'Pending']);
});
