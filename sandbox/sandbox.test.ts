import assert from 'node:assert/strict';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, beforeEach, test } from 'node:test';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { text } from '@/core/nodes';
import { pages, rest } from './areas';
import { start } from './server/main';
import { file } from './server/web';
import { OTP, RETURNING } from './world/accounts';
import { type CoinPrice, coinBySymbol, coins, opened, priceOf } from './world/market';
import { quote } from './world/orders';

let sandbox: Awaited<ReturnType<typeof start>>;
let origin: string;
before(async () => {
  sandbox = await start(0);
  origin = `http://127.0.0.1:${sandbox.port}`;
});
after(() => sandbox.close());
beforeEach(() => sandbox.world.reset());

type Headers = Record<string, string>;
// biome-ignore lint/suspicious/noExplicitAny: answers are read as they come
type Body = any;

async function send(method: string, path: string, body?: object, headers: Headers = {}) {
  const answer = await fetch(origin + path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, body: (await answer.json()) as Body };
}
const graphql = (query: string, headers?: Headers) => send('POST', '/graphql', { query }, headers);

async function signIn(phone = RETURNING.phone) {
  const { body } = await send('POST', '/auth/api/v1/verify/auth', {
    phone_number: `+91${phone}`,
    proof: OTP,
  });
  return { hasPin: body.data.pin_exists, headers: { 'X-Refresh-Token': body.data.refresh_token } };
}
const verifyPin = (pin: string, headers: Headers) =>
  send('POST', '/auth/api/v1/verify/pin', { pin }, headers);

/** An order of the returning user for bitcoin, at a price that was offered to them. */
function orderFor(amount: number, field = 'createTrade', price?: number) {
  const account = sandbox.world.accounts.find(({ phone }) => phone === RETURNING.phone)!;
  const coin = coinBySymbol.get('btc')!;
  const { id } = quote(account, { coin, isSale: false, type: price ? 'LIMIT' : 'INSTANT', amount, price });
  return `mutation { ${field}(offerReferenceId: "${id}") }`;
}

test('a returning user unlocks with the PIN and sees the wallet', async () => {
  const { hasPin, headers } = await signIn();
  assert.equal(hasPin, true);
  const { body } = await verifyPin(RETURNING.pin, headers);
  const home = await graphql('{ getHomeInitialLoadData }', { 'X-Auth-Key': body.data.access_token });
  assert.equal(
    home.body.data.getHomeInitialLoadData.portfolioData.portfolio_summary.inr_free_balance,
    100_000,
  );
});

test('of a purchase, only its fee and the spread count in the gain of the day', async () => {
  const { headers } = await signIn();
  const { body } = await verifyPin(RETURNING.pin, headers);
  const caller = { 'X-Auth-Key': body.data.access_token };
  const today = async () => {
    const home = await graphql('{ getMainHomeLayoutV5(pageName: "Home") { pageLayout } }', caller);
    return Number(/"dayChange":"([^"]+)"/.exec(JSON.stringify(home.body))?.[1]?.replace(/[₹,]/g, ''));
  };
  const before = await today();
  assert.equal((await graphql(orderFor(90_000), caller)).body.data.createTrade.success, true);
  const change = (await today()) - before;
  assert.ok(change < -200 && change > -500, `${change}`);
});

test('a payment reaches the wallet once, even if its progress is requested again', async () => {
  const { headers } = await signIn();
  const { body } = await verifyPin(RETURNING.pin, headers);
  const caller = { 'X-Auth-Key': body.data.access_token };
  await graphql('mutation { payIn(params: { amount: { value: "1,500" } }) }', caller);
  for (let i = 0; i < 6; i++) await graphql('{ getPaymentProgress }', caller);
  const { fetchPortfolioAPIv2 } = (await graphql('{ fetchPortfolioAPIv2 }', caller)).body.data;
  assert.equal(fetchPortfolioAPIv2.portfolio_summary.inr_free_balance, 101_500);
});

