import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { handleLogout } from '@/data/session/session';
import { runAction } from '@/sdui/kit/runAction';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { Rewards } from './Rewards';

beforeAll(installRegistries);
beforeEach(async () => {
  await handleLogout();
  await sandbox.reset();
  await signInForTest();
});

const starts = async () =>
  (await sandbox.arrived('getRewardList')).map(({ args }) => (args.params as { start: number }).start);

test('a list that failed to load continues without duplicates, and closing a card sends no request', async () => {
  await sandbox.fault({ operation: 'getRewardList', kind: 'fail', times: 1 });
  render(<Rewards />, { wrapper: Connected });
  fireEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Holi');
  expect(screen.getAllByText('Meera Joshi has joined')).toHaveLength(1);
  const before = await starts();

  fireEvent.click(screen.getByText('Meera Joshi has joined'));
  await screen.findByText('Yayy! You Won');
  fireEvent.click(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByText('Yayy! You Won')).toBeNull());
  expect(await starts()).toEqual(before);
  expect(await sandbox.arrived('getScratchCardReward')).toEqual([]);
});

test('a user who has won nothing yet reads of no error', async () => {
  spoil('getRewardList', () => ({ items: null, start: 0, isNext: false }));
  render(<Rewards />, { wrapper: Connected });
  await screen.findByPlaceholderText('Enter Code');
  await waitFor(() => expect(document.querySelector('[aria-busy=true]')).toBeNull());
  expect(screen.queryByText('Try again')).toBeNull();
  vi.restoreAllMocks();
});

test('a card stays covered until the backend has accepted the scratching', async () => {
  await sandbox.fault({ operation: 'getScratchCardReward', kind: 'fail', times: 1, status: 400 });
  render(<Rewards />, { wrapper: Connected });
  const [card] = await screen.findAllByText('Scratch me');
  fireEvent.click(card!);
  const scratch = () => fireEvent.click(screen.getByLabelText(/^Scratch card\./));
  await screen.findByText('Scratch & Win');
  scratch();
  await waitFor(async () => expect(await sandbox.arrived('getScratchCardReward')).toHaveLength(1));
  scratch();
  await waitFor(() => expect(screen.queryByLabelText(/^Scratch card\./)).toBeNull());
  expect(await sandbox.arrived('getScratchCardReward')).toHaveLength(2);
});

test('a friend who may have been reminded is not reminded again', async () => {
  await sandbox.fault({ path: '/api/v1/nudge-user', kind: 'status', status: 503, acts: true, times: 1 });
  render(<Rewards />, { wrapper: Connected });
  const open = async () => fireEvent.click(await screen.findByText(/Diya Kapoor/));
  await open();
  fireEvent.click(await screen.findByText('Send a Reminder'));
  await screen.findByText(/^We could not confirm this/);
  const before = await starts();
  fireEvent.click(screen.getAllByLabelText('Close')[0]!);
  await waitFor(async () => expect((await starts()).length).toBeGreaterThan(before.length));
  await waitFor(async () => {
    await open();
    await screen.findByText('Reminder Sent');
  });
});

test.each([null, 'x', { reward_type: 9, ctaMsg: { a: 1 }, currency: [] }])(
  'a card that holds %j does not crash the page',
  async (additionalData) => {
    render(<Rewards />, { wrapper: Connected });
    await runAction('handleToggle', { params: { referance: 'scratchCard', additionalData } });
    await screen.findByText('Scratch & Win');
  },
);

test.each([
  [{ rewardsTitle: 'Bring a friend' }, ['Bring a friend', /^Get ₹50 BTC when your friend/]],
  [{ rewardsSubtitle: 'Both of you win' }, ['Refer & Earn ₹400 BTC', 'Both of you win']],
])('the offer for friends says %j', async (texts, expected) => {
  await sandbox.parameters({ referral_screen_text: JSON.stringify(texts) });
  render(<Rewards />, { wrapper: Connected });
  for (const words of expected) await screen.findByText(words);
});
