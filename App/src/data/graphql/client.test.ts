import { beforeAll, expect, test, vi } from 'vitest';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { CREATE_MUTUAL_FUNDS_ORDER } from '@/data/catalogue/funds';
import { layoutListQuery } from '@/data/catalogue/layoutOperation';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { GET_USER_USECASE_DATA } from '@/data/catalogue/start';
import { CREATE_TRADE } from '@/data/catalogue/trading';
import { updateFcmToken } from '@/data/rest/requests';
import { sandbox, signInForTest } from '@/testing/sandbox';

let client: typeof import('./client').client;
beforeAll(async () => {
  // read when the client is made
  await sandbox.document('graphql_client/data', { exponentTime: 5 });
  ({ client } = await import('./client'));
});

const order = { depositCoin: 'inr', destinationCoin: 'btc', offerReferenceId: 'o1', depositCoinAmount: 100 };
const reading = () => client.query({ query: GET_USER_USECASE_DATA, fetchPolicy: 'no-cache' });
const writing = {
  createTrade: () => client.mutate({ mutation: CREATE_TRADE, variables: order }),
  createMutualFundsTradeOrder: () =>
    client.query({ query: CREATE_MUTUAL_FUNDS_ORDER, variables: { params: {} }, fetchPolicy: 'no-cache' }),
  '/api/v1/push_notification/register_fcm_token': () => updateFcmToken('f1'),
};

const troubles = [{ kind: 'drop' }, { kind: 'status', status: 503 }, { kind: 'delay', ms: 100 }];
const names = Object.keys(writing) as (keyof typeof writing)[];

test.each(names.flatMap((name) => troubles.map((trouble) => [name, trouble] as const)))(
  '%s is sent once, even by %j',
  async (name, trouble) => {
    await sandbox.reset();
    await sandbox.fault({ operation: name, path: name, ...trouble });
    await writing[name]().catch(() => {});
    expect(await sandbox.arrived(name)).toHaveLength(1);
  },
);

test('what only reads is sent again, twice at most, under the same id', async () => {
  await sandbox.reset();
  await sandbox.fault({ operation: 'getUserUsecaseData', kind: 'drop' });
  await expect(reading()).rejects.toThrow();
  const sent = await sandbox.arrived('getUserUsecaseData');
  expect(sent).toHaveLength(3);
  expect(new Set(sent.map(({ headers }) => headers['x-request-id'])).size).toBe(1);
});

test('what was given up is not sent again, though on phones that looks like any other failure', async () => {
  const request = new AbortController();
  const fetch = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    request.abort();
    throw new Error('fetch failed: The operation was aborted.');
  });
  const context = { fetchOptions: { signal: request.signal } };
  const query = { query: GET_USER_USECASE_DATA, fetchPolicy: 'no-cache', context } as const;
  await expect(client.query(query)).rejects.toThrow();
  expect(fetch).toHaveBeenCalledTimes(1);
  fetch.mockRestore();
});

test('a caller may add headers, and replace ours only on purpose', async () => {
  await sandbox.reset();
  await signInForTest();
  const headers = { 'x-client-id': 'mine', 'x-extra': 'mine' };
  const variables = { pageName: 'success' };
  const send = (context: object) =>
    client.query({ query: GET_LAYOUT, variables, context, fetchPolicy: 'no-cache' });
  await send({ tenant: 'MUTUAL_FUNDS', headers });
  await send({ tenant: 'CRYPTO', queryContext: headers });
  const sent = await sandbox.arrived('getLayout');
  expect(sent.map((each) => each.headers)).toMatchObject([
    { 'x-client-id': 'mobile-app', 'x-extra': 'mine', 'x-tenant': 'MUTUAL_FUNDS', mfrtagateway: 'false' },
    { 'x-client-id': 'mine', 'x-extra': 'mine', 'x-tenant': 'CRYPTO' },
  ]);
  expect(sent[1]?.headers).not.toHaveProperty('mfrtagateway');
});

test('an answer that the cache cannot take is reported, and does not end the app', async () => {
  const reported = vi.spyOn(crashReporter, 'recordError');
  const fetch = vi
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(Response.json({ data: { fetchClosedOrders: [{ type: 'text' }] } }))
    .mockResolvedValueOnce(Response.json({ data: { fetchClosedOrders: 7 } }));
  const list = client.watchQuery({ query: layoutListQuery('fetchClosedOrders'), variables: { params: {} } });
  const watch = list.subscribe({});
  await vi.waitFor(() => expect(list.getCurrentResult().loading).toBe(false));
  void list.fetchMore({ variables: { params: { isFetchMore: true } } });
  await vi.waitFor(() => expect(reported).toHaveBeenCalledWith(expect.any(TypeError)));
  watch.unsubscribe();
  fetch.mockRestore();
});
