import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import { navigate, navigatePop } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox } from '@/testing/sandbox';
import { spoil } from '@/testing/spoil';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  act(() => navigate('WALLET'));
});
afterEach(() => act(handleLogout));

const frame = () => screen.findByTitle<HTMLIFrameElement>('page');

/** Runs the page's script, and returns what it passes to the service. */
async function submitted(): Promise<unknown[]> {
  const page = new DOMParser().parseFromString((await frame()).srcdoc, 'text/html');
  const told: unknown[] = [];
  class Digio {
    constructor(options: unknown) {
      told.push(options);
    }
    init() {}
    submit(...request: string[]) {
      told.push(...request);
    }
  }
  expect(page.head.querySelector('script[src]')?.getAttribute('src')).toBe(calculatedENV('DIGIO_SDK_URL'));
  new Function('Digio', page.body.querySelector('script')?.textContent ?? '')(Digio);
  return told;
}

/** Makes the outside page report its address twice, as it does when it starts to load and when it has loaded. */
async function goTo(url: string) {
  const { contentWindow: source } = await frame();
  const tell = (step: string) =>
    window.dispatchEvent(new MessageEvent('message', { source, data: { step, url } }));
  act(() => void ['start', 'load'].forEach(tell));
}

test('the service gets the request unchanged, whatever characters it contains', async () => {
  const kid = `a"'\\</script><script>alert(1)</script>\u2028`;
  act(() => navigate('MF_DIGIO', { kid, token: 't' }));
  const options = { redirect_url: calculatedENV('DIGIO_REDIRECT_URL'), environment: 'sandbox' };
  expect(await submitted()).toEqual([expect.objectContaining(options), kid, '+919876543210', 't']);
});

test('the end leads on once, and a page that only has the end address in its query is not the end', async () => {
  const end = calculatedENV('DIGIO_REDIRECT_URL');
  act(() => navigate('MF_DIGIO', { kid: 'k', token: 't' }));
  await goTo(`https://digilocker.example/?next=${end}?status=success`);
  expect(openNames()?.at(-1)).toBe('MF_DIGIO');
  await goTo(`${end}?status=success`);
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'MF_PROCEED']));
  await waitFor(async () => expect(await sandbox.arrived('updateMFKycWebhook')).toHaveLength(1));
});

test('a user who comes back to the page gets a new request', async () => {
  act(() => navigate('DIGIO_WV'));
  const [, first] = await submitted();
  act(() => navigate('ORDERS'));
  act(() => navigatePop());
  await waitFor(async () => expect((await submitted())[1]).not.toBe(first));
});

test('the user sees the reason of the backend when no check can start, and can try again', async () => {
  const message = 'Your Aadhaar is being looked at';
  await sandbox.fault({ operation: 'triggerIdas', kind: 'fail', status: 400, message, times: 1 });
  act(() => navigate('DIGIO_WV'));
  await screen.findByText(message);
  fireEvent.click(await screen.findByText('Try again'));
  await frame();
});

test('without a request at the service, the user does not wait for its page', async () => {
  onTestFinished(() => void vi.restoreAllMocks());
  act(() => navigate('MF_DIGIO', { kid: 'k' }));
  await screen.findByText('Try again');
  spoil('getSignatureTokenForKyc', () => ({ workflow_data: { token: 't' } }));
  act(() => navigate('MF_SIGNATURE'));
  await screen.findByText('Something Went Wrong');
});

test('the page closes when the service is down', async () => {
  await sandbox.fault({ path: '/api/v1/kyc/is_digio_allowed', kind: 'fail' });
  act(() => navigate('MF_DIGIO', { kid: 'k', token: 't' }));
  await screen.findByText('Digilocker is Down Try after some time');
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));

  act(() => navigate('MF_SIGNATURE'));
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET']));
  expect(await sandbox.arrived('getSignatureTokenForKyc')).toEqual([]);
});
