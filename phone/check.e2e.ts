import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a user tells who they are, and photographs a document on a page outside', async () => {
  const { signIn, sees, press, fill, open, arrives, isQuiet } = await startPhone();
  await signIn('Not now', NOT_READY);
  open('ovd://?navigation=KCP');
  await press('Open');
  await sees('Documents required');
  await press('Start KYC');
  await fill('PAN', 'ABCPN1234K');
  await fill('Date of birth', '28/02/1999');
  await press('Continue');
  await sees('Your progress');
  await press('Take a photo of your PAN card');
  await sees('PAN Card Verification');
  await press('Take a photo');
  await arrives('/api/v1/kyc/generate_sdk_token', /./);
  await isQuiet();
});
