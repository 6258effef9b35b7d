/*
 * Tests the steps that happen on a page outside the app, shown in an iframe: sharing an Aadhaar,
 * taking a selfie and signing. A button in that iframe ends a step well, badly or not at all, and
 * the tests check where the app goes next and whether the step can be repeated. Both begin as a
 * user without an account; the first also compares with the stored identity and the requests that
 * arrived.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

async function begin(address: string) {
  const journey = await setOut();
  const { page, server, signIn } = journey;
  const account = server.world.accounts.ofPhone(BEGINNER.phone)!;
  await signIn(address, BEGINNER);
  // Looked up anew at each use, so it can be made before there is an iframe and serves for each
  // later one.
  const outside = page.frameLocator('iframe');
  return {
    ...journey,
    identity: identityOf(account),
    choose: (name: string) => outside.getByRole('button', { name, exact: true }).click(),
  };
}

test('an account for funds needs an Aadhaar and a signature, each from a page outside', async () => {
  const { page, identity, arrived, until, isQuiet, isAt, sees, press, choose } = await begin(
    '/DYNAMIC?pageName=MF_CHECKS',
  );
  await sees('Sign your forms');
  await keep(page, 'fund-checks');
  await press('Share your Aadhaar');
  await choose('Cancel');
  await isAt('MF_ERROR');
  await sees('Your account is not open yet');
  // The error lies above the home page and not above the tasks, so it takes a second step back to
  // reach them.
  await page.goBack();
  await isAt('ASSETHOME');
  await page.goBack();
  await press('Share your Aadhaar');
  await choose('Share my Aadhaar');
  await isAt('MF_PROCEED');
  // The app may move on before its report has arrived, hence the wait instead of a plain
  // assertion.
  await until(() => arrived('updateMFKycWebhook').length === 1);
  await page.goBack();

  await press('Sign your forms');
  // Cancelling and failing differ: the first returns quietly to the tasks, the second also says
  // that nothing was signed.
  await choose('Cancel');
  await isAt('DYNAMIC');
  await press('Sign your forms');
  await choose('Fail');
  await sees('Nothing was signed. Please try again');
  assert.equal(identity.funds.signature, 'NOT_STARTED');
  await press('Sign your forms');
  await sees('Verify Signature');
  await page.frameLocator('iframe').getByText('You sign with your Aadhaar').waitFor();
  await keep(page, 'fund-signature');
  await choose('Sign');
  await isAt('MF_SUCCESS_KYC');
  assert.equal(identity.funds.signature, 'PASS');
  // One report for the Aadhaar and one for the signature. The two cancelled attempts and the
  // failed one add none.
  await until(() => arrived('updateMFKycWebhook').length === 2);
  // the user agrees each time
  await until(() => arrived('submitMFUserConsent').length === 3);
  isQuiet();
});

test('who wants to buy a share opens an account in three tasks, each of which can be made again', async () => {
  const { page, isQuiet, isAt, sees, press, choose } = await begin(
    '/DYNAMIC?pageName=IE_TRADE&symbol=RELIANCE&tradeType=Buy',
  );
  await sees('Buy Reliance');
  await keep(page, 'share-order-no-account');
  await press('Open a demat account to trade');
  await press('Share your Aadhaar');
  await sees('Verify Aadhaar');
  // A failed task leads to an error page, while a cancelled one, as with the selfie below, leads
  // home. Either way the task can be started again.
  await choose('Fail');
  await sees('Something went wrong');
  await keep(page, 'share-account-failed');
  await press('Try again');
  await press('Share your Aadhaar');
  await choose('Share my Aadhaar');
  await press('Take a selfie');
  await sees('Selfie Verification');
  await choose('Cancel');
  await isAt('ASSETHOME');
  await page.goBack();
  await press('Take a selfie');
  await choose('Take the photo');
  await sees('A selfie');
  await keep(page, 'share-account');
  await press('Sign with Aadhaar');
  await sees('Complete eSign');
  await choose('Sign');
  await sees('Your account is ready');
  // Returns to the order from which the user was sent away, which now takes a quantity.
  await press('Done');
  await page.getByRole('textbox').locator('visible=true').fill('2');
  await press('Check your order');
  await sees(/^Buy for about/);
  isQuiet();
});
