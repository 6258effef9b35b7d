import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { parse, print } from 'graphql';
import { expect, test } from 'vitest';
import { CREATE_PRICE_ALERT } from './home';
import { RESET_KYC } from './kyc';
import { layoutListQuery, layoutOperation } from './layoutOperation';
import { factsOf, query } from './operation';
import { DOWNLOAD_INVOICE } from './portfolio';
import { TRADE_LAYOUT } from './trading';

test('a link finds the facts of an operation, even when the client has changed the document', async () => {
  const seen: unknown[] = [];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ query, variables }) => {
      seen.push([print(query).replace(/\s+/g, ' '), variables, factsOf(query)]);
      return new Observable((observer) => {
        observer.next({ data: { downloadInvoice: null, createPriceAlert: null, resetKyc: null } });
        observer.complete();
      });
    }),
  });
  await client.query({ query: DOWNLOAD_INVOICE, variables: { downloadInvoiceId: 3 } });
  const alert = { user_uuid: 'u', symbol: 'btc', type: 'above', value: 1.5 };
  await client.mutate({ mutation: CREATE_PRICE_ALERT, variables: alert });
  await client.query({ query: RESET_KYC });

  expect(seen).toEqual([
    [
      'query downloadInvoice($downloadInvoiceId: Int!) { downloadInvoice(id: $downloadInvoiceId) }',
      { downloadInvoiceId: 3 },
      { tenant: 'CRYPTO', repeatable: true },
    ],
    [expect.stringContaining('{ success __typename }'), alert, { tenant: 'CRYPTO', repeatable: false }],
    ['query resetKyc { resetKyc }', {}, { tenant: undefined, repeatable: false }],
  ]);
});

// never run: the compiler is the test
const _refused = (client: ApolloClient) => [
  client.query({ query: TRADE_LAYOUT, variables: { pageName: 'TradePreview', symbol: 'btc', mode: 'BUY' } }),
  // @ts-expect-error two variables are missing
  client.query({ query: TRADE_LAYOUT, variables: { pageName: 'TradePreview' } }),
  // @ts-expect-error the number is a text
  client.query({ query: DOWNLOAD_INVOICE, variables: { downloadInvoiceId: '3' } }),
  // @ts-expect-error there is no type of this name
  query('getReport', { year: 'Integer!' }),
];

test('a layout names an operation, and nothing else', () => {
  expect(() => layoutOperation('query', 'a { b } query c')).toThrow();
  expect(() => layoutOperation('query', '')).toThrow();

  const holdings = layoutOperation('query', 'getHoldings');
  expect(layoutOperation('query', 'getHoldings')).toBe(holdings);
  expect(print(holdings)).toBe(
    print(parse('query getHoldings($params: JSON!) { getHoldings(params: $params) }')),
  );
  expect(print(layoutListQuery('Funds'))).toBe(
    print(
      parse(`query Funds($params: JSON!, $limit: Int, $offset: Int) {
        Funds(params: $params, limit: $limit, offset: $offset)
      }`),
    ),
  );
});

test.each([
  ['query', 'fetchHoldings', true],
  ['query', 'GetIEHoldings', true],
  ['query', 'placeOrder', false],
  ['mutation', 'getOffer', false],
  ['subscription', 'holdings', true],
] as const)('%s %s may be repeated: %s', (kind, name, repeatable) => {
  expect(factsOf(layoutOperation(kind, name)).repeatable).toBe(repeatable);
});
