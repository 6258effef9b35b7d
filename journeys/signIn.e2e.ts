import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { keepKeypad } from './keypad';
import { type Journey, keep, setOut } from './support';

const home = (page: Page) => page.getByRole('tab', { name: 'Home' }).waitFor();

/** Everything that others may read later: addresses, the console, and what the browser keeps beside the tokens. */
function watch(page: Page) {
  const seen: string[] = [];
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  page.on('request', (request) => seen.push(request.url()));
  page.on('console', (message) => seen.push(message.text()));
  return async () => {
    const { Refresh, prevAt, ...kept } = await page.evaluate(
      (): Record<string, string> => ({ ...localStorage, ...sessionStorage }),
    );
    return [...seen, JSON.stringify(kept)].join('\n');
  };
}

/** From the mobile number to the page that asks for the PIN, or for a new one, with a wrong OTP on the way. */
async function enter({ page, sees }: Journey, number: string, name?: string) {
  await sees('Enter your Mobile Number');
  await page.keyboard.type(number);
  if (name) await keepKeypad(page, `${name}-number`);
  await page.keyboard.press('Enter');
  const otp = page.getByText('Enter OTP', { exact: true });
  const terms = page.getByText('I Agree and Generate OTP');
  await otp.or(terms).first().waitFor();
  if (await terms.isVisible()) {
    await page.waitForTimeout(500);
    if (name) await keep(page, `${name}-terms`);
    await terms.click();
    await otp.waitFor();
  }
  await page.keyboard.type('000000');
  await page.keyboard.press('Enter');
  await sees('Incorrect OTP. 2 tries left');
  if (name) await keepKeypad(page, `${name}-otp`);
  // the wrong one is gone; a button takes one press a second
  await page.waitForTimeout(1000);
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
}

for (const [name, width, height] of [
  ['sign-up', 390, 844],
  ['sign-up-small', 360, 640],
] as const)
  test(`${name}: a new user chooses a PIN, comes back with it alone, and is forgotten after signing out`, async () => {
    const journey = await setOut({ width, height });
    const { page, isQuiet, sees } = journey;
    const readable = watch(page);
    await enter(journey, '8123456789', name);
    await sees('Choose a 4 digit PIN');
    // a new user who leaves now has no PIN to come back with
    await page.reload();
    await sees('Choose a 4 digit PIN');
    await page.keyboard.type('24');
    await keepKeypad(page, `${name}-new-pin`);
    // by hand, as on a phone
    for (const digit of '68') await page.getByRole('button', { name: digit, exact: true }).tap();
    await sees('Confirm your PIN');
    await page.keyboard.type('1357');
    await sees('PIN does not match! Please try again.');
    await keepKeypad(page, `${name}-mismatch`);
    await page.keyboard.type('2468');
    await home(page);

    await page.goto(new URL('/DYNAMIC?page=SESSION', page.url()).href);
    await sees('Enter Your PIN');
    await keepKeypad(page, `${name}-pin`);
    await page.keyboard.type('2468');
    await sees('+918123456789');
    const secrets = /eyJ\w{20}|(?<![\w.-])(123456|2468)(?![\w.-])/;
    assert.match(await page.evaluate(() => String(Object.values({ ...sessionStorage }))), secrets);
    assert.doesNotMatch(await readable(), secrets);

    await page.getByText('Sign out').click();
    await sees('Enter your Mobile Number');
    await page.reload();
    await sees('Enter your Mobile Number');
    const kept = await page.evaluate(() => Object.keys({ ...localStorage, ...sessionStorage }));
    // the last one only tells which entries of the browser's history are not those of the user before
    assert.deepEqual(kept, ['device-id', 'kv.ownHistory', 'kv.ownHistory_type']);
    isQuiet();
  });

test('whom a friend has invited can read the terms, correct the number and load the page again', async () => {
  const { page, sees, arrived } = await setOut();
  await page.goto(new URL('/in?ref_tag=diya42', page.url()).href);
  await sees('Enter your Mobile Number');
  await page.keyboard.type('8123456789');
  await page.keyboard.press('Enter');
  await page.getByText('KYC-AML Policy').first().click();
  await page.frameLocator('iframe').getByText('Before your first order').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('I Agree and Generate OTP').click();
  for (let i = 0; i < 2; i++) {
    await sees('Enter OTP');
    await sees('+918123456789');
    // as a phone's browser does by itself while the user reads the SMS
    await page.reload();
  }
  await sees('Enter OTP');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Delete' }).tap();
  assert.equal(await page.getByPlaceholder('10-digit number').inputValue(), '812345678');

  await page.reload();
  await sees('Enter your Mobile Number');
  await page.keyboard.type('8123456789');
  await page.keyboard.press('Enter');
  await sees('Enter OTP');
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await sees('Choose a 4 digit PIN');
  const [signIn] = arrived('/auth/api/v1/verify/auth');
  assert.deepEqual(signIn?.args.referral_additional_data, { passthrough: 'diya42' });
});
