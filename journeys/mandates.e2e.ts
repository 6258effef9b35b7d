/*
 * Sets up autopay in two ways: through the exchange, where a countdown comes before the page of
 * the bank, and through the registrar, where that page opens at once. Both tests begin with an
 * account whose funds signature is already in place, press through the app, answer inside the
 * bank's frame, and compare the page with the newest mandate in the server's world. The pace of
 * the exchange is a shared setting, which the first test changes and puts back.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { BEGINNER, INVESTOR } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { mandatesOf, statusOf } from '../sandbox/world/mandates';
import { times } from '../sandbox/world/times';
import { keep, setOut } from './support';

/** An investor in funds, who may have a mandate already. */
async function begin(user: typeof INVESTOR) {
  const journey = await setOut();
  const { page, server } = journey;
  const account = server.world.accounts.ofPhone(user.phone)!;
  identityOf(account).funds.signature = 'PASS';
  return {
    ...journey,
    account,
    bank: page.frameLocator('iframe'),
    // A function, so that it reads the state at the time of the call; it gives undefined while
    // there is no mandate.
    newest: () => {
      const [mandate] = mandatesOf(account);
      return mandate && statusOf(mandate);
    },
  };
}

test('the exchange needs a while for a mandate; then the user answers the bank, and sees the result', async () => {
  const { page, bank, signIn, press, sees, isAt, isGone, newest, arrived, isQuiet } = await begin(INVESTOR);
  // Installed before the app loads, so that its timers follow this clock and can be moved forward
  // later.
  await page.clock.install();
  // the user has time to read the countdown
  const { exchange } = times;
  times.exchange = 300_000;
  // Other tests in this process read the same object, so the old value returns even if a step
  // fails.
  after(() => Object.assign(times, { exchange }));
  await signIn('/PROFILE', INVESTOR);
  await sees('Approved');
  await keep(page, 'mandate-card');
  await press(/^Autopay/);
  await sees('Autopay is on');
  await keep(page, 'mandate');
  await press('Set up a new one');
  await sees('Never miss a SIP');
  await keep(page, 'mandate-setup');

  await press('Set up autopay');
  await sees('Checking with your bank');
  await keep(page, 'mandate-countdown');
  await press('Not now');
  await isGone('Checking with your bank');
  // Takes up the mandate that is already waiting: the count below finds a single createMandate for
  // both presses.
  await press('Set up autopay');
  await sees('Checking with your bank');
  // Skips the five minutes of the countdown in the page instead of waiting for them.
  await page.clock.fastForward(times.exchange);
  await bank.getByRole('button', { name: 'Allow up to ₹50,000' }).click();
  await sees('You approved autopay');
  await keep(page, 'mandate-agreed');
  // The user's consent does not finish the mandate; it is submitted, and the profile says the
  // same.
  assert.equal(newest(), 'SUBMITTED');
  assert.equal(arrived('createMandate').length, 1);
  await press('Done');
  await isAt('PROFILE');
  await sees('Submitted');
  isQuiet();
});

test('with the registrar the page of the bank opens at once', async () => {
  const { page, server, account, bank, signIn, press, sees, isAt, newest, arrived, isQuiet } =
    await begin(BEGINNER);
  const path = `documents/mf_users/${account.documentId}`;
  // Chooses the registrar for this account by writing its document, before signing in, so that the
  // app finds the choice when it loads.
  await fetch(`http://127.0.0.1:${server.port}/${path}`, {
    method: 'PUT',
    body: JSON.stringify({ [account.documentId]: { gateway: 'rta' } }),
  });
  await signIn('/PROFILE', BEGINNER);
  await sees('Pending');
  await press(/^Autopay/);
  await sees('Never miss a SIP');
  await press('Back');
  await sees('Leave without autopay?');
  await keep(page, 'mandate-leaving');
  await press('Leave');
  await isAt('PROFILE');

  await press(/^Autopay/);
  await press('Set up autopay');
  await bank.getByRole('button', { name: 'Decline' }).waitFor();
  // The bank's page was open but got no answer, so the app can neither call it approved nor
  // declined.
  await press('Back');
  await sees('We could not confirm this. Please check your autopay before you try again');
  await sees('Not approved yet');
  await keep(page, 'mandate-left');
  await press('Set up autopay');
  await sees('Never miss a SIP');
  await press('Set up autopay');
  await bank.getByRole('button', { name: 'Decline' }).click();
  await sees('Autopay is off');
  await keep(page, 'mandate-declined');
  assert.equal(newest(), 'REJECTED');
  // Without a callback this is undefined, and the comparison below fails with a plain message.
  const [told] = arrived('updateMandateCallback');
  assert.equal(told?.args.callback_status, 'FAILURE');

  await press('Try again');
  await press('Set up autopay');
  await bank.getByRole('button', { name: 'Allow up to ₹50,000' }).click();
  await sees('You approved autopay');
  // Leaving by the browser's way back ends at the profile, just as Done does in the other test.
  await page.goBack();
  await isAt('PROFILE');
  await sees('Submitted');
  isQuiet();
});
