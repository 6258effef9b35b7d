/*
 * Checks which address an operation is sent to, in an ordinary environment and in "uat". Each row
 * of the table builds a minimal operation from a query and a caller's context, and passes it to
 * `addressOf` twice, switching the mocked environment in between.
 */
import type { ApolloLink } from '@apollo/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { CLOSED_ORDER } from '@/data/catalogue/portfolio';
import { addressOf, type OperationContext } from './tenant';

let environment = '';
// Vitest lifts this mock above the imports, so `environment` may be read only inside the function,
// when it is called. Other settings answer with their own key, which shows in the address which
// one was chosen.
vi.mock('@/core/config/settings', () => ({
  calculatedENV: (key: string) => (key === 'ENV' ? environment : key),
}));
beforeEach(() => {
  environment = '';
});

const named = (name: string) => layoutOperation('query', name);
const addressFor = (query: ApolloLink.Operation['query'], context: OperationContext) => {
  const [definition] = query.definitions;
  const operationName = definition?.kind === 'OperationDefinition' ? definition.name?.value : undefined;
  return addressOf({ query, operationName, getContext: () => context } as ApolloLink.Operation);
};

const SHARED = 'SUPERAPP_BASE_URL/graphql';
const STOCKS = 'OV_INDIAN_STOCKS_CLIENT_API_URL/graphql';

// The last two columns are the addresses before and in "uat". The closed order, for example, goes
// to CRYPTO_BASE_URL at first and to the shared address in "uat", while Indian stocks keep theirs
// in both.
test.each([
  ['the catalogue knows the tenant', CLOSED_ORDER, {}, 'CRYPTO_BASE_URL/graphql', SHARED],
  ['the caller knows better', CLOSED_ORDER, { tenant: 'FIXED_DEPOSIT' }, 'FD_API_URL/graphql', SHARED],
  [
    'so does a header that wins',
    CLOSED_ORDER,
    { queryContext: { 'x-tenant': 'MUTUAL_FUNDS' } },
    'OV_MUTUAL_FUNDS_CLIENT_API_URL/graphql',
    SHARED,
  ],
  ['no tenant', named('getLayout'), {}, SHARED, SHARED],
  ['a tenant without an address', named('getLayout'), { tenant: 'USST' }, SHARED, SHARED],
  ['a tenant that every object has', named('getLayout'), { tenant: 'constructor' }, SHARED, SHARED],
  ['Indian stocks by name', named('GetIESTWTCombinedHome'), { tenant: 'CRYPTO' }, STOCKS, STOCKS],
  ['Indian stocks by name again', named('fetchIEPortfolioAPIv2'), {}, STOCKS, STOCKS],
])('%s', (_, query, context, address, inUat) => {
  expect(addressFor(query, context)).toBe(address);
  environment = 'uat';
  expect(addressFor(query, context)).toBe(inUat);
});
