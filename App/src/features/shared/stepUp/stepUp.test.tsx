/*
 * Plays whole checks in the signed-in app against a sandbox backend: a test begins a check, types
 * a PIN or receives an SMS, and looks at the messages, the callbacks and the stack of pages. The
 * sandbox can hold an answer back until the test releases it, spoil it, or list the requests that
 * arrived. Much of this concerns the time between sending the last code and getting its answer,
 * when the action may already have been carried out.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, goBack, rootState } from '@/core/navigation/navigation';
import { receiveSms } from '@/core/platform/sms';
import { handleLogout } from '@/data/session/session';
import { openAppSignedIn } from '@/testing/app';
import { typeKeys } from '@/testing/keypad';
import { sandbox } from '@/testing/sandbox';
import { beginCheck, type FinalPage, type UseCase } from './check';
import { initSecureAction } from './initSecureAction';
import { handleInitSecureActionSuccess } from './nextStep';

const VERIFY = '/api/v1/secure-action/verify';
const UNCONFIRMED = 'We could not confirm this. Please check your transactions before you try again';
const BANK_VERIFY = '/identity/lumeth/api/v1/lm-proxy/bank_account/verify';
/**
 * The names of the open pages from the bottom up. `['DASHBOARD']` therefore means that no page of
 * the check is left.
 */
const stack = () => rootState()?.routes.map(({ name }) => name);
const isAt = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));
/**
 * Takes `final` before `data`, the other way round than `initSecureAction`.
 */
const start = (useCase: UseCase, final: FinalPage, data?: object) =>
  act(() => initSecureAction(useCase, data as never, final));
/** Types as soon as the page with this heading is shown. */
async function typeOn(heading: string, keys: string) {
  await screen.findByText(heading);
  await typeKeys(keys);
}
/**
 * Waits for the OTP page first, so that the SMS does not come while the PIN page is still in
 * front.
 */
const arrive = async (code: string) => {
  await isAt('SECURE_ACTION_VERIFY_MOBILE');
  act(() => receiveSms(`${code} is your OTP`));
};

beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
});
afterEach(() => act(handleLogout));

test('a withdrawal needs the PIN and an OTP, and is carried out once, even if the OTP is sent twice', async () => {
  // Returns the stack at the moment of the call, so the test can check later that the pages were
  // closed before the callback ran, not just at the end.
  const withdraw = vi.fn(() => stack());
  await start('WITHDRAWAL', { callbackAction: withdraw }, { withdrawal_uuid: 'w1' });
  await typeOn('Enter your PIN', '9999');
  await screen.findByText('Incorrect PIN');
  await screen.findByText(/^2 Attempts Remaining/);
  await typeKeys('1234');
  await typeOn('Verify Mobile Number', '000000');
  fireEvent.click(screen.getByText('Verify OTP'));
  await screen.findByText('Incorrect OTP. 2 tries left');
  expect(withdraw).not.toHaveBeenCalled();

  // a slow answer, during which the user goes back and enters the PIN again
  const release = sandbox.hold(VERIFY);
  await arrive('123456');
  await arrive('123456');
  // The four are the PINs 9999 and 1234 and the OTPs 000000 and 123456. The second SMS with 123456
  // must not add a fifth.
  await waitFor(async () => expect(await sandbox.arrived(VERIFY)).toHaveLength(4));
  act(() => goBack());
  await typeKeys('1234');
  await waitFor(() => expect(withdraw).toHaveBeenCalled());
  // the pages of the check are closed by then
  expect(withdraw).toHaveReturnedWith(['DASHBOARD']);
  release();
  // A second call that must not happen cannot be waited for, so the released answer gets a moment
  // to do its harm.
  await act(() => sleep(50));
  expect(withdraw).toHaveBeenCalledOnce();
  // The fifth request is the PIN that was entered again after going back.
  expect(await sandbox.arrived(VERIFY)).toHaveLength(5);
});

test('the tries left for a PIN stay on the page when no answer comes, and go when an answer names none', async () => {
  await start('WITHDRAWAL', {}, {});
  await typeOn('Enter your PIN', '9999');
  await screen.findByText(/^2 Attempts Remaining/);
  // Without an answer `triesLeft` is undefined, and the page keeps the number it shows.
  await sandbox.fault({ path: VERIFY, kind: 'drop', times: 1 });
  await typeKeys('9999');
  await screen.findByText(UNCONFIRMED);
  screen.getByText(/^2 Attempts Remaining/);
  // This answer names no count, so `triesLeft` becomes 0 and the line disappears.
  await sandbox.fault({ path: VERIFY, kind: 'fail', status: 400 });
  await typeKeys('9999');
  await waitFor(() => expect(screen.queryByText(/^2 Attempts Remaining/)).toBeNull());
});

