import assert from 'node:assert/strict';
import { test } from 'node:test';
import { LAPSED, NOT_READY, OTP } from '../sandbox/world/accounts';
import { identityOf, mayTrade } from '../sandbox/world/identity';
import { keep, setOut } from './support';

test('from a coin through the whole check by Aadhaar, and back to buy it', async () => {
  const { page, server, isQuiet, signIn, sees, isAt, press, fill, proveIdentity } = await setOut();
  const ravi = server.world.accounts.ofPhone(NOT_READY.phone)!;

  await signIn('/ASSET?symbol=btc', NOT_READY);
  await press('Verify your identity to trade');
  await proveIdentity();

  await isAt('DIGIO_KYC_STATUS');
  await press('Verify your email address');
  await press('Submit');
  await sees('Enter OTP');
  await page.keyboard.type(OTP);
  await press('Verify OTP');
  await sees('Your email verification has been completed successfully.');
  await press('Done');

  await press('Add your bank account');
  await fill('Account number', '50200087654321');
  await fill('Confirm account number', '50200087654321');
  await fill('IFSC code', 'icic0004321');
  await press('Submit');
  await sees('Add ICICI Bank ··4321');
  await page.keyboard.type(OTP);
  await press('Verify OTP');
  await press('Done');
  await isAt('HOME');
  assert.ok(mayTrade(ravi));

  await page.goto(new URL('/DIGIO_KYC_STATUS', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(NOT_READY.pin);
  await sees('You can trade now');
  await keep(page, 'check-done');
  await press('Done');
  await isAt('HOME');
  await page.getByText('BTC', { exact: true }).first().click();
  await press('Buy');
  await sees('Select your State');
  await page.getByText('Karnataka').click();
  await press('Submit');
  await page.waitForURL(/DYNAMIC\?.*symbol=btc/);
  isQuiet();
});

test('the check leads back to where it began, and has to be made again when it is out of date', async () => {
  const { page, server, isQuiet, signIn, sees, isAt, press } = await setOut();
  const identity = identityOf(server.world.accounts.ofPhone(LAPSED.phone)!);
  await signIn('/ASSET?symbol=btc', LAPSED);
  await press('Verify your identity again to trade');
  await press('Start KYC');
  await isAt('KYC');
  await press('Take a photo of your PAN card');
  assert.deepEqual(
    [identity.isRecheckDue, identity.express, identity.flow],
    [false, 'NOT_STARTED', 'Manual'],
  );
  await sees('PAN Card Verification');
  await press('Back');
  await sees('Your progress');
  await page.goBack();
  await isAt('ASSET');
  // the same button as at first, which takes one press a second
  await page.waitForTimeout(1000);
  await press('Verify your identity to trade');
  await sees('Start Your KYC Now');
  await press('Back');
  await isAt('ASSET');
  isQuiet();
});
