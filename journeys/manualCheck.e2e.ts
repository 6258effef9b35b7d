import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

test('without an Aadhaar, pictures of documents tell who the user is', async () => {
  const { page, server, isQuiet, signIn, sees, isAt, isGone, press, fill } = await setOut();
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
  await fill('PAN', 'abcpn0000k');
  await fill('Date of birth', '31/02/1999');
  await press('Continue');
  await sees('The tax office does not know this PAN');
  await keep(page, 'check-details-wrong');
  await fill('PAN', 'abcpn1234k');
  await press('Continue');
  await sees('There is no such day');
  await fill('Date of birth', '28/02/1999');
  await press('Continue');

  await isAt('KYC');
  await sees('What is still missing');
  await keep(page, 'check-steps');
  await press('Photograph your PAN card');
  await sees('PAN Card Verification');
  await keep(page, 'check-guide');
  await press('Take a picture');
  await outside('Take the picture');
  await press('Photograph your document');
  await sees('Choose one that shows your name and your address.');
  await keep(page, 'check-documents');
  await press('Passport');
  await press('Take a picture');
  await outside('A picture that is refused');
  await sees('We cannot read this picture. Please take it again.');
  await sees('We could not read it. Please take another picture');
  await keep(page, 'check-refused');
  assert.deepEqual([identity.pan, identity.document], ['PASS', 'FAIL']);

  await press('Photograph your document');
  await press('Voter ID');
  await press('Take a picture');
  await outside('Leave');
  await press('Photograph your document');
  await press('Voter ID');
  await press('Take a picture');
  await outside('Take the picture');
  await press('Answer one more question');
  await page.getByRole('radio', { name: 'No' }).click();
  await keep(page, 'check-declaration');
  await press('Confirm');
  await sees('Confirm your e-mail address');
  assert.equal(identity.check, 'PASS');
  await page.goBack();
  await isAt('ASSET');
  await isGone('Verify your identity to trade');
  await sees('Confirm your e-mail address to trade');
  isQuiet();
});
