import { test } from 'node:test';
import { startPhone } from './phone.mjs';

test('the help leads from a topic to an article, and to the ways to contact the support', async () => {
  const { signIn, press, sees, fill, isQuiet } = await startPhone();
  await signIn();
  await press('Home header profile mascot');
  await press('Help');
  await press('Search the help');
  await fill('Search', 'pin');
  await sees('I forgot my PIN');
  await press('Cancel');
  await press('Crypto and your account');
  await press('Money and rewards');
  await press('Deposit money');
  await press('How long does a deposit take?');
  await press('Contact Us Button');
  await press(/^Chat with us/);
  await isQuiet();
});
