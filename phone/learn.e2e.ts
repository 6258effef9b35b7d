import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('the user answers a quiz of the feed, goes on with a topic, and then with what a friend has shared', async () => {
  const { signIn, sees, press, scrollTo, isOnPage, open, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  await press('Learn');
  await sees('What a blockchain is');
  await scrollTo('12 million');
  await isOnPage();
  await press('12 million');
  await sees('401 have answered');
  await press('Discover');
  await press('Stay safe');
  await sees('Check the address twice');
  open('ovd://?navigation=CRYPTO_BYTES&id=113');
  await sees('What a wallet keeps');
  await isQuiet();
});
