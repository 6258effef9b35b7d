import { ApolloLink } from '@apollo/client';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { createClient } from 'graphql-ws';
import { sleep } from '@/core/async';
import type { SettingKey } from '@/core/config/build';
import { calculatedENV } from '@/core/config/settings';
import { onSession } from '@/data/session/events';
import { store } from '@/data/store/store';
import { tenantOf } from './tenant';

/** A socket that opens with its first subscription, closes after the last, and comes back whenever the network does. */
function socketTo(setting: SettingKey): ApolloLink {
  let latest = '';
  let unanswered: ReturnType<typeof setTimeout> | undefined;
  const socket = createClient({
    url: () => `${calculatedENV(setting)}/graphql`,
    connectionParams: () => {
      const { userId, userInfo } = store.getState().user;
      return {
        'X-User-Uuid': userId ?? '',
        'X-Func-Ref': latest,
        ...(userInfo.id !== null && { 'X-User-Id': userInfo.id }),
      };
    },
    // the socket stays open for a moment, so that the next screen can use it
    lazyCloseTimeout: 3000,
    retryAttempts: Number.POSITIVE_INFINITY,
    shouldRetry: () => true,
    retryWait: (tries) => sleep(Math.min(500 * 2 ** tries, 8000) + Math.random() * 1000),
    // a phone that changes its network may never hear that the socket is gone
    keepAlive: 10_000,
    on: {
      ping: (received) => {
        if (!received) unanswered = setTimeout(() => socket.terminate(), 5000);
      },
      pong: (received) => {
        if (received) clearTimeout(unanswered);
      },
      closed: () => clearTimeout(unanswered),
    },
  });
  // the next user needs a connection of their own
  onSession('ended', () => socket.terminate());

  const remember = new ApolloLink((operation, forward) => {
    latest = operation.operationName ?? '';
    return forward(operation);
  });
  return remember.concat(new GraphQLWsLink(socket));
}

/** Carries subscriptions. Their tenant may stand in their variables, too. */
export const sockets = () =>
  ApolloLink.split(
    (operation) => (tenantOf(operation) || operation.variables.tenant) === 'INDIAN_STOCKS',
    socketTo('OV_INDIAN_STOCKS_SOCKET'),
    socketTo('OV_CLIENT_SOCKET'),
  );
