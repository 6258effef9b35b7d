import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { authState, handleLogout } from '@/data/session/session';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { sendAway } from '@/testing/screen';
import { remoteDocument } from './remoteDocument';
import { remoteParameter } from './remoteParameters';

const announcement = remoteDocument('maintenance_sheet', 'data');
const path = 'maintenance_sheet/data';

beforeEach(() => sandbox.reset());
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await handleLogout();
});

test('a document has the values that the company has entered', async () => {
  const values = {
    on: true,
    count: 5,
    share: 0.25,
    text: '5',
    list: [1, ['a']],
    none: [],
    in: { a: {} },
  };
  await sandbox.document(path, { ...values, nothing: null });
  expect(await announcement.read()).toEqual(values);
  expect(await remoteDocument('maintenance_sheet', 'other').read()).toBeUndefined();
  expect(await remoteDocument('fe_warnings', 'TRADE').read()).toMatchObject({
    HALT_INR: { active_till: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/) },
  });
});

test('a watched document is read once a minute, sooner after a failure, and only while the user looks', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const asked = vi.spyOn(globalThis, 'fetch');
  const reads = () => asked.mock.calls.filter(([address]) => String(address).includes('batchGet')).length;
  // the only clock that runs then is that of the next read
  const answered = () => vi.waitFor(() => expect(vi.getTimerCount()).toBe(1));
  const readsAfter = async (seconds: number) => {
    const before = reads();
    vi.advanceTimersByTime(seconds * 1000);
    const now = reads();
    await answered();
    return now - before;
  };
  const seen: unknown[] = [];
  await sandbox.document(path, { on: false });
  const stop = announcement.watch((value) => seen.push(value));
  await answered();
  expect([await readsAfter(55), await readsAfter(5)]).toEqual([0, 1]);

  await sandbox.document(path, { on: true });
  await sandbox.fault({ path: `/documents/${path}`, kind: 'drop', times: 2 });
  const later = [await readsAfter(60), await readsAfter(5), await readsAfter(5), await readsAfter(5)];
  expect(later).toEqual([1, 1, 0, 1]);
  expect(seen).toEqual([{ on: false }, { on: true }]);

  const before = reads();
  sendAway(true);
  vi.advanceTimersByTime(600_000);
  expect(reads()).toBe(before);
  sendAway(false);
  expect(reads()).toBe(before + 1);
  stop();
});

test('users read their own document for as long as they are signed in, and everybody the announcement', async () => {
  // the store's token lives as long
  await sandbox.reset(2);
  await signInForTest();
  const userId = authState().userId!;
  const own = remoteDocument('mf_users', userId);
  const isOpen = { [userId]: { gateway: 'bse' } };
  expect(await own.read()).toEqual(isOpen);
  await sleep(2000);
  // the store refuses the old token even where none is needed
  expect(await announcement.read()).toBeDefined();
  expect(await own.read()).toEqual(isOpen);
  await expect(remoteDocument('mf_users', 'u1').read()).rejects.toThrow('403');

  await handleLogout();
  await expect(own.read()).rejects.toThrow('403');
  expect(await announcement.read()).toMatchObject({ isMFUnderMaintenance: false });
});

test('remote parameters are asked for once a session, and the device is known again', async () => {
  await sandbox.parameters({ mf_gateway: 'rta' });
  const asked = vi.spyOn(globalThis, 'fetch');
  const hosts = () => asked.mock.calls.map(([address]) => new URL(String(address)).pathname.split(/[/.]/)[1]);
  asked.mockRejectedValueOnce(new Error('offline'));
  await expect(remoteParameter('mf_gateway')).rejects.toThrow('offline');
  expect(await Promise.all(['mf_gateway', 'constructor'].map(remoteParameter))).toEqual(['rta', undefined]);
  expect(await remoteParameter('mf_gateway')).toBe('rta');
  expect(hosts()).toEqual(['firebaseinstallations', 'firebaseinstallations', 'firebaseremoteconfig']);
});
