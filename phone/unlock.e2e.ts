import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('a fingerprint unlocks the app, but not one that was added to the phone later', async () => {
  const { signIn, press, type, sees, addFinger, server } = await startPhone();
  await signIn('Turn on');
  const lock = async (tab: string) => {
    server.faults.add({ operation: 'marketStatusData', kind: 'fail', status: 401, times: 1 });
    await press(tab);
    await sees('Enter Your PIN');
  };
  await lock('Market');
  await sees('Home');
  addFinger();
  await lock('Market');
  await sees('Please use your PIN.');
  await type(RETURNING.pin);
  await sees('Home');
});
