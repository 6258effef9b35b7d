import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { navigate, navigatePop } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routes';
import { handleLogout } from '@/data/session/session';
import type { KycProgress } from '@/data/store/kyc';
import { storeKycProgress } from '@/data/store/mirrored';
import { store } from '@/data/store/store';
import { openAppSignedIn } from '@/testing/app';
import { openNames, topParams } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { pageTells } from '@/testing/webPage';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  act(() => navigate('WALLET'));
  act(() => navigate('DYNAMIC', { page: 'KCP' }));
});
afterEach(() => act(handleLogout));

const BEGUN = { express_kyc_status: 'PROCESSING' };
const UNKNOWN = { express_kyc_status: '' };
const NEW = { express_kyc_status: 'NOT_STARTED' };

test.each<[RouteParams<'DIGIO_WV'>[0], Partial<KycProgress>, ...string[]]>([
  [{ isPopAndGoBack: true, popCount: 2, isBackRoute: true }, NEW, 'WALLET'],
  [{ isBackRoute: true, backRouteName: { page: 'ORDERS' } }, BEGUN, 'WALLET', 'DYNAMIC'],
  [{ backRouteName: { page: 'ORDERS' } }, BEGUN, 'WALLET', 'DYNAMIC', 'ORDERS'],
  [{}, BEGUN, 'WALLET', 'DYNAMIC', 'KYC_MAIN'],
  [{ isLmFlow: true }, UNKNOWN, 'WALLET', 'DYNAMIC', 'KYC_MAIN'],
  [{}, UNKNOWN, 'WALLET', 'DYNAMIC'],
])('giving up the Aadhaar, opened with %j, at %j, leads on or back', async (params, progress, ...left) => {
  act(() => navigate('DIGIO_WV', params));
  await screen.findByText('Verify Aadhaar');
  fireEvent.click(screen.getAllByLabelText('Back').at(-1)!);
  const yes = await screen.findByText('YES');
  // until the user has read the question
  await act(() => sleep(1000));
  act(() => {
    // only now, or the backend's own answer may come later
    storeKycProgress({ ...store.getState().kyc.kycProgressStatus, ...progress });
    fireEvent.click(yes);
  });
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', ...left]));
});

test('a user who has shared the Aadhaar is asked for missing details, and cannot start the check again', async () => {
  await sandbox.fault({ operation: 'getPmlaDetails', kind: 'empty' });
  act(() => navigate('DIGIO_WV'));
  await pageTells(`${calculatedENV('DIGIO_PROCESSING_URL')}?status=success`);
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'DYNAMIC']));
  expect(topParams()).toMatchObject({ pageName: 'IDENTITY_ADDITIONAL_DETAILS', routedFromDigio: true });
});

const END = 'https://app.example/done';
const digioConfig = {
  redirect_url: END,
  selfie_kyc_sdk: { pageTitle: 'Your face' },
  redirect_route: { page: 'ORDERS' },
  error_route: { page: 'DYNAMIC', params: { page: 'IE_KYC' } },
};
const task = { kid: 'k', token: 't', currentTask: 'selfie_kyc_sdk', digioConfig };

test.each([
  ['cancel', 'DYNAMIC', 'ORDERS'],
  ['failure', 'DYNAMIC', 'DYNAMIC'],
  // no next page is named
  ['success', 'DYNAMIC', 'ORDERS'],
])('a task that ends with "%s" is replaced by the page for that result', async (status, ...left) => {
  act(() => navigate('DIGIO', task));
  await screen.findByText('Your face');
  await pageTells(`${END}?status=${status}`);
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', ...left]));
});

test('the action after a task runs only once, and going back skips the page of the task', async () => {
  const success = [{ name: 'push', params: { page: 'SUPPORT' } }, { name: 'unknown' }];
  act(() => navigate('DIGIO', { ...task, callback: { success } }));
  await pageTells(`${END}?status=success`);
  await waitFor(() => expect(openNames()?.slice(3)).toEqual(['DIGIO', 'SUPPORT']));
  act(() => navigatePop());
  await waitFor(() => expect(openNames()?.slice(3)).toEqual(['ORDERS']));
});
