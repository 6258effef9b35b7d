import { advertisingId } from '@/core/platform/advertising';
import { isRecord } from '@/core/records';
import { logApiStats } from '@/core/telemetry/monitoring';
import { deviceHeaders } from '@/data/session/deviceHeaders';
import { tellSession } from '@/data/session/events';
import { fetchWithTimeout, TimedOut } from '@/data/session/fetchWithTimeout';
import { requestId } from '@/data/session/requestId';
import { accessRefused, sessionRefused } from '@/data/session/session';
import { store } from '@/data/store/store';
import { type ApiCallData, failure, type RestEnvelope, refusal } from './envelope';
import { withTokens } from './tokenHeaders';

/** Sends one REST call, once. Whatever becomes of it is in the answer: this never throws. */
export async function fetchResponse(call: ApiCallData): Promise<RestEnvelope> {
  try {
    return await send(call);
  } catch (error) {
    return error instanceof TimedOut
      ? failure('Request Timed out. Please try switching your Internet Connection')
      : failure();
  }
}

async function send(call: ApiCallData): Promise<RestEnvelope> {
  const began = Date.now();
  const method = (call.method ?? 'GET').toUpperCase();
  const headers: Record<string, string> = {
    ...(await deviceHeaders()),
    ...(await withTokens(call.url, call.headers)),
    'X-REQUEST-ID': requestId('rest'),
    'X-Device-Advertising-Id': advertisingId(),
  };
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
  if (response.ok) return body as RestEnvelope;
  // the sign-in screens read the codes of the sign-in service, and its 401 means more than a locked app
  if ((response.url || call.url).includes('/auth/api/v1/')) {
    if (response.status === 401) sessionRefused(Object.values(headers));
    return isRecord(body) ? body : failure();
  }
  if (response.status === 401 && accessRefused(headers['X-Auth-Key'])) tellSession('refused');
  return refusal(response.status, body);
}

const hasQuery = (method: string) => method === 'GET' || method === 'DELETE';

function addressOf({ url, params }: ApiCallData, method: string): string {
  if (!params || !hasQuery(method)) return url;
  const pairs = Object.entries(params).map((pair) => pair.map(encodeURIComponent).join('='));
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}
