import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, dispatch, goBack, navigate, rootState } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { PREVIEW_STAKING, STAKING_FEEDBACK } from '@/data/catalogue/trading';
import { send } from '@/data/graphql/send';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { sandbox } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { pressOn } from '@/testing/user';
import { AmountForm } from './AmountForm';
import type { StakingOffer } from './offer';

const ethereum: StakingOffer = {
  symbol: 'eth',
  // out of date: the user has bought some since
  available_balance: 0,
  precision: 8,
  min_staking_amount: 0.01,
  max_staking_amount: 0.2,
  duration: 30,
  interest_rate: 4,
};

// the app fetches them when they are first shown, for which a busy machine takes its time
beforeAll(() => Promise.all([import('@/features/trading/screens'), import('./widgets')]));

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));

const button = async (name: string) => (await screen.findByText(name)).closest('button')!;
const isOff = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';

test('the form judges each amount by what the user has now, from the first one on', async () => {
  act(() => navigate('STAKING_BUY', { data: ethereum }));
  const field = await screen.findByDisplayValue('0.25');
  const preview = await button('Preview Order');
  const wrong = () => screen.queryByText('Please enter the valid ETH amount') !== null;
  const short = () => screen.queryByText(/^You don't have enough ETH/) !== null;
  expect([wrong(), short(), isOff(preview)]).toEqual([true, false, true]);

  for (const [amount, ...expected] of [
    ['0.2', false, false, false],
    ['0.009', true, false, true],
    ['0.3', true, true, true],
    ['', true, false, true],
    ['0.01', false, false, false],
  ] as const) {
    fireEvent.change(field, { target: { value: amount } });
    expect([amount, wrong(), short(), isOff(preview)]).toEqual([amount, ...expected]);
  }
});

test('a form without a button for the whole balance starts with all of it, too', async () => {
  render(<AmountForm offer={ethereum} pills={[{ label: 'Half', value: 50 }]} />, { wrapper: Connected });
  expect(await screen.findByDisplayValue('0.25')).toBeDefined();
});

test('a stake is sent once, and shown as pending while its result is unknown', async () => {
  const preview = await send(PREVIEW_STAKING, { data: { symbol: 'eth', staked_amount: 0.1 } });
  act(() =>
    navigate('STAKING_PREVIEW_OLD', { data: { ...ethereum, staked_amount: 0.1, ...(preview as object) } }),
  );
  await sandbox.fault({ operation: 'getStakingFeedback', kind: 'drop' });
  await pressOn(await button('Lock 0.1 ETH'));
  await screen.findByText('Your stake is pending');
  expect(screen.queryByText('Try again')).toBeNull();

  // the browser's forward button brings the page once more
  const { routes, index, key } = rootState()!;
  const again = { type: 'RESET', payload: { routes, index }, target: key } as const;
  act(() => goBack());
  await waitFor(() => expect(screen.queryByText('Your stake is pending')).toBeNull());
  act(() => dispatch(again));
  await screen.findByText('Your stake is pending');
  expect(await sandbox.arrived('getStakingFeedback')).toHaveLength(1);
});

test('a stake can be released; if that is refused, the user is told, and it stays locked', async () => {
  for (const staked_amount of [0.05, 0.1, 0.06]) {
    const preview = await send(PREVIEW_STAKING, { data: { symbol: 'eth', staked_amount } });
    await send(STAKING_FEEDBACK, { data: { intent: readPath(preview, 'intent') } });
  }
  act(() => navigate('STAKING_HOME', { tab: 1 }));

  const release = async () => {
    fireEvent.click(await screen.findByText('0.1 ETH'));
    fireEvent.click(await button('Unlock Now'));
    await pressOn(await button('Yes, Unlock'));
  };
  await sandbox.fault({
    operation: 'unLockStakingItem',
    kind: 'fail',
    status: 400,
    message: 'Not today',
    times: 1,
  });
  await release();
  await screen.findByText('Not today');
  await waitFor(() => expect(screen.queryByText('Yes, Unlock')).toBeNull());
  expect(await screen.findAllByText('Locked')).toHaveLength(3);

  await release();
  await screen.findByText('Unlock order initiated');
  const released = await screen.findByText('Cooling off');
  expect(released.closest('[role=button]')?.textContent).toContain('0.1 ETH');
});

test('of a thousand coins and more, as many are locked as the user has typed', async () => {
  const dogecoin = { ...ethereum, symbol: 'doge', min_staking_amount: 10, max_staking_amount: 5000 };
  act(() => navigate('STAKING_BUY', { data: dogecoin }));
  fireEvent.change(await screen.findByDisplayValue('1,500'), { target: { value: '1,200' } });
  fireEvent.click(await button('Preview Order'));
  await button('Lock 1,200 DOGE');
});

test('a preview for an earlier amount does not open', async () => {
  act(() => navigate('STAKING_BUY', { data: ethereum }));
  const field = await screen.findByDisplayValue('0.25');
  fireEvent.change(field, { target: { value: '0.2' } });
  const answer = sandbox.hold('getStakingPreview');
  fireEvent.click(await button('Preview Order'));
  fireEvent.change(field, { target: { value: '0.1' } });
  answer();
  await act(() => sleep(600));
  expect(currentRoute()?.name).toBe('STAKING_BUY');
});

test('the form for one coin disappears while the form for another one loads', async () => {
  const openForm = (symbol: string) =>
    act(() =>
      navigate('STAKING_TRADE_FORM', {
        symbol,
        symbolUpdated: true,
        queryDetails: { name: 'getStakeFormLayout' },
      }),
    );
  openForm('eth');
  await screen.findByText('Earn with Ethereum');
  const answer = sandbox.hold('getStakeFormLayout');
  openForm('sol');
  expect(screen.queryByText('Continue')).toBeNull();
  answer();
  await screen.findByText('Earn with Solana');
});

async function confirm(symbol: string, staked_amount: number) {
  const preview = await send(PREVIEW_STAKING, { data: { symbol, staked_amount } });
  act(() =>
    navigate('STAKING_PREVIEW_OLD', { data: { ...ethereum, symbol, staked_amount, ...(preview as object) } }),
  );
  await pressOn(await button(`Lock ${staked_amount} ${symbol.toUpperCase()}`));
}

test('a stake that arrives twice is not reported as failed', async () => {
  await sandbox.fault({ operation: 'getStakingFeedback', kind: 'twice' });
  await confirm('eth', 0.1);
  await screen.findByText('These coins are already locked');
  expect(screen.queryByText(/nothing is locked/i)).toBeNull();
});

test('a user who has left is not told that a failed stake has worked', async () => {
  const answer = sandbox.hold('getStakingFeedback');
  await confirm('doge', 101);
  await screen.findByText('Locking your coins');
  act(() => goBack());
  answer();
  await screen.findByText('There is an update on your stake. Please check what you have locked');
});

test('the page with the result of a stake, which may take the stake, is asked for only once', async () => {
  const name = 'getStakeSuccessLayout';
  await sandbox.fault({ operation: name, kind: 'status', status: 503 });
  act(() => navigate('STAKING_SUCCESS', { queryDetails: { name } }));
  await screen.findByText('Try again');
  expect(await sandbox.arrived(name)).toHaveLength(1);
});
