import { beforeEach, expect, test } from 'vitest';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { store } from '@/data/store/store';
import { setXPData } from '@/data/store/user';
import { sandbox } from '@/testing/sandbox';
import { client } from './client';

beforeEach(() => sandbox.reset());

const ask = (name: string, params: object) =>
  client.query({ query: layoutOperation('query', name), variables: { params }, fetchPolicy: 'network-only' });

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
  store.dispatch(setXPData(Object.fromEntries(pages.map((each) => [each, { exptag: each, asset: 'ours' }]))));
  await ask(name, params);
  const [sent] = await sandbox.arrived(name);
  const added = page ? { exptag: page, asset: 'ours' } : {};
  expect(sent?.args.params ?? {}).toEqual({ ...added, ...params });
});
