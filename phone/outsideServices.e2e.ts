import { test } from 'node:test';
import { NOT_READY } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('services outside learn of the install, the user and an error, and Google tells the address', async () => {
  const { server, signIn, sees, press, open, lookAway, arrives, isQuiet } = await startPhone();
  await signIn('Not now', NOT_READY);
  open('ovd://?navigation=KCP');
  await press('Open');
  await press('Start KYC');
  await press('Use my Google account');
  await sees('Use another address');
  await arrives('updateAdjustAttributionData', /"attribution_data":{"network":"Search","adid":"install 1"}/);
  await isQuiet();

  lookAway();
  const { uuid } = server.world.accounts.ofPhone(NOT_READY.phone)!;
  await arrives('/told/events', new RegExp(`"user_id":"${uuid}"`));

  server.faults.add({ operation: 'getMarketLayout', kind: 'fail' });
  open('ovd://?navigation=MARKET');
  await arrives(
    '/told/crashes',
    /"getMarketLayout fails, as switched on",.*"method":"handleError","lineNumber":\d/,
  );
});