test('a receipt shows a success only for an order that exists', async () => {
  const { headers } = await signIn();
  const { body } = await verifyPin(RETURNING.pin, headers);
  const caller = { 'X-Auth-Key': body.data.access_token };
  const { order_id } = (await graphql(orderFor(100), caller)).body.data.createTrade.data;
  const receipt = async (id: string) => {
    const page = await graphql(`{ fetchDynamicLayout(page: "RECEIPT", params: { order: "${id}" }) }`, caller);
    return JSON.stringify(page.body.data.fetchDynamicLayout.components);
  };
  assert.match(await receipt(order_id), /rnLottie.*0\.0000\d+ BTC bought for ₹100\.00/);
  assert.doesNotMatch(await receipt('gone'), /rnLottie/);
});

test('the result of an order leads to the tab that lists it', async () => {
  const { headers } = await signIn();
  const { body } = await verifyPin(RETURNING.pin, headers);
  const caller = { 'X-Auth-Key': body.data.access_token };
  const leadsTo = async (field: string, price?: number) => {
    const id = (await graphql(orderFor(500, field, price), caller)).body.data[field].data.order_id;
    const result = `getTradeLayout(pageName: "TradeFeedback", apiData: { order_id: "${id}" })`;
    const page = await graphql(`{ ${result} { components } }`, caller);
    return /"activeTab":"(\w+)"/.exec(JSON.stringify(page.body))?.[1];
  };
  assert.equal(await leadsTo('createTrade'), 'history');
  assert.equal(await leadsTo('createLimitOrder', 5_000_000), undefined);
});

test('a new number signs up and chooses a PIN', async () => {
  const { hasPin, headers } = await signIn('9000000001');
  assert.equal(hasPin, false);
  assert.equal((await verifyPin('1234', headers)).status, 400);
  await send('POST', '/auth/api/v1/register/pin', { pin: '4321' }, headers);
  assert.equal((await verifyPin('4321', headers)).body.status, 'success');
});

test('the third wrong PIN locks, and signing in again unlocks', async () => {
  const { headers } = await signIn();
  const left = [];
  for (const _ of [1, 2, 3])
    left.push((await verifyPin('0000', headers)).body.data.errors[0].pin_retries_remaining);
  assert.deepEqual(left, [2, 1, 0]);
  assert.equal((await verifyPin(RETURNING.pin, headers)).body.err, 'CODE_MAX_RETRY_EXCEEDED');
  await signIn();
  assert.equal((await verifyPin(RETURNING.pin, headers)).body.status, 'success');
});

test('an access token expires and is renewed; a forged one is worth nothing', async () => {
  const { headers } = await signIn();
  sandbox.world.accessSeconds = 0;
  const expired = (await verifyPin(RETURNING.pin, headers)).body.data.access_token;
  sandbox.world.accessSeconds = 60;
  // tokens outlive a restart
  sandbox.world.reset();
  const renewed = (await send('GET', '/auth/api/v1/new_access_token', undefined, headers)).body.data
    .new_access_token;
  const [head, payload] = renewed.split('.');
  const statusWith = async (token: string) =>
    (await graphql('{ fetchPortfolioAPIv2 }', { 'X-Auth-Key': token })).body.errors?.[0].extensions.response
      .status;
  assert.equal(await statusWith(expired), 401);
  assert.equal(await statusWith(`${head}.${payload}.forged`), 401);
  assert.equal(await statusWith(headers['X-Refresh-Token']), 401);
  assert.equal(await statusWith(renewed), undefined);
});

test('a fault hits as many calls as it says', async () => {
  const fault = { operation: 'getXPServices', kind: 'status', status: 429, times: 1 };
  await send('POST', '/sandbox/faults', fault);
  const statuses = [await graphql('{ getXPServices }'), await graphql('{ getXPServices }')].map(
    (each) => each.status,
  );
  assert.deepEqual(statuses, [429, 200]);
});

