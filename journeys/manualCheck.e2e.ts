/*
 * Takes a user who cannot trade yet through the check by documents: details, a photo of the PAN
 * card, a proof of address and a declaration. Wrong input and a rejected photo come first, to show
 * that the user can correct them and go on. The photos are taken in an embedded page, and their
 * outcome is read from the identity in the server's world.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

test('without an Aadhaar, pictures of documents tell who the user is', async () => {
  const { page, server, isQuiet, signIn, sees, isAt, isGone, press, fill } = await setOut();
  // Fetched once and read again after later steps, so it has to be the object that the server
  // itself changes.
  const identity = identityOf(server.world.accounts.ofPhone(NOT_READY.phone)!);
  const outside = async (choice: string) =>
    page.frameLocator('iframe').getByRole('button', { name: choice }).click();

  await signIn('/ASSET?symbol=btc', NOT_READY);
  await press('Verify your identity to trade');
  await sees('Start Your KYC Now');
  await sees('Recommended');
  await keep(page, 'check-choice');
  await press('Start KYC');

  await sees('About you');
  await keep(page, 'check-details');
  // The shape is right, five letters, four digits and a letter, and lower case is accepted; the
  // number itself is refused.
  await fill('PAN', 'abcpn0000k');
  await fill('Date of birth', '31/02/1999');
  await press('Continue');
  await sees('This PAN does not exist');
  await keep(page, 'check-details-wrong');
  await fill('PAN', 'abcpn1234k');
  await press('Continue');
  // The wrong date was there from the start, but is told after the PAN has been accepted.
  await sees('This date does not exist');
  await fill('Date of birth', '28/02/1999');
  await press('Continue');

  await isAt('KYC');
  await sees('Your progress');
  await keep(page, 'check-steps');
  await press('Take a photo of your PAN card');
  await sees('PAN Card Verification');
  await keep(page, 'check-guide');
  await press('Take a photo');
  await outside('Take the photo');
  await press('Take a photo of your document');
  await sees('Choose one that shows your name and address.');
  await keep(page, 'check-documents');
  await press('Passport');
  await press('Take a photo');
  await outside('A photo that is rejected');
  await sees('We could not read this photo. Please take it again.');
  await sees('We could not read it. Please take another photo');
  await keep(page, 'check-refused');
  // The rejected passport leaves the result of the PAN card as it was.
  assert.deepEqual([identity.pan, identity.document], ['PASS', 'FAIL']);

  await press('Take a photo of your document');
  await press('Voter ID');
  await press('Take a photo');
  await outside('Leave');
  // Leaving the camera settles nothing, so the same step can be started again.
  await press('Take a photo of your document');
  await press('Voter ID');
  await press('Take a photo');
  await outside('Take the photo');
  await press('Answer one more question');
  await page.getByRole('radio', { name: 'No' }).click();
  await keep(page, 'check-declaration');
  await press('Confirm');
  await sees('Verify your email address');
  assert.equal(identity.check, 'PASS');
  // A single step back leads to the coin where the check began, not through the steps in between.
  await page.goBack();
  await isAt('ASSET');
  await isGone('Verify your identity to trade');
  await sees('Verify your email address to trade');
  isQuiet();
});
