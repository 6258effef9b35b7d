import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { startPhone } from './phone.mjs';

test('an option contract on a share leads to its order', async () => {
  const { signIn, open, sees, press, scrollTo, server, isQuiet } = await startPhone();
  await signIn('Not now', INVESTOR);
  open('ovd://?navigation=DYNAMIC&pageName=IE_ASSET&symbol=RELIANCE');
  await sees('Expiry');
  await press('Put');
  await scrollTo(/ 2750 PE$/);
  await press(/ 2750 PE/);
  await press('Buy');
  await sees(/^How many lots/);
  await isQuiet();
  const asked = server.requests.map(({ args }) => Object(args).params ?? {});
  assert.equal(asked.find(({ page }) => page === 'IE_FNO_TRADE')?.tradeType, 'Buy');
});
