import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import type { Fault } from '../sandbox/world/faults';
import { type Journey, keep, setOut } from './support';

const COIN = '/DYNAMIC?pageName=ENGINE';

async function openCoin(): Promise<Journey> {
  const journey = await setOut();
  // what is sent again follows soon, and is seen
  journey.server.world.documents.set('graphql_client/data', { exponentTime: 50 });
  await journey.signIn(COIN);
  await journey.page.getByText('Your coins').waitFor();
  return journey;
}

test('an order is sent once, whatever becomes of its answer', async () => {
  const { page, context, server, press, sees, until, arrived } = await openCoin();
  await press('Check your order');
  const buy = page.getByRole('button', { name: 'Buy for ₹1,000' });
  const order = { operation: 'createOrderV2', times: 1 };

  const troubles: Partial<Fault>[] = [
    { kind: 'drop' },
    { kind: 'status', status: 503 },
    // the whole network goes, and the answer with it
    { kind: 'drop', ms: 1000 },
  ];
  for (const [i, trouble] of troubles.entries()) {
    server.faults.add({ ...order, ...trouble } as Fault);
    await buy.click();
    await context.setOffline(trouble.ms !== undefined);
    await page.waitForTimeout(1200 + (trouble.ms ?? 0));
    await page.getByText('We could not confirm your order').first().waitFor();
    if (i === 0) await keep(page, 'order-unconfirmed');
    await context.setOffline(false);
    assert.equal(arrived('createOrderV2').length, i + 1);
  }

  // a slow answer, an impatient user, and a socket that is lost meanwhile
  server.faults.add({ ...order, kind: 'delay', ms: 1500 });
  const feeds = arrived('fetchAllCoinPrices').length;
  await buy.click();
  await buy.click({ force: true });
  server.world.disconnect();
  await sees(/BTC bought for ₹1,000\.00$/);
  await until(() => arrived('fetchAllCoinPrices').length > feeds);
  assert.equal(arrived('createOrderV2').length, troubles.length + 1);
});

test('neither a lost network nor a damaged device store keeps the user from going on', async () => {
  const { page, context, signIn, seesPriceMove } = await openCoin();
  const amount = page.getByPlaceholder('Amount');
  const offline = page.getByText('Check your connection');
  await amount.fill('4,321');
  await context.setOffline(true);
  await page.getByText('Internet Not Found').waitFor();
  await offline.waitFor();
  await keep(page, 'offline');
  await context.setOffline(false);
  await offline.waitFor({ state: 'detached' });
  assert.equal(await amount.inputValue(), '4,321');
  await seesPriceMove();

  const damage = (names: string) =>
    page.evaluate((start) => {
      for (const key of Object.keys(sessionStorage))
        if (key.startsWith(start)) sessionStorage.setItem(key, '{"torn');
    }, names);
  await damage('kv.');
  await page.reload();
  await page.getByText('Enter Your PIN').waitFor();
  await page.keyboard.type(RETURNING.pin);
  await page.getByText('Your coins').waitFor();
  // the tokens, too
  await damage('');
  await signIn(COIN);
  await page.getByText('Your coins').waitFor();
});