const credited = { route: 'WITHDRAW', params: { title: 'Successful', message: 'The money is on its way' } };
const typePin = () => typeOn('Enter your PIN', '1234');
test.each([
  ['WITHDRAWAL', {}, VERIFY, 'The money is on its way'],
  [
    'BANK_ACCOUNT_ADD',
    { bank_account_number: '1230' },
    BANK_VERIFY,
    'Your bank account verification has been failed.',
  ],
  // this withdrawal is only made by the next page
  ['US_STOCKS_WITHDRAWAL', undefined, VERIFY, undefined],
] as const)(
  'a user who goes back while the last code of %s is checked is still told the result',
  async (useCase, data, path, told) => {
    await start(useCase, credited, data);
    if (useCase === 'WITHDRAWAL') await typePin();
    // The last code of this use case is the PIN. The other two end with an OTP, and only
    // `WITHDRAWAL` asks for a PIN before it.
    const isLastPin = useCase === 'US_STOCKS_WITHDRAWAL';
    await (isLastPin ? screen.findByText('Enter your PIN') : isAt('SECURE_ACTION_VERIFY_MOBILE'));
    // A withdrawal has already sent its PIN to the same path, so the count starts at 1 there and
    // at 0 for the others.
    const before = (await sandbox.arrived(path)).length;
    const release = sandbox.hold(path);
    await (isLastPin ? typePin() : arrive('123456'));
    // The code must have reached the backend before the user goes back; otherwise the test would
    // not cover an action that may already be done.
    await waitFor(async () => expect(await sandbox.arrived(path)).toHaveLength(before + 1));
    act(() => goBack());
    // Counted before the release, so that one more request afterwards shows that the completed
    // withdrawal made the app load the portfolio again.
    const asked = (await sandbox.arrived('fetchPortfolioAPIv2')).length;
    release();
    if (told) await screen.findByText(told);
    else await act(() => sleep(50));
    // no new page opens, and the pages of the check are closed
    expect(stack()).toEqual(['DASHBOARD']);
    if (useCase === 'WITHDRAWAL')
      await waitFor(async () => expect(await sandbox.arrived('fetchPortfolioAPIv2')).toHaveLength(asked + 1));
  },
);

