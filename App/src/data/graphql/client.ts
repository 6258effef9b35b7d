import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client';
import { config as rxjs } from 'rxjs';
import { device } from '@/core/platform/device';
import { handleError } from '@/core/telemetry/errors';
import { onSession } from '@/data/session/events';
import { cacheRules } from './cacheRules';
import { declaredTypes } from './declaredTypes';
import { dropNull } from './dropNull';
import { errors } from './errors';
import { experiments } from './experiments';
import { headers } from './headers';
import { maintenanceGate } from './maintenanceGate';
import { monitoring } from './monitoring';
import { getGraphqlClientConfigs, retry } from './retry';
import { sockets } from './sockets';
import { addressOf, contextOf } from './tenant';

const exit = new ApolloLink((operation, forward) => {
  contextOf(operation).leaves?.();
  return forward(operation);
});

/** What a query or mutation passes on its way out, from the top down; its answer comes back from the bottom up. */
const requests = ApolloLink.from([
  dropNull,
  declaredTypes,
  experiments,
  maintenanceGate,
  headers,
  retry,
  errors,
  monitoring,
  exit,
  // experiments add parameters that a document does not name
  new HttpLink({ uri: addressOf, includeUnusedVariables: true }),
]);
const subscriptions = retry.concat(sockets());

// the client throws its own errors where nobody can catch them, which would end the app on phones
rxjs.onUnhandledError = handleError;

export const cache = new InMemoryCache({ typePolicies: cacheRules });

/** The app's way to the backend, for components and for all other code alike. */
export const client = new ApolloClient({
  cache,
  link: ApolloLink.split(({ operationType }) => operationType === 'subscription', subscriptions, requests),
  // it would join a request to an equal one under way, whose answer may be from before a change, or never come
  queryDeduplication: false,
  clientAwareness: { name: device.platform, version: device.appVersion },
  enhancedClientAwareness: { transport: false },
  devtools: { enabled: false },
});

// this also drops answers that are still awaited, so the screens that wait for them must be gone by then
onSession('ended', () => setTimeout(() => client.clearStore()));
void getGraphqlClientConfigs();
