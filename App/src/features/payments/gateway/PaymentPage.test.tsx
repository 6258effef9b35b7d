import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { openNames } from '@/testing/navigation';
import { sandbox, unlockForTest } from '@/testing/sandbox';
import { pageTells } from '@/testing/webPage';

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  act(() => navigate('WALLET'));
});
afterEach(() => act(handleLogout));

const END = 'https://app.example/paid';
const frame = () => screen.findByTitle<HTMLIFrameElement>('page');

test('a fixed deposit is paid by a form that carries the message unchanged, and its end leads on once', async () => {
  const msg = `a|b"'></form><script>alert(1)</script>&quot;`;
  act(() =>
    navigate('PG', {
      forFD: true,
      orderId: 'd1',
      paymentURL: 'https://pay.example/?a=1&b=2',
      msg,
      callbackURL: END,
      onFeedbackData: [{ key: 'FAILURE', pageName: 'FD_FEEDBACK', params: { orderStatus: 'FAILED' } }],
    }),
  );
  const page = new DOMParser().parseFromString((await frame()).srcdoc, 'text/html');
  expect(page.forms[0]?.action).toBe('https://pay.example/?a=1&b=2');
  expect(page.querySelector('input')?.value).toBe(msg);

  await pageTells(`${END}?status=FAILED`);
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'FD_FEEDBACK']));
  expect(currentRoute()?.params).toMatchObject({ orderId: 'd1', orderStatus: 'FAILED' });
});

test('a user who has paid reads so, and finds their orders, although the page with the result does not load', async () => {
  await sandbox.fault({ operation: 'getTradeLayout', kind: 'status', status: 503 });
  const pageName = 'MutualFundTradeFeedbackV2';
  const onFeedbackData = [{ key: 'SUCCESS', pageName: 'TRADEFEEDBACK', params: { pageName } }];
  const paymentURL = 'https://pay.example/';
  act(() =>
    navigate('GENERIC_PAYMENT_GATEWAY', { orderId: 'o1', paymentURL, callbackURL: END, onFeedbackData }),
  );
  await pageTells(`${END}?status=SUCCESS`);
  await screen.findByText('Your payment went through');
  fireEvent.click(screen.getByRole('button', { name: 'See your orders' }));
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ assetType: 'MUTUAL_FUNDS' }));
});

test('a deposit whose payment ends without a status is left to be looked up, not shown as failed', async () => {
  const onFeedbackData = [{ key: 'FAILURE', pageName: 'FD_FEEDBACK', params: { orderStatus: 'FAILED' } }];
  const paymentURL = 'https://pay.example/';
  act(() => navigate('PG', { forFD: true, paymentURL, callbackURL: END, onFeedbackData }));
  await pageTells(END);
  await waitFor(() => expect(openNames()).toEqual(['DASHBOARD', 'WALLET', 'ORDERS']));
});

test('a user who is locked out while paying is told to check their orders, but only after they unlock the app', async () => {
  const params = { orderId: 'o1', paymentURL: 'https://pay.example/', callbackURL: END };
  act(() => navigate('GENERIC_PAYMENT_GATEWAY', params));
  await frame();
  act(() => void accessRefused(authState().access_token));
  const words = 'We could not confirm this. Please check your orders before you try again';
  await act(() => sleep(50));
  expect(screen.queryByText(words)).toBeNull();
  await act(unlockForTest);
  await screen.findByText(words);
});

test('the script of the backend may end early', async () => {
  const injectedJavaScript = 'if (!document.forms.length) return; throw new Error("it went on")';
  const paymentURL = 'https://pay.example/';
  act(() => navigate('GENERIC_PAYMENT_GATEWAY', { paymentURL, callbackURL: END, injectedJavaScript }));
  const { contentWindow: page } = await frame();
  const sent = vi.spyOn(page!, 'postMessage');
  await pageTells(paymentURL, 'load');
  const [{ run }] = sent.mock.calls[0] as unknown as [{ run: string }];
  // biome-ignore lint/security/noGlobalEval: pages run it in this way
  expect(() => eval(run)).not.toThrow();
});

test('without a valid address to pay at, the steps before the payment close', async () => {
  act(() => navigate('DEPOSIT'));
  act(() => navigate('GENERIC_PAYMENT_GATEWAY', { paymentURL: 'javascript:alert(1)' }));
  await screen.findByText('Something went wrong! Please try again.');
  expect(openNames()).toEqual(['DASHBOARD', 'WALLET']);
});