// The receipt page needs a layout from the backend, which fails here. The message in `params` must
// reach the user all the same, and no general error may take its place.
test('the user is told of a completed withdrawal, even if the next page does not load', async () => {
  const message = 'Your ₹25,000 are on their way';
  await start('WITHDRAWAL', { route: 'DYNAMIC', params: { page: 'RECEIPT', message } }, {});
  await typePin();
  await sandbox.fault({ operation: 'fetchDynamicLayout', kind: 'fail', status: 400 });
  await arrive('123456');
  await screen.findByText(message);
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

/**
 * Stops on the OTP page with the PIN accepted, so the next code is the one that carries out the
 * withdrawal.
 */
async function reachLastCode() {
  await start('WITHDRAWAL', credited, {});
  await typePin();
  await screen.findByText('Verify Mobile Number');
}

test.each([
  ['is lost', () => sandbox.fault({ path: VERIFY, kind: 'drop', times: 1 }), UNCONFIRMED],
  ['holds nothing', () => sandbox.fault({ path: VERIFY, kind: 'empty', acts: true, times: 1 }), UNCONFIRMED],
  [
    'cannot come, for the network is gone',
    () => {
      // Here the request never leaves the device, so the message may say that nothing was sent.
      // After a lost answer nobody knows that, hence the other words in the rows above.
      vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
      vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
    },
    'Nothing was sent. Please try again',
  ],
])('when the last answer for a withdrawal %s, the user gets a true message', async (_, spoil, words) => {
  await reachLastCode();
  await spoil();
  await arrive('123456');
  await screen.findByText(words);
  // The app must be online again before `afterEach` signs out and the next test begins.
  vi.restoreAllMocks();
});

test('the request with the last code of a withdrawal is never aborted, and the user is told of a late answer', async () => {
  await reachLastCode();
  const release = sandbox.hold(VERIFY);
  // Only these two functions are faked, so the time limit of the request can be passed without
  // waiting 30 seconds.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  act(() => receiveSms('123456 is your OTP'));
  // Asks again and again without a timer, as `setTimeout` stands still here. The two requests are
  // the PIN and the OTP.
  while ((await sandbox.arrived(VERIFY)).length < 2);
  await act(() => vi.advanceTimersByTimeAsync(30_000));
  vi.useRealTimers();
  await screen.findByText(UNCONFIRMED);
  release();
  await screen.findByText('The money is on its way');
  expect(stack()).toEqual(['DASHBOARD']);
});

test.each([
  ['1234', 'Success', 'Your bank account verification has been successfully initiated.'],
  ['1230', 'Failure', 'Your bank account verification has been failed.'],
])('bank account %s ends with %s', async (bank_account_number, title, message) => {
  // The title `Added` must give way to the one for the real result, while `from` must arrive
  // unchanged.
  const final = { route: 'BANK_FEEDBACK', params: { title: 'Added', from: 'KYC' } };
  await start('BANK_ACCOUNT_ADD', final, { bank_account_number });
  await isAt('SECURE_ACTION_VERIFY_MOBILE');
  act(() => receiveSms('Your OTP is 123456'));
  await isAt('BANK_FEEDBACK');
  expect(currentRoute()?.params).toMatchObject({ title, message, from: 'KYC' });
});

test('a user who invests in a fund can read what they agree to before an OTP is sent automatically', async () => {
  const invest = vi.fn();
  const order = { scheme: 'GOLD', amount: 2500 };
  const params = { consentPage: 'TRADE_BUY', ...order, secureActionAutoSubmitTimerInterval: 1000 };
  await start('MUTUAL_FUND_TRADE', { asset: 'MUTUAL_FUNDS', callbackAction: invest, params });
  await screen.findByText('Invest ₹2,500');
  screen.getByText('By entering the OTP, you agree to invest in Sunbird Gold Fund.');
  act(() => receiveSms('Your OTP is 123456'));
  // The countdown is on the page while no code has been sent yet, which is the time the user has
  // to read the consent.
  await screen.findByText('Auto Submitting in 1');
  expect(await sandbox.arrived('/mf/api/v1/secure-action/verify')).toEqual([]);
  await waitFor(() => expect(invest).toHaveBeenCalledOnce());
});

test('a check whose next step the app does not know never ends as passed', async () => {
  const pay = vi.fn();
  const check = beginCheck('MUTUAL_FUND_TRADE', { callbackAction: pay });
  // Hands the unknown step straight to the handler, without a request to begin the check.
  act(() => void handleInitSecureActionSuccess({ next_action: 'FACE' }, check));
  await screen.findByText('Something went wrong, please try again.');
  expect(pay).not.toHaveBeenCalled();
});

test('the user is told when a check cannot start, and a check without its own texts uses the usual ones', async () => {
  const final = { asset: 'MUTUAL_FUNDS', onStateChange: vi.fn(), callbackAction: vi.fn() };
  // Fails only once, so the second start below gets past this request and meets just the missing
  // texts.
  await sandbox.fault({ path: '/mf/api/v1/secure-action/init', kind: 'fail', times: 1 });
  await start('MUTUAL_FUND_TRADE', final);
  await screen.findByText('Service Temporarily Unavailable. Please try again later');
  expect(stack()).toEqual(['DASHBOARD']);

  await sandbox.fault({ operation: 'getMFSecureActionTextData', kind: 'fail' });
  await start('MUTUAL_FUND_TRADE', final);
  await screen.findByText('Verify Mobile Number');
  expect(final.onStateChange.mock.calls).toEqual([['error'], ['success']]);

  // the page that waits for the check is told even after the user has left it
  const release = sandbox.hold('/mf/api/v1/secure-action/init');
  // Not awaited yet, because the held answer would keep it from ending. The user leaves first, and
  // then the answer is released.
  const begun = initSecureAction('MUTUAL_FUND_TRADE', undefined, final);
  act(() => goBack());
  release();
  await act(() => begun);
  // Two calls came from the starts above, and the third from this one.
  expect(final.onStateChange).toHaveBeenCalledTimes(3);
  expect(stack()).toEqual(['DASHBOARD']);
});
