import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { engagement } from '@/core/platform/vendors/engagement';
import { getUserInfo } from '@/data/rest/requests';
import { entries, setEntries } from '@/data/store/entries';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInAs } from '@/testing/sandbox';
import { Connected, onScreen } from '@/testing/screen';
import { byDay } from './days';
import { useNotificationIcon } from './hooks';
import { readInbox, readMessage } from './inbox';
import { NotificationCenter } from './NotificationCenter';

/** Lets both accounts of the engagement service know who is signed in. */
async function identify() {
  const { data } = await getUserInfo();
  for (const account of ['local-crypto', 'local-funds'])
    engagement.login(account, { Identity: data.user_uuid });
}

beforeAll(installRegistries);
beforeEach(async () => {
  vi.restoreAllMocks();
  await sandbox.reset();
  // has messages in both accounts
  await signInAs('9876543212');
  await identify();
});

/** A moment in India, in seconds. */
const at = (time: string) => Date.parse(`${time}+05:30`) / 1000;
const message = (time: string) => readMessage({ id: time && `x_${at(time)}_more` }, 'crypto');

test.each([
  ['2026-01-05T11:20', ['2026-01-05T10:50'], [['Today', '30 minutes ago']]],
  ['2026-01-05T00:10', ['2026-01-04T23:30'], [['Jan 04, 2026', 'Jan 04, 2026']]],
  [
    '2026-01-05T11:20',
    ['2026-01-04T12:00', '2025-12-31T09:00', '2026-01-04T08:00', ''],
    [
      ['Jan 04, 2026', 'Jan 04, 2026', 'Jan 04, 2026'],
      ['Dec 31, 2025', 'Dec 31, 2025'],
      ['Earlier', 'Earlier'],
    ],
  ],
])('at %s, messages of %j stand under their days', (now, times, expected) => {
  const days = byDay(times.map(message), at(now) * 1000);
  expect(days.map(({ title, messages }) => [title, ...messages.map(({ date }) => date)])).toEqual(expected);
});

test('a damaged message hides no other one, and does not count as unread', async () => {
  const [whole] = await engagement.inbox('local-crypto');
  const damaged = { id: null, msg: { content: [{ action: { links: [null] } }] } } as never;
  vi.spyOn(engagement, 'inbox').mockResolvedValue([damaged, null as never, { ...whole!, isRead: true }]);
  render(<NotificationCenter />, { wrapper: Connected });
  await screen.findAllByText('Aptos moves');
  expect(entries().isNewNotification).toBe(false);
});

test('each user has an inbox of their own', async () => {
  const unread = async () => (await readInbox()).filter(({ isRead }) => !isRead).map(({ title }) => title);
  expect(await unread()).toHaveLength(5);
  await signInAs('9876543213');
  await identify();
  expect(await unread()).toEqual(['Welcome to Orvanta']);
});

test('an inbox that does not answer offers another try, and is not shown as empty', async () => {
  const failing = vi.spyOn(engagement, 'inbox').mockRejectedValue(new Error('no connection'));
  render(<NotificationCenter />, { wrapper: Connected });
  const again = await screen.findByText('Try again');
  failing.mockRestore();
  fireEvent.click(again);
  await screen.findByText('Your reports are ready');
  expect(entries().isNewNotification).toBe(true);
});

test('each message is marked as read in its own account, and stays new if that fails', async () => {
  render(<NotificationCenter />, { wrapper: Connected });
  const mark = vi.spyOn(engagement, 'markRead').mockRejectedValueOnce(new Error('no connection'));
  const [first] = await screen.findAllByText('Mark all as read');
  fireEvent.click(first!);
  await waitFor(() => expect(screen.getAllByLabelText(/^Unread/)).toHaveLength(1));
  expect(mark.mock.calls.map(([account, id]) => `${account} ${id.split('_')[0]}`)).toEqual([
    'local-crypto price',
    'local-funds holiday',
    'local-crypto reports',
    'local-crypto learn',
    'local-funds first',
  ]);
  expect(entries().isNewNotification).toBe(true);
});

test('while one account fails, the messages of the others are there', async () => {
  const { inbox } = engagement;
  vi.spyOn(engagement, 'inbox').mockImplementation(async (account) => {
    if (account === 'local-crypto') throw new Error('no connection');
    return (await inbox(account)).map((message) => ({ ...message, isRead: true }));
  });
  setEntries({ isNewNotification: true });
  render(<NotificationCenter />, { wrapper: Connected });
  await screen.findByText('Monday is a market holiday');
  expect(entries().isNewNotification).toBe(true);
});

test('without messages the page says so', async () => {
  vi.spyOn(engagement, 'inbox').mockResolvedValue([]);
  render(<NotificationCenter />, { wrapper: Connected });
  await screen.findByText('No notifications yet');
  expect(entries().isNewNotification).toBe(false);
});

test('a bell shows whether there are new messages, and checks again when the user comes back', async () => {
  const attributes = { src: 'bell', iconWithDot: 'ringing' };
  const { shown, cover } = onScreen(useNotificationIcon, { type: 'icon', attributes });
  await waitFor(() => expect(shown()?.attributes?.src).toBe('ringing'));
  cover(true);
  vi.spyOn(engagement, 'inbox').mockResolvedValue([]);
  cover(false);
  await waitFor(() => expect(shown()?.attributes?.src).toBe('bell'));
});
