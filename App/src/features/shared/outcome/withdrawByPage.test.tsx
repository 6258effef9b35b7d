import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { press } from '@/testing/user';
import { withdrawByPage } from './withdrawByPage';

beforeEach(async () => {
  await sandbox.reset();
  await sandbox.deposit(100, 'usd');
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));

const withdraw = () =>
  act(async () => withdrawByPage({ asset: 'USST', params: { withdrawAmount: 20 }, flow: 'tested' }));
/** How many withdrawals were sent to the backend. */
const sent = async () =>
  (await sandbox.arrived('getLayout')).filter(({ args }) => JSON.stringify(args).includes('withdraw')).length;

test('a withdrawal is carried out once, and its page leads back to where it began', async () => {
  act(() => navigate('WALLET'));
  await withdraw();
  await screen.findByText('$20.00 is on its way');
  // the close button in the backend's page
  await press('Close');
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));
  expect(await sent()).toBe(1);
});

test('when the answer to a withdrawal is lost, it is not sent again, and the user is told where to look', async () => {
  await sandbox.fault({ operation: 'getLayout', kind: 'drop' });
  await withdraw();
  await screen.findByText('Your withdrawal is pending');
  expect(await sent()).toBe(1);
  await press('See your transactions');
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'TRANSACTION_HISTORY']));
});

test('a user who has left the page is told the result, and a refusal has the message of the backend', async () => {
  await sandbox.fault({ operation: 'getLayout', kind: 'fail', status: 400, message: 'Not today', ms: 300 });
  await withdraw();
  await press('Close');
  await screen.findByText('Not today');
  await withdraw();
  await screen.findByText('Your withdrawal was refused');
});

test('opening the result page by itself does not withdraw anything', async () => {
  act(() => navigate('SUCCESS', { flowType: 'withdraw', asset: 'USST', withdrawAmount: 20 }));
  await waitFor(() => expect(currentRoute()?.name).toBe('HOME'));
  expect(await sent()).toBe(0);
});
