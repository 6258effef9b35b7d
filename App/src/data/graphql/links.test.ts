import type { DocumentNode } from 'graphql';
import { beforeEach, expect, test, vi } from 'vitest';
import { LEARN_LAYOUTV2 } from '@/data/catalogue/engagement';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { LOADER_LAYOUT, TRADE_LAYOUT } from '@/data/catalogue/trading';
import { put } from '@/data/store/put';
import { sandbox } from '@/testing/sandbox';
import { client } from './client';

beforeEach(() => sandbox.reset());

// what is answered does not matter here: nobody is signed in
const how = { fetchPolicy: 'network-only', errorPolicy: 'ignore' } as const;
const ask = (name: string, params: object) =>
  client.query({ query: layoutOperation('query', name), variables: { params }, ...how });

test.each([
  ['fetchDynamicLayout', { pageMapper: 'earn' }, 'earn'],
  ['getMainHomeLayoutV5', {}, 'homeCrypto'],
  ['getMainHomeLayoutV5', { isFixedDepositEnabled: true }, 'home'],
  ['getHomeLayout', { asset: 'MF' }, 'MFHome'],
  ['getAssetLayoutV6', { assetType: 'USST' }, 'assetUSST'],
  ['getAssetLayoutV6', { assetType: 'constructor' }, undefined],
  ['getOrdersLayout', {}, undefined],
])('%s with %j takes part in the experiments on %s', async (name, params, page) => {
  const pages = ['earn', 'homeCrypto', 'home', 'MFHome', 'assetUSST'];
  put('user', { xpData: Object.fromEntries(pages.map((each) => [each, { exptag: each, asset: 'ours' }])) });
  await ask(name, params);
  const [sent] = await sandbox.arrived(name);
  const added = page ? { exptag: page, asset: 'ours' } : {};
  expect(sent?.args.params ?? {}).toEqual({ ...added, ...params });
});

test('numbers and texts are sent as declared, though a reloaded page has all as text and a layout may not care', async () => {
  const route = { pageName: 'TradePreview', symbol: 'btc', mode: 'BUY', offerReferenceId: '12' };
  const variables = {
    ...route,
    depositCoinAmount: '700.5',
    startDate: '1799107200',
    limitPrice: 'none',
    icon: 7,
  };
  // nobody is signed in
  const errorPolicy = 'ignore';
  await client.query({ query: TRADE_LAYOUT, variables: variables as object as typeof route, errorPolicy });
  const [sent] = await sandbox.arrived('getTradeLayout');
  expect(sent?.args).toMatchObject({
    ...variables,
    depositCoinAmount: 700.5,
    startDate: 1799107200,
    icon: '7',
  });
  expect(await sandbox.takeMisfits()).toEqual([expect.stringContaining('"none"')]);
});

test('the parameters of experiments are sent though the document names none, and nothing about our libraries', async () => {
  put('user', { xpData: { loaderTrade: { variant: 'B' } } });
  const fetched = vi.spyOn(globalThis, 'fetch');
  await client.query({ query: LOADER_LAYOUT, fetchPolicy: 'no-cache' });
  const bodies = fetched.mock.calls.map(([, options]) => String(options?.body));
  fetched.mockRestore();
  const body = JSON.parse(bodies.find((each) => each.includes('getTradeLoaderLayout')) ?? '');
  expect(body.variables).toEqual({ params: { variant: 'B' } });
  expect(body).not.toHaveProperty('extensions.clientLibrary');
});

/** What a caller gets when the backend sends this. */
async function read(query: DocumentNode, sent: object) {
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ data: sent }));
  const { data } = await client.query({ query, fetchPolicy: 'no-cache' });
  fetched.mockRestore();
  return data;
}

test('entries that belong to those of another list keep their places', async () => {
  const answer = { getCryptoBytesLayoutV2: { items: [null, { id: 2 }], byteLayout: { components: [] } } };
  expect(await read(LEARN_LAYOUTV2, answer)).toEqual(answer);
});

test('what is empty in a layout is gone before a page reads it, and null keeps its place where that counts', async () => {
  const node = { type: 'text', attributes: null, subComponents: 'none' };
  const tabs = { type: 'tabs', attributes: { labels: [null, { title: 'a' }], bodies: [null, [node]] } };
  const answer = {
    components: [null, node, tabs],
    names: ['a', 'b'],
    params: [null, { page: 'b' }],
    title: null,
  };
  const data = await read(LOADER_LAYOUT, { getTradeLoaderLayout: answer });
  const sound = {
    type: 'tabs',
    attributes: { labels: [{ title: 'a' }], bodies: [null, [{ type: 'text' }]] },
  };
  expect(data).toEqual({ getTradeLoaderLayout: { ...answer, components: [{ type: 'text' }, sound] } });
});

test('null inside a property counts as missing, and stays where it is a value', async () => {
  const clear = { name: 'updateComponentState', identifiers: { amount: null } };
  const row = (more: object) => ({
    type: 'row',
    attributes: { colour: null, look: { size: 5, ...more }, actions: { onClick: clear } },
  });
  const start = { type: 'reduxInitialState', attributes: { initialState: { amount: null } } };
  const card = (more: object) => ({
    type: 'card',
    attributes: { rows: [{ head: row(more), ...more }] },
    subComponents: [{ key: 'gainers', attributes: { filter: { title: 'Sort', ...more } } }],
  });
  const sent = { components: [start, card({ icon: null })], total: null };
  const data = await read(LOADER_LAYOUT, { getTradeLoaderLayout: sent });
  expect(data).toEqual({ getTradeLoaderLayout: { components: [start, card({})], total: null } });
});
