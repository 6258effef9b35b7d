import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { SYSTEM } from './native.mjs';
import { startPhone } from './phone.mjs';

test('a push that starts the app opens its page after the sign-in, and one in the middle of an order leaves the order alone', async () => {
  const started = { click_action: 'ovd://?navigation=ASSET&currency=eth' };
  const { signIn, press, sees, fill, tapPush, arrives, server, asked, isQuiet } = await startPhone(started);
  // the home may be covered before anybody sees it
  await signIn('Not now', RETURNING, 'About Ethereum');
  const path = '/api/v1/push_notification/register_fcm_token';
  if (SYSTEM !== 'ios') await arrives(path, /token of this phone/);
  const registered = server.requests.filter(({ name }) => name === path);
  assert.deepEqual(
    registered.map(({ args }) => args.fcm_token),
    // the messaging service does not know the tokens of iPhones
    SYSTEM === 'ios' ? [] : ['token of this phone'],
  );
  if (SYSTEM === 'ios') assert.deepEqual(asked, [], 'there is nothing to allow where no push arrives');

  await press('Buy');
  await fill(/^For how much/, '500');
  // the messaging service carries texts only
  const other = { navigation: 'CREATE_PRICE_ALERT', params: '{"symbol":"sol"}' };
  tapPush(other);
  await sees('Solana');
  await press('Back');
  await press('Check your order');
  await press(/^Buy for ₹50/);
  await sees('Placing your order');
  tapPush(other);
  await sees('Solana');
  await sees('Your order is placed. You can see it in your orders');

  tapPush({ navigation: 'NOTIFICATION_CENTER' });
  await press('Unread: Aptos moves');
  await sees('About Aptos');
  await press('Back');
  await sees('Aptos moves');
  await isQuiet();
});
