import { waitFor } from '@testing-library/react';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { USER_ADDITIONAL_DATA } from '@/data/catalogue/engagement';
import { ask } from '@/data/graphql/ask';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { addToastHost } from '@/design-system/sheets/toasts';
import { type AskingByte, sendAnswer } from '@/features/engagement/cards/sendAnswer';
import { followCard } from '@/features/engagement/rewards/followCard';
import { handleGoogleEmailVerification } from '@/features/kyc/email/googleEmail';
import { beginCheck } from '@/features/shared/stepUp/check';
import { reInitSecureAction } from '@/features/shared/stepUp/verifySecureAction';
import { readInbox } from '@/features/support/inbox/inbox';
import { openFile, saveFile } from '@/sdui/actions/downloads';
import { sandbox, signInAs } from '@/testing/sandbox';

const [MEERA, ASHA] = ['9876543212', '9876543210'];

const told: unknown[] = [];
const leave = addToastHost((toast) => toast && told.push(toast.props?.title));
afterAll(leave);
beforeEach(async () => {
  told.length = 0;
  await sandbox.reset();
  await signInAs(MEERA);
});
afterEach(handleLogout);

async function changeUsers() {
  await handleLogout();
  await sleep(10);
  await signInAs(ASHA);
}

const byte = { crypto_byte_content_id: 1 } as AskingByte;
const option = { key: 'A', value: 'A', option_index: 0 };
const reopen = vi.fn();
const card = { ...store.getState().rewards.additionalData, uuid: 'A1', ctaMsg: 'Send a Reminder' };
const step = { check: beginCheck('WITHDRAWAL', {}), id: 'w1', meta: {} };

test.each([
  ['an answer to a quiz', 'ryptoByte', () => sendAnswer(byte, option, reopen)],
  ['a reminder for a friend', 'nudge-user', () => followCard(card, () => {})],
  ['another OTP', 'secure-action/reinit', () => reInitSecureAction(step)],
  ['the inbox', 'engagement/inbox', readInbox],
])('%s that is still on its way does not reach the next user', async (_, path, begin) => {
  const release = sandbox.hold(path);
  const work = Promise.allSettled([begin()]);
  await sleep(50);
  await changeUsers();
  const before = entries();
  release();
  await work;
  expect(told).toEqual([]);
  expect(reopen).not.toHaveBeenCalled();
  expect(entries()).toEqual(before);
});

test('a Google account that is chosen after a change of users is dropped', async () => {
  const work = handleGoogleEmailVerification({ params: { emailIdUpdateKey: 'email' } });
  await changeUsers();
  const { chooseGoogleAccount } = globalThis as unknown as { chooseGoogleAccount: (account: object) => void };
  chooseGoogleAccount({ user: { email: 'meera@example.com' } });
  await work;
  expect(entries().verifiedEmailId).toBeUndefined();
  expect(told).toEqual([]);
});

test('a request of the last user that is still open does not answer the next one', async () => {
  const name = 'getUserAdditionalData';
  const release = sandbox.hold(name);
  const first = ask(USER_ADDITIONAL_DATA);
  const end = expect(first).rejects.toThrow('signed out');
  await waitFor(async () => expect(await sandbox.arrived(name)).toHaveLength(1));
  await changeUsers();
  await ask(USER_ADDITIONAL_DATA);
  release();
  await end;
  const tokens = (await sandbox.arrived(name)).map(({ headers }) => headers['x-auth-key']);
  expect(new Set(tokens).size).toBe(2);
});

test('a report that arrives after the lock is neither saved nor opened', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const { fetch } = globalThis;
  const address = 'https://files.example/report.xlsx';
  let answer = (_: Response) => {};
  vi.stubGlobal('fetch', (url: string, options: RequestInit) =>
    url === address ? new Promise((come) => (answer = come)) : fetch(url, options),
  );
  const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  const saved = saveFile(address, 'Report_', 'xlsx');
  accessRefused(authState().access_token);
  answer(new Response('gains'));
  expect(await saved).toBe(false);
  await openFile(address, 'Report_');
  expect(click).not.toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
