/*
 * Goes through the sharing of an Aadhaar, which an outside service shows in a frame, with its good
 * and bad endings. `begin` prepares the identity at the backend, signs in and opens the frame;
 * `choose` then answers inside it, and `start` opens it anew after the user has come back. The
 * tests check where each answer leads and what the backend has recorded.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { type Identity, identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

/**
 * Either wording may invite the user, as a check begun before can be resumed.
 */
const INVITATION = /^(Enter Aadhaar|Resume KYC)$/;

/** Ravi has told name, birthday and PAN, and is about to share his Aadhaar. */
async function begin(known: Partial<Identity> = {}) {
  const journey = await setOut();
  const { page, server, signIn, press, isAt } = journey;
  const account = server.world.accounts.ofPhone(NOT_READY.phone)!;
  // `Object.assign` writes into the object it is given and returns that same object. `known` comes
  // last, so a test can override `basic`. All this happens before the sign-in, so the app meets
  // the finished state.
  const identity = Object.assign(identityOf(account), {
    basic: 'PASS',
    ...known,
  } satisfies Partial<Identity>);
  const outside = page.frameLocator('iframe');
  const choose = async (name: string) => {
    const button = outside.getByRole('button', { name, exact: true });
    await button.waitFor();
    // a browser drops clicks on a frame that it has yet to paint
    await page.waitForTimeout(300);
    await button.click();
  };
  const start = async () => {
    await press(INVITATION);
    await isAt('DIGIO_WV');
  };
  await signIn('/DYNAMIC?pageName=KCP', NOT_READY);
  await start();
  return { ...journey, identity, outside, choose, start };
}

test('a user who does not share the Aadhaar comes back to the choice, and can begin again', async () => {
  const { page, server, identity, outside, isQuiet, isAt, sees, press, choose, start } = await begin();
  await outside.getByText('Share your Aadhaar').waitFor();
  await keep(page, 'aadhaar');
  await choose('Cancel');
  await isAt('DYNAMIC');
  // the service's script fails to load
  server.faults.add({ path: '/digio.js', kind: 'fail', times: 1 });
  await start();
  await press('Try again');
  await choose('Fail');
  await isAt('DYNAMIC');
  await sees(INVITATION);

  await start();
  await outside.getByText('Share your Aadhaar').waitFor();
  await page.goBack();
  await sees('Are you sure?');
  await keep(page, 'aadhaar-leave');
  // Declining to leave keeps the frame open, so the next answer can be given without another
  // `start`.
  await press('CANCEL');
  await choose('My PAN does not match');
  await sees('Your PAN does not match');
  await keep(page, 'aadhaar-mismatch');
  assert.equal(identity.express, 'FAIL');
  await page.goBack();
  await sees(INVITATION);

  await start();
  // The app's own button asks the same question as the browser's back did, and this time the user
  // leaves.
  await press('Back');
  await press('YES');
  await isAt('DYNAMIC');
  isQuiet();
});

test('after the Aadhaar is shared the user goes on, and back skips the page for it', async () => {
  const { page, outside, arrived, isQuiet, isAt, sees, choose, until } = await begin({ hasDeclared: true });
  await outside.getByText('Share your Aadhaar').waitFor();
  await choose('Share my Aadhaar');
  await isAt('DIGIO_KYC_STATUS');
  await sees('Your progress');
  // The page may show its progress before the report has arrived, so the test polls for it and
  // expects exactly one.
  await until(() => arrived('/api/v1/kyc/set_kyc_progress_status').length === 1);
  await keep(page, 'aadhaar-done');
  await page.goBack();
  await isAt('HOME');
  await until(() => arrived('triggerIdas').length === 1);
  isQuiet();
});

test('a reload in the middle of the check shows how far it is', async () => {
  const { page, outside, sees, isAt } = await begin();
  await outside.getByText('Share your Aadhaar').waitFor();
  await page.reload();
  // A reload locks the app, and the PIN leads to the progress page and not back into the frame.
  await sees('Enter Your PIN');
  await page.keyboard.type(NOT_READY.pin);
  await isAt('KYC_MAIN');
  await sees('Share your Aadhaar');
});