test('a dropped answer is lost after the backend has acted, once', async () => {
  const { headers } = await signIn('9000000002');
  const path = '/auth/api/v1/register/pin';
  sandbox.faults.add({ path, kind: 'drop' });
  await assert.rejects(send('POST', path, { pin: '4321' }, headers));
  assert.equal((await verifyPin('4321', headers)).body.status, 'success');
  assert.equal(sandbox.requests.filter(({ name }) => name === path).length, 1);
});

test('a request with a word in place of a missing value is a misfit, a text that has the word is none', async () => {
  sandbox.world.misfits.length = 0;
  await graphql('{ getXPServices(symbol: "undefined") }');
  await send('GET', '/pincode/undefined');
  await graphql('{ getXPServices(reason: "undefined is no function") }');
  assert.deepEqual(sandbox.world.misfits.splice(0), [
    'getXPServices: {"symbol":"undefined"}',
    '/pincode/undefined: {}',
  ]);
});

test('what an operation declares counts for its variables, and a refused subscription ends alone', async () => {
  const declared = '($symbol: String!, $limit: Int)';
  const asked = (variables: object) =>
    send('POST', '/graphql', { query: `query ${declared} { getXPServices }`, variables });
  const { body } = await asked({ limit: '3' });
  assert.match(body.errors[0].message, /"\$symbol" of required type.*Int cannot represent.*"3"/);
  assert.equal(body.errors[0].extensions.response.status, 400);
  assert.equal((await asked({ symbol: 'btc', limit: 3, unknown: 1 })).body.errors, undefined);

  const client = createClient({ url: `${origin.replace('http', 'ws')}/graphql`, webSocketImpl: WebSocket });
  const prices = client.iterate({ query: 'subscription { fetchAllCoinPrices }' });
  assert.ok((await prices.next()).value.data);
  const refused = client.iterate({ query: `subscription ${declared} { fetchAllCoinPrices }`, variables: {} });
  assert.ok((await refused.next()).value.errors);
  assert.ok((await prices.next()).value.data);
  await client.dispose();
});

test('an unknown operation says so, and a page without a layout shows its name', async () => {
  const { body } = await graphql('mutation { createOrderV9 }');
  assert.match(body.errors[0].message, /mutation createOrderV9/);
  const page = await graphql('{ fetchDynamicLayout(page: "NOWHERE") }');
  assert.match(JSON.stringify(page.body.data.fetchDynamicLayout.components), /NOWHERE/);
  const shared = await graphql('{ getLayout(pageName: "Nothing") { pageLayout logServiceEvent } }');
  assert.match(JSON.stringify(shared.body.data.getLayout.pageLayout.components), /Nothing/);
  assert.equal(shared.body.data.getLayout.logServiceEvent, null);
});

test('a path with a star answers for all that begin like it, unless they have an answer of their own', async () => {
  const told = (name: string) => (args: object) => ({ name, ...args });
  const added = {
    'GET /pins/*': told('all'),
    'GET /pins/best': told('best'),
    'GET /pins/old/*': told('old'),
  };
  Object.assign(rest, added);
  const answers = ['/pins/7?id=8&a=1', '/pins/best', '/pins/old/9', '/pins/new/3'].map((path) =>
    send('GET', path),
  );
  assert.deepEqual(
    (await Promise.all(answers)).map(({ body }) => body),
    [{ name: 'all', id: '7', a: '1' }, { name: 'best' }, { name: 'old', id: '9' }, { name: 'all', id: '3' }],
  );
  assert.equal((await send('GET', '/pins')).status, 404);
  for (const path of Object.keys(added)) delete rest[path];
});

test('a page can be listed under the name of its own query', async () => {
  pages.getFolio = [text('Folio')];
  const { body } = await graphql('{ getFolio { components } }');
  assert.match(JSON.stringify(body.data.getFolio.components), /Folio/);
  delete pages.getFolio;
});

