/*
 * Drives the PIN screen and the renewal of the sign-in token from the outside, as a user meets
 * them. Both tests start from the same locked session page. The first spends the three attempts
 * one by one. The second moves the browser's clock, and then makes the backend refuse the renewal.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { keepKeypad } from './keypad';
import { type Journey, setOut } from './support';

/** The page that tells who is signed in, opened by a user who knows the PIN. */
async function openSession(): Promise<Journey> {
  const journey = await setOut();
  await journey.signInLocked('/DYNAMIC?page=SESSION');
  return journey;
}

test('a wrong PIN says how many attempts are left, and the last one leads to a new PIN', async () => {
  const { page, sees } = await openSession();
  await page.keyboard.type('1111');
  await sees('2 Attempts Remaining');
  await keepKeypad(page, 'pin-wrong');
  await page.keyboard.type('1111');
  await sees('1 Attempts Remaining');
  await page.keyboard.type('1111');
  await sees('Max number of retries exceeded, Please try Forgot PIN');
  await page.getByText('Forgot PIN?').click();
  await sees('Verify Mobile Number');
});

test('an expired token is renewed without the user noticing; if that is refused, the PIN leads back into the app', async () => {
  const { page, server, sees, arrived } = await openSession();
  await page.keyboard.type('1234');
  await sees('Signed in as Asha');
  // a token lives for 900 seconds, and is renewed in the last third of them
  await page.evaluate(() => {
    // The real function is taken out first, because a replacement that called `Date.now()` would
    // call itself without end. Of the 900 seconds 200 are left after the shift, so the token is
    // due for renewal but has not yet run out.
    const { now } = Date;
    Date.now = () => now() + 700_000;
  });
  const again = page.getByText('Ask again');
  await again.click();
  await again.nth(1).waitFor();
  assert.notEqual(arrived('/auth/api/v1/new_access_token').length, 0);
  assert.equal(await page.getByText('Enter Your PIN').count(), 0);

  server.faults.add({ path: '/auth/api/v1/new_access_token', kind: 'status', status: 400 });
  await again.nth(1).click();
  await sees('Enter Your PIN');
  // The fault was added without `times`, so it is taken away before the PIN is typed again.
  server.faults.clear();
  await page.keyboard.type('1234');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});
