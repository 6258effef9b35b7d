/*
 * Disturbs the network and the device store, and checks that money moves once and the user can go
 * on. Orders are judged from two sides: how many requests reached the server, and how much money
 * has left the wallet. The numbers run on through the whole first test, so adding or moving an
 * order changes the expected values after it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import type { Fault } from '../sandbox/world/faults';
import { balanceOf } from '../sandbox/world/wallet';
import { type Journey, keep, setOut } from './support';

const COIN = '/DYNAMIC?pageName=ENGINE';

async function openCoin(): Promise<Journey> {
  const journey = await setOut();
  // repeated requests come soon, so that the test would notice them
  journey.server.world.documents.set('graphql_client/data', { exponentTime: 50 });
  await journey.signIn(COIN);
  await journey.page.getByText('Your coins').waitFor();
  return journey;
}

test('an order is sent once, whatever becomes of its answer, and whatever the user does meanwhile', async () => {
  const { page, context, server, press, sees, isGone, dismiss, until, arrived } = await openCoin();
  const buy = 'Buy for ₹1,000.00';
  const order = { operation: 'createOrderV2', times: 1 };
  const account = server.world.accounts.ofPhone(RETURNING.phone)!;
  // Orders carried out so far, read from the money: a balance of 98,000 means two orders of 1,000
  // each.
  const placed = () => (100_000 - balanceOf(account, 'inr')) / 1000;

  // The number is the total after that round, not the share of the round: the 503 carries nothing
  // out, so it stays at 1.
  const troubles: [Partial<Fault>, carriedOut: number][] = [
    [{ kind: 'drop' }, 1],
    [{ kind: 'status', status: 503 }, 1],
    // the whole network goes, and the answer with it
    [{ kind: 'drop', ms: 1000 }, 2],
  ];
  for (const [i, [trouble, carriedOut]] of troubles.entries()) {
    await press('Check your order');
    await sees('You pay');
    server.faults.add({ ...order, ...trouble } as Fault);
    await press(buy);
    // Comes after the press, so that the request is already on its way; it takes effect in the
    // round that has a duration.
    await context.setOffline(trouble.ms !== undefined);
    // Leaves time for a repeated request, which the count below would reveal.
    await page.waitForTimeout(1200 + (trouble.ms ?? 0));
    await page.getByText('We could not confirm your order').first().waitFor();
    await context.setOffline(false);
    if (i === 0) await keep(page, 'order-unconfirmed');
    // the next press tells of it first
    await press(buy);
    await sees('Your last order was sent');
    // The second press has sent nothing: after round i there are i + 1 requests, one for each
    // round.
    assert.deepEqual([arrived('createOrderV2').length, placed()], [i + 1, carriedOut]);
    await press('Go on anyway');
    await sees('You pay');
    await page.goBack();
    await sees('Your coins');
  }
  await isGone(/^We could not confirm your order/);

  // a slow answer, an impatient user, and a socket that is lost meanwhile
  await press('Check your order');
  // Keeps the answer back until the returned function is called, which leaves room for what the
  // user does meanwhile.
  let answer = server.faults.hold(order.operation);
  const feeds = arrived('fetchAllCoinPrices').length;
  await press(buy);
  // The forced click skips the checks that would wait for the button to be ready, so the second
  // press really happens while the first is pending.
  await page.getByRole('button', { name: buy }).click({ force: true });
  server.world.disconnect();
  answer();
  await sees('You bought Bitcoin');
  // A further request for prices shows that the app has subscribed again after the lost socket.
  await until(() => arrived('fetchAllCoinPrices').length > feeds);
  await dismiss(/How likely are you/);
  await press('Close');
  assert.equal(placed(), 3);

  // a user who goes back is told how the order ended
  await press('Check your order');
  answer = server.faults.hold(order.operation);
  await press(buy);
  await page.goBack();
  answer();
  await sees(/^Your order for .* is placed$/);
  assert.equal(placed(), 4);

  // a user who loads the app again finds their order, and no second one is placed
  await press('Check your order');
  answer = server.faults.hold(order.operation);
  await press(buy);
  // Three troubled orders and three held ones make six. Reloading earlier could cancel the request
  // before it reaches the server.
  await until(() => arrived('createOrderV2').length === 6);
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees('Your last order was sent');
  await keep(page, 'order-sent');
  answer();
  // Five of the six requests were carried out; the one answered with 503 was not.
  await until(() => placed() === 5);
  await press('Go to Orders');
  await sees('Completed');
});

test('neither a lost network nor a damaged device store keeps the user from going on', async () => {
  const { page, context, sees, signIn, seesPriceMove, glimpses } = await openCoin();
  const amount = page.getByPlaceholder('Amount');
  const offline = page.getByText(/^Check your connection/);
  await amount.fill('4,321');
  await glimpses('Internet Not Found', () => context.setOffline(true));
  await offline.waitFor();
  await keep(page, 'offline');
  await context.setOffline(false);
  await offline.waitFor({ state: 'detached' });
  assert.equal(await amount.inputValue(), '4,321');
  await seesPriceMove();

  const damage = (names: string) =>
    page.evaluate((start) => {
      // Cuts the stored values short, so that they no longer parse as JSON. The names stay, and
      // choose by their beginning what is damaged.
      for (const key of Object.keys(sessionStorage))
        if (key.startsWith(start)) sessionStorage.setItem(key, '{"torn');
    }, names);
  await damage('kv.');
  // The store of the tab outlives a reload, so the app starts with the damaged values.
  await page.reload();
  await page.getByText('Enter Your PIN').waitFor();
  await page.keyboard.type(RETURNING.pin);
  // nobody knows any more whose page it was
  await sees('Hello, Asha');
  // the tokens, too
  await damage('');
  await signIn(COIN);
  await sees('Your coins');
});

test('the message about a lost network leaves free what stays at the foot of a page', async () => {
  const { page, context, signIn, sees } = await setOut({ width: 360, height: 640 });
  await signIn('/PORTFOLIO');
  const foot = page.getByText('Wallet Balance').locator('visible=true');
  await foot.waitFor();
  await context.setOffline(true);
  await sees('Internet Not Found');
  const [above, below] = [await page.getByText('Internet Not Found').boundingBox(), await foot.boundingBox()];
  // Positions grow downwards: the lower edge of the message has to lie above the upper edge of the
  // balance. Both were waited for, as a missing element has no box.
  assert.ok(above!.y + above!.height < below!.y);
  await keep(page, 'connection-lost');
});
