import { beforeEach, expect, test, vi } from 'vitest';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { LOADER_LAYOUT, TRADE_LAYOUT } from '@/data/catalogue/trading';
import { put } from '@/data/store/put';
import { sandbox } from '@/testing/sandbox';
import { client } from './client';

beforeEach(() => sandbox.reset());

// what is answered does not matter here: nobody is signed in
const context = { tenant: 'CRYPTO' };
const how = { context, fetchPolicy: 'network-only', errorPolicy: 'ignore' } as const;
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

test('the developer reads once which field of an order does not reach the backend', async () => {
  const reported = vi.spyOn(crashReporter, 'recordError');
  const order = {
    pageName: 'TradePreview',
    symbol: 'btc',
    mode: 'BUY',
    pageQuery: 'known',
    goodTill: 'noon',
  };
  for (const symbol of ['btc', 'eth'])
    await client.query({ query: TRADE_LAYOUT, variables: { ...order, symbol }, errorPolicy: 'ignore' });
  const faults = reported.mock.calls.map(([{ message }]) => message).filter((each) => /declare/.test(each));
  reported.mockRestore();
  expect(faults).toEqual([expect.stringMatching(/getTradeLayout .* goodTill/)]);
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

test('an answer with null is kept, read without it, and not asked for again', async () => {
  const sent = { pageLayout: { components: [{ type: 'text', attributes: null }] }, logServiceEvent: null };
  const fetched = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ data: { getLayout: sent } }));
  const read = () => client.query({ query: GET_LAYOUT, variables: { pageName: 'Empty' } });
  await read();
  const { data } = await read();
  expect(data?.getLayout?.pageLayout).toEqual({ components: [{ type: 'text' }] });
  expect(fetched).toHaveBeenCalledOnce();
  fetched.mockRestore();
});
