import type { ApolloLink } from '@apollo/client';
import type { SettingKey } from '@/core/config/build';
import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { factsOf } from '@/data/catalogue/operation';

/** What a caller may say about one operation. */
export interface OperationContext {
  /** The part of the backend that the operation goes to; without it, the one in the catalogue. */
  tenant?: string;
  headers?: Readonly<Record<string, string>>;
  /** Headers that win over all others. */
  queryContext?: Readonly<Record<string, string>>;
  /**
   * Sends the access token of the last unlock, for data that the app itself loads before the PIN is entered. Nothing
   * that a page asks for may use this: anybody who holds the locked phone can open pages.
   */
  isAheadOfPin?: boolean;
  /** Keeps null in the answer or message, for whoever lays it over another record and takes null out of the result. */
  asSent?: boolean;
  /** Called when the request leaves the device: from then on the backend may have carried it out. */
  leaves?: () => void;
}

export const contextOf = (operation: ApolloLink.Operation) => operation.getContext() as OperationContext;

export const tenantOf = (operation: ApolloLink.Operation): string =>
  contextOf(operation).tenant ?? factsOf(operation.query).tenant ?? '';

/** The tenant that the operation is sent to in the end: operations on Indian stocks are known by their names. */
export const addresseeOf = (operation: ApolloLink.Operation): string =>
  /getie|fetchie/i.test(operation.operationName ?? '')
    ? 'INDIAN_STOCKS'
    : (new Headers(contextOf(operation).queryContext).get('X-Tenant') ?? tenantOf(operation));

/** The setting with each tenant's address. In the "uat" environment the first three share the common address. */
const bases: Record<string, SettingKey> = {
  CRYPTO: 'CRYPTO_BASE_URL',
  FIXED_DEPOSIT: 'FD_API_URL',
  MUTUAL_FUNDS: 'OV_MUTUAL_FUNDS_CLIENT_API_URL',
  INDIAN_STOCKS: 'OV_INDIAN_STOCKS_CLIENT_API_URL',
};

/** Where queries and mutations go. */
export function addressOf(operation: ApolloLink.Operation): string {
  const tenant = addresseeOf(operation);
  const shared = calculatedENV('ENV') === 'uat' && tenant !== 'INDIAN_STOCKS';
  return `${calculatedENV((!shared && own(bases, tenant)) || 'SUPERAPP_BASE_URL')}/graphql`;
}
