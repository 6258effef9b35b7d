import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('the profile leads to the settings, where the user turns on the unlocking by finger', async () => {
  const { signIn, press, type, sees, scrollTo, server, isQuiet } = await startPhone();
  await signIn();
  await press('Your profile');
  await scrollTo('Close account');
  await press('Settings');
  await press('Use fingerprint or face');
  await type(RETURNING.pin);
  await sees('Login with your fingerprint');
  await press('Back');
  await press('Back');
  await sees('Home');
  await isQuiet();

  server.faults.add({ operation: 'marketStatusData', kind: 'fail', status: 401, times: 1 });
  await press('Market');
  await sees('Enter Your PIN');
  await sees('Home');
});
