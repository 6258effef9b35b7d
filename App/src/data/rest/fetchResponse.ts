import { awaited } from '@/core/async';
import { advertisingId } from '@/core/platform/advertising';
import { logApiStats } from '@/core/telemetry/monitoring';
import { withoutNull } from '@/core/withoutNull';
import { deviceHeaders } from '@/data/session/deviceHeaders';
import { tellSession } from '@/data/session/events';
import { isOffline } from '@/data/session/offline';
import { accessRefused, openSession, sessionRefused } from '@/data/session/session';
import { store } from '@/data/store/store';
import { type ApiCallData, failure, type RestEnvelope, refusal } from './envelope';
import { type Trust, withTokens } from './tokenHeaders';

/**
 * Sends a REST call once, with the present tokens. It never throws: `isSuccess` tells from the answer whether the call
 * has done its work. After 30 s the wait ends, but the request goes on.
 */
export async function fetchResponse(call: ApiCallData, trust?: Trust): Promise<RestEnvelope> {
  const work = carryOut(call, trust);
  try {
    return await awaited(work);
  } catch {
    const words = 'Request Timed out. Please try switching your Internet Connection';
    return { ...failure(words), isUnconfirmed: true, late: work };
  }
}

async function carryOut(call: ApiCallData, trust?: Trust): Promise<RestEnvelope> {
  let hasLeft = false;
  const leaves = () => {
    hasLeft = true;
  };
  try {
    return await send(call, trust, leaves);
  } catch {
    return { ...failure(), isUnsent: !hasLeft, isUnconfirmed: hasLeft };
  }
}

async function send(call: ApiCallData, trust: Trust | undefined, leaves: () => void): Promise<RestEnvelope> {
  const began = Date.now();
  const method = (call.method ?? 'GET').toUpperCase();
  const isStillOpen = openSession();
  const [tokens, device, isStuck] = await Promise.all([
    withTokens(call, trust),
    deviceHeaders(),
    // a call that only reads may try
    method !== 'GET' && isOffline(),
  ]);
  if (isStuck) throw new Error('the device is offline');
  if (method !== 'GET' && !call.isSignOut && !isStillOpen()) throw new Error('the session is over');
  const headers: Record<string, string> = {
    ...device,
    ...tokens,
    'X-Device-Advertising-Id': advertisingId(),
  };
  leaves();
  const response = await fetch(addressOf(call, method), {
    method,
    headers,
    body: hasQuery(method) ? undefined : JSON.stringify(call.data),
  });

  const { userInfo, userId } = store.getState().user;
  logApiStats('apiEvent', {
    url: call.url.split('?')[0],
    apiMethod: method,
    apiVersion: headers['X-App-Version'],
    apiPlatform: headers['X-Platform'],
    userId: userInfo.id ?? '',
    user_uuid: userId ?? '',
    apiResponseTime: Date.now() - began,
    apiStatus: response.status,
  });

  const body: unknown = withoutNull(await response.json());
  if (response.ok)
    return typeof body === 'object' && body !== null
      ? (body as RestEnvelope)
      : { ...failure(), isUnconfirmed: true };
  const isOfSignIn = (response.url || call.url).includes('/auth/api/v1/');
  if (response.status === 401) {
    // a 401 of the sign-in service ends the session, one of any other service only locks the app
    if (isOfSignIn) sessionRefused(Object.values(headers));
    else if (accessRefused(headers['X-Auth-Key'])) tellSession('refused');
  }
  return refusal(response.status, body, isOfSignIn);
}

const hasQuery = (method: string) => method === 'GET' || method === 'DELETE';

function addressOf({ url, params }: ApiCallData, method: string): string {
  if (!params || !hasQuery(method)) return url;
  const pairs = Object.entries(params).map((pair) => pair.map(encodeURIComponent).join('='));
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}
