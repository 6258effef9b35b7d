import { advertisingId } from '@/core/platform/advertising';
import { isOffline } from '@/core/platform/network';
import { logApiStats } from '@/core/telemetry/monitoring';
import { deviceHeaders } from '@/data/session/deviceHeaders';
import { tellSession } from '@/data/session/events';
import { fetchWithTimeout, TimedOut } from '@/data/session/fetchWithTimeout';
import { requestId } from '@/data/session/requestId';
import { accessRefused, sessionRefused } from '@/data/session/session';
import { store } from '@/data/store/store';
import { type ApiCallData, failure, type RestEnvelope, refusal } from './envelope';
import { type Trust, withTokens } from './tokenHeaders';

/**
 * Sends one REST call, once, with the tokens of now. Whatever becomes of it is in the answer: this never throws, and
 * `isSuccess` tells whether it was done.
 */
export async function fetchResponse(call: ApiCallData, trust?: Trust): Promise<RestEnvelope> {
  const wasOffline = isOffline();
  let hasLeft = false;
  const leaves = () => {
    hasLeft = true;
  };
  try {
    return await send(call, trust, leaves);
  } catch (error) {
    const isLate = error instanceof TimedOut;
    return {
      ...failure(isLate ? 'Request Timed out. Please try switching your Internet Connection' : undefined),
      isUnconfirmed: hasLeft && !(await wasOffline),
    };
  }
}

async function send(call: ApiCallData, trust: Trust | undefined, leaves: () => void): Promise<RestEnvelope> {
  const began = Date.now();
  const method = (call.method ?? 'GET').toUpperCase();
  const [tokens, device] = await Promise.all([withTokens(call, trust), deviceHeaders()]);
  const headers: Record<string, string> = {
    ...device,
    ...tokens,
    'X-REQUEST-ID': requestId('rest'),
    'X-Device-Advertising-Id': advertisingId(),
  };
  leaves();
  const response = await fetchWithTimeout(addressOf(call, method), {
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

  const body: unknown = await response.json();
  if (response.ok)
    return typeof body === 'object' && body !== null
      ? (body as RestEnvelope)
      : { ...failure(), isUnconfirmed: true };
  const isOfSignIn = (response.url || call.url).includes('/auth/api/v1/');
  if (response.status === 401) {
    // of the sign-in service this means more than a locked app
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
