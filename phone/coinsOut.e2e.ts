import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('a part of a coin is locked and released, and coins are sent', async () => {
  const { signIn, sees, press, fill, type, open, isQuiet } = await startPhone();
  await signIn();
  open('ovd://?navigation=STAKING_HOME');
  await press('Get started');
  await press('I Agree');
  await press(/^Ethereum/);
  await press('50%');
  await press('Preview Order');
  await press('Lock 0.125 ETH');
  await press('See locked coins');
  await press('0.125 ETH');
  await press('Unlock Now');
  await press('Yes, Unlock');
  await press('Done');
  await sees('Cooling off');

  open('ovd://?navigation=SEND_CRYPTO&currency=btc');
  await fill('Enter amount', '0.002');
  await press('Next');
  await fill('Purpose of Withdrawal', 'Savings');
  await press('Continue');
  await press('I Agree');
  await press('Send btc');
  await sees('Enter your PIN');
  await type('1234');
  await sees('Send 0.002 BTC');
  await isQuiet();
});
