/**
 * The asset classes, and how each is recognised in the words that routes, layouts and tabs use for it.
 * The first row that fits decides. Analytics knows fewer short forms than the queries do.
 */
export const assetClasses = [
  { tenant: 'USST', instance: 'US_Stocks', displayName: 'US Stocks', query: /us/i, event: /us/i },
  {
    tenant: 'MUTUAL_FUNDS',
    instance: 'mutual_fund',
    displayName: 'Mutual Funds',
    query: /mutual|^mf$/i,
    event: /mutual|^mf$/i,
  },
  {
    tenant: 'FIXED_DEPOSIT',
    instance: 'fixed_deposit',
    displayName: 'Fixed Deposit',
    query: /fixed|^fd$/i,
    event: /fixed/i,
  },
  {
    tenant: 'INDIAN_STOCKS',
    instance: 'indian_stock',
    displayName: 'Indian Stocks',
    query: /indian|ie/i,
    event: /indian/i,
  },
  { tenant: 'CRYPTO', instance: 'crypto', displayName: 'Crypto', query: /^/, event: /^/ },
] as const;

export type AssetClass = (typeof assetClasses)[number];
/** The part of the backend that a GraphQL operation goes to. */
export type Tenant = AssetClass['tenant'] | 'SUPER_APP' | 'lumeth';

const recognise = (by: 'query' | 'event', text: unknown) =>
  assetClasses.find((entry) => entry[by].test(typeof text === 'string' ? text : ''))!;

/** The tenant of the queries about an asset class, whatever word names it. */
export const getAssetClassQueryTenant = (text?: unknown) => recognise('query', text).tenant;

/** The analytics instance that gets the events of an asset class, whatever word names it. */
export const getAssetClassEventLogTenant = (text?: unknown) => recognise('event', text).instance;

/** The name of a tenant's asset class in analytics properties. */
export const getAmplitudeAssetClass = (tenant?: unknown) =>
  assetClasses.find((entry) => entry.tenant === tenant)?.displayName ?? 'Crypto';
