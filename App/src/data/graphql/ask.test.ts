import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { RISK_PROFILE } from '@/data/catalogue/funds';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { GET_USER_USECASE_DATA } from '@/data/catalogue/start';
import { accessRefused, authState } from '@/data/session/session';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { ask } from './ask';
import { client } from './client';
import { NotSent } from './outcomes';
import { send } from './send';

test('who asks at once shares a request, and who asks later is not told an older answer', async () => {
  await sandbox.reset();
  const operation = 'getUserUsecaseData';
  const release = sandbox.hold(operation);
  const early = [ask(GET_USER_USECASE_DATA), ask(GET_USER_USECASE_DATA)];
  await vi.waitFor(async () => expect(await sandbox.arrived(operation)).toHaveLength(1));
  await sleep(5);
  await ask(GET_USER_USECASE_DATA).catch(() => {});
  expect(await sandbox.arrived(operation)).toHaveLength(2);
  release();
  await Promise.allSettled(early);
  expect(await sandbox.arrived(operation)).toHaveLength(2);
});

test('who tries again at once after a failure does not get the same one', async () => {
  const failure = new Error('down');
  vi.spyOn(client, 'query')
    .mockRejectedValueOnce(failure)
    .mockResolvedValueOnce({ data: { getUserUsecaseData: 'here' } });
  await expect(ask(GET_USER_USECASE_DATA)).rejects.toBe(failure);
  expect(await ask(GET_USER_USECASE_DATA)).toBe('here');
});

test('an empty page does not stay in the cache: the next try asks, and other pages are kept', async () => {
  await sandbox.reset();
  await signInForTest();
  const page = (pageName: string) => ask(GET_LAYOUT, { pageName }, { isCached: true });
  const asked = async () => (await sandbox.arrived('getLayout')).length;
  await page('supportArticleWebView');
  await sandbox.fault({ operation: 'getLayout', kind: 'empty', times: 1 });
  expect(await page('Support')).toBeNull();
  expect(await page('Support')).not.toBeNull();
  await page('supportArticleWebView');
  expect(await asked()).toBe(3);
});

test('what waits for its turn is not sent when the app locks meanwhile', async () => {
  await sandbox.reset();
  await signInForTest();
  const release = sandbox.hold('saveRiskProfile');
  const [first, second] = [1, 2].map((answer) =>
    send(RISK_PROFILE, { params: { answer } }, { tenant: 'MUTUAL_FUNDS' }),
  );
  const outcomes = Promise.allSettled([first, second]);
  await vi.waitFor(async () => expect(await sandbox.arrived('saveRiskProfile')).toHaveLength(1));
  accessRefused(authState().access_token);
  release();
  expect((await outcomes)[1]).toMatchObject({ reason: expect.any(NotSent) });
  expect(await sandbox.arrived('saveRiskProfile')).toHaveLength(1);
});
