import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { startPhone } from './phone.mjs';

test('a user who has opened the outside page for the Aadhaar can still turn back', async () => {
  const { signIn, press, sees, isQuiet, server } = await startPhone();
  const ravi = server.world.accounts.ofPhone(NOT_READY.phone)!;
  identityOf(ravi).basic = 'PASS';
  await signIn('Not now', NOT_READY);
  await press('Verify your identity');
  await press('Resume KYC');
  await sees('Verify Aadhaar');
  await press('Back');
  await press('YES');
  await sees('Express KYC');
  await isQuiet();
});