test('the price feed sends every coin first, then only those that moved', async () => {
  const client = createClient({ url: `${origin.replace('http', 'ws')}/graphql`, webSocketImpl: WebSocket });
  const messages: Record<string, CoinPrice>[] = [];
  for await (const { data } of client.iterate<{ fetchAllCoinPrices: Record<string, CoinPrice> }>({
    query: 'subscription { fetchAllCoinPrices }',
  })) {
    messages.push(data!.fetchAllCoinPrices);
    if (messages.length === 2) break;
  }
  await client.dispose();
  const [all = {}, moved = {}] = messages;
  assert.equal(Object.keys(all).length, coins.length);
  assert.match(all.btc!.buy_rate, /^\d\d,\d\d,\d\d\d\.\d\d$/);
  assert.ok(Object.keys(moved).length < coins.length);
  for (const [symbol, price] of Object.entries(moved)) assert.notDeepEqual(price, all[symbol]);
});

test('only files of the web app are served', async (t) => {
  const outside = await mkdtemp(join(tmpdir(), 'web-'));
  t.after(() => rm(outside, { recursive: true }));
  const root = join(outside, 'app');
  await writeFile(join(outside, 'secret.json'), '{}');
  await writeFile(join(outside, 'app.json'), '{}');
  assert.ok(await file(outside, '/secret.json'));
  for (const path of ['/../secret.json', '/x/../../secret.json', '/../app.json', '//../secret.json'])
    assert.equal(await file(root, path), undefined, path);
});

test('the files of the web app are compressed, and only those that may have changed are requested again', async (t) => {
  const root = await mkdtemp(join(tmpdir(), 'web-'));
  const script = `/index-${'0a'.repeat(16)}.js`;
  await writeFile(join(root, script), 'price;'.repeat(1000));
  await writeFile(join(root, 'index.html'), '<p>old</p>');
  const server = await start(0, root);
  t.after(() => Promise.all([server.close(), rm(root, { recursive: true })]));
  const get = (path: string, headers: Headers = {}) =>
    fetch(`http://127.0.0.1:${server.port}${path}`, { headers: { accept: 'text/html', ...headers } });

  for (const encoding of ['br', 'gzip']) {
    const { headers } = await get(script, { 'accept-encoding': encoding });
    assert.equal(headers.get('content-encoding'), encoding);
    assert.ok(Number(headers.get('content-length')) < 100);
    assert.match(headers.get('cache-control')!, /immutable/);
  }
  assert.equal((await get(script, { 'accept-encoding': 'identity' })).headers.get('content-length'), '6000');

  const known = { 'if-none-match': (await get('/')).headers.get('etag')! };
  assert.equal((await get('/ASSET', known)).status, 304);
  await writeFile(join(root, 'index.html'), '<p>new</p>');
  assert.equal(await (await get('/', known)).text(), '<p>new</p>');
});

test('all figures of a coin agree: live price, day and longer ranges, candles and lines', async (t) => {
  // else the price moves while the answers are made
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const graph = async (range: string, type = 'line', symbol = 'btc') =>
    (await graphql(`{ getGraphData(symbol: "${symbol}", type: "${type}", range: "${range}") }`)).body;
  const [day, week, candles] = await Promise.all([
    graph('1day'),
    graph('1week'),
    graph('1day', 'candle'),
  ]).then((answers) => answers.map(({ data }) => data.getGraphData));
  const { buy_rate, change_day } = priceOf(coins[0]!);
  const live = Number(buy_rate.replaceAll(',', ''));
  assert.ok(Math.abs(Number.parseFloat(day.prices.at(-1)) / live - 1) < 1e-4);
  assert.ok(Math.abs(day.change_percentage - change_day) < 0.02);
  assert.ok(
    day.min_price <= live * 1.0001 && week.min_price <= day.min_price && day.max_price <= week.max_price,
  );
  assert.deepEqual(
    [Math.max(...candles.shadowH), Math.min(...candles.shadowL)],
    [day.max_price, day.min_price],
  );

  // the coin has just been listed: at midnight it would have a second price
  t.mock.timers.setTime(opened);
  assert.equal((await graph('1year', 'line', 'fresh')).data.getGraphData, null);
  const tries = [await graph('1month', 'line', 'gamble'), await graph('1month', 'line', 'gamble')];
  assert.deepEqual(
    tries.map(({ errors }) => errors !== undefined),
    [true, false],
  );
});
