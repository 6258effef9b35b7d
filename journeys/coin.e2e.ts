import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

test('after a quick change of coins nothing of the first is left, and Buy opens the form of the second', async () => {
  const { page, server, isQuiet, sees, press, until, arrived, signIn } = await setOut();
  const tile = (symbol: string) => page.getByText(symbol, { exact: true }).locator('visible=true').first();
  await signIn();
  await sees('Popular coins');

  // the answers for the first page come after the user has left it
  const late = ['getAssetLayoutV6', 'getGraphData', 'fetchDynamicLayout', 'fetchDynamicLayout'];
  const answers = late.map((name) => server.faults.hold(name));
  await tile('BTC').click();
  await sees('Bitcoin Price');
  await until(() => new Set(late.flatMap(arrived)).size === late.length);
  await press('Back');
  await tile('ETH').click();
  await sees('Ethereum Price');
  await sees('Your Ethereum Portfolio');
  for (const answer of answers) answer();
  await page.waitForTimeout(500);
  assert.equal(
    await page
      .getByText(/Bitcoin|BTC/)
      .locator('visible=true')
      .count(),
    0,
  );
  await keep(page, 'coin');

  // a price that is wider than the screen is drawn smaller
  const price = page
    .getByText(/^₹\d,\d\d,\d{3}\.\d\d$/)
    .locator('visible=true')
    .first();
  const size = page.viewportSize()!;
  await page.setViewportSize({ width: 200, height: 640 });
  await until(async () => {
    const { x, width } = (await price.boundingBox())!;
    return x >= 0 && x + width <= 200;
  });
  await page.setViewportSize(size);

  // the forms of both coins were loaded ahead, so Buy needs no request
  await until(() => arrived('fetchDynamicLayout').length === 4);
  await press('Buy');
  await until(() => /DYNAMIC\?.*symbol=eth/.test(page.url()));
  await sees(/ETH|Ethereum/);
  assert.equal(arrived('fetchDynamicLayout').length, 4);
  isQuiet();
});

test('a user who has proved their identity may buy, and first learns of the risk and tells where they live', async () => {
  const { page, server, isQuiet, sees, press, until, arrived, signIn } = await setOut();
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  Object.assign(identityOf(asha), { basic: 'NOT_STARTED', state: '' });
  await signIn('/ASSET?symbol=gamble');
  await sees('Verify your identity to trade');
  await keep(page, 'coin-not-ready');
  identityOf(asha).basic = 'PASS';

  await press('Buy');
  await sees('Gamblecoin is very risky');
  await keep(page, 'coin-risky');
  await press('Next');
  await sees('What can you do?');
  await page.waitForTimeout(1000);
  await press('I Understand');
  await sees('Select your State');
  await page.getByText('Karnataka').click();
  await keep(page, 'coin-state');
  await press('Submit');
  await until(() => /DYNAMIC\?.*symbol=gamble/.test(page.url()));
  await until(() => arrived('/api/v1/kyc/set_and_track_users_state').length === 1);

  const open = async (symbol: string) => {
    await page.goto(new URL(`/ASSET?symbol=${symbol}`, page.url()).href);
    await sees('Enter Your PIN');
    await page.keyboard.type(RETURNING.pin);
  };
  await open('halt');
  await sees('Haltcoin cannot be traded at the moment');
  await sees('About Haltcoin');
  await keep(page, 'coin-suspended');
  await open('soon');
  await sees('Sooncoin is coming soon');
  await keep(page, 'coin-without-price');
  isQuiet();
});
