import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';
import { device } from '@/core/platform/device';
import { ipAddress } from '@/core/platform/ipAddress';
import { factsOf } from '@/data/catalogue/operation';
import { knownDeviceId } from '@/data/session/deviceHeaders';
import { freshAccessToken } from '@/data/session/refresh';
import { requestId } from '@/data/session/requestId';
import { lastAccessToken } from '@/data/session/session';
import { store } from '@/data/store/store';
import { addresseeOf, contextOf, tenantOf } from './tenant';

type Fields = Readonly<Record<string, string>>;

/** The headers with their names in small letters, so that none is there twice in different spellings. */
const named = (headers: Fields = {}): Fields =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

async function headersOf(operation: ApolloLink.Operation): Promise<Fields> {
  const { headers, queryContext, isAheadOfPin } = contextOf(operation);
  const mayLoadAhead = isAheadOfPin && factsOf(operation.query).repeatable;
  const accessToken = (await freshAccessToken()) || (mayLoadAhead ? await lastAccessToken() : '');
  const [address, deviceId] = await Promise.all([ipAddress(), knownDeviceId()]);
  const { authReducer, user } = store.getState();
  return {
    ...named(headers),
    ...named({
      'X-Auth-Key': accessToken,
      'X-Refresh-Key': authReducer.authState.refresh_token,
      'X-App-Version': device.appVersion,
      'X-User-Uuid': user.userId ?? '',
      'X-Device-Id': deviceId,
      'X-User-Platform': device.platform,
      'X-Real-IP': address,
      'X-User-Ip': address,
      srcIp: address,
      'X-Client-Id': 'mobile-app',
      'x-ie-appid': authReducer.ieAppId,
      'x-ie-userid': authReducer.ieUserID,
      'X-Request-Id': requestId('graphql'),
    }),
    ...named(queryContext),
    ...named({ 'X-Tenant': addresseeOf(operation) }),
    ...(tenantOf(operation) === 'MUTUAL_FUNDS' && named({ mfRTAGateway: String(user.mfPaymentRTARoute) })),
  };
}

/**
 * Adds the headers that tell who is asking, and from which device. It renews the access token first when that is due;
 * if the renewal gets no answer, nothing is sent.
 */
export const headers = new ApolloLink((operation, forward) =>
  from(headersOf(operation)).pipe(
    switchMap((headers) => {
      operation.setContext({ headers });
      return forward(operation);
    }),
  ),
);
