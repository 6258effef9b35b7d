import { test } from 'node:test';
import { NOT_READY, OTP } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { startPhone } from './phone.mjs';

test('an email address is confirmed by a code, which leads on to what is still missing', async () => {
  const { server, signIn, press, sees, fill, type, isQuiet } = await startPhone();
  const account = server.world.accounts.ofPhone(NOT_READY.phone)!;
  Object.assign(identityOf(account), { flow: 'Express', basic: 'PASS', express: 'PASS', hasDeclared: true });
  await signIn('Not now', NOT_READY);
  await press('Verify your email address');
  await fill('Email ID', 'nair@example.com');
  await press('Submit');
  await sees('n***@example.com');
  await type(OTP);
  await press('Verify OTP');
  await press('Done');
  await sees('Add your bank account');
  await isQuiet();
});
