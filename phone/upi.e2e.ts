import { test } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { RETURNING } from '../sandbox/world/accounts';
import { paymentsOf } from '../sandbox/world/paymentList';
import { carryOut } from '../sandbox/world/payments';
import { startPhone } from './phone.mjs';

test('a UPI ID is added, and what is paid with it reaches the wallet', async () => {
  const { signIn, press, sees, fill, isQuiet, server } = await startPhone();
  await signIn();
  await press('Deposit');
  await fill('How much?', '500');
  await press('Deposit ₹500');
  await press(/^UPI/);
  await press(/^Another UPI ID/);
  await press('Yes, I agree');
  await fill('Enter UPI ID', 'asha@another');
  await press('Verify');
  await sees('asha@another');
  await press('Pay ₹500');
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  const began = Date.now();
  while (paymentsOf(asha)[0]?.state !== 'INITIATED' && Date.now() - began < 100_000) await sleep(50);
  carryOut(paymentsOf(asha)[0]!);
  await sees('₹500 is in your wallet');
  await isQuiet();
});
