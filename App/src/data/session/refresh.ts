import { singleFlight } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { isRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { mergeField } from '@/data/store/put';
import { updateIndianStocksAccessToken } from './broker';
import { deviceHeaders } from './deviceHeaders';
import { fetchWithTimeout } from './fetchWithTimeout';
import { authState } from './session';
import { isRefreshDue } from './tokens';

/**
 * A new access token, or an empty text when the service refuses one: then the user must unlock. All who ask at the
 * same time share one request. Fails when the service cannot be reached, which changes nothing.
 */
export function fetchNewAccessToken(): Promise<string> {
  const { access_token, refresh_token } = authState();
  if (!access_token || !refresh_token) return Promise.resolve('');
  return singleFlight(['refresh', refresh_token], () => renew(access_token, refresh_token));
}

/** The access token to send with a request, renewed first when that is due; empty while the app is locked. */
export async function freshAccessToken(): Promise<string> {
  const { access_token } = authState();
  return access_token && isRefreshDue(access_token) ? fetchNewAccessToken() : access_token;
}

async function renew(access_token: string, refresh_token: string): Promise<string> {
  const renewed = await ask(access_token, refresh_token);
  const now = authState();
  if (now.refresh_token !== refresh_token) throw new Error('signed out before the access token was renewed');
  // the app was locked or unlocked in the meantime: that is newer than this answer
  if (now.access_token !== access_token) return now.access_token;
  mergeField('authReducer', 'authState', { access_token: renewed });
  if (renewed) void updateIndianStocksAccessToken(renewed);
  return renewed;
}

async function ask(access_token: string, refresh_token: string): Promise<string> {
  const headers = await deviceHeaders();
  const response = await fetchWithTimeout(`${calculatedENV('OV_AUTH_API_URL')}/api/v1/new_access_token`, {
    headers: {
      ...headers,
      'X-Unique-Id': headers['X-Device-Id'],
      'X-Access-Token': access_token,
      'X-Refresh-Token': refresh_token,
    },
  });
  // a service in trouble has not refused
  if (response.status === 429 || response.status >= 500)
    throw new Error(`access token not renewed: status ${response.status}`);
  const answer: unknown = await response.json();
  const { status, data, err, msg } = isRecord(answer) ? answer : {};
  if (status === 'success' && isRecord(data) && data.new_access_token) return String(data.new_access_token);
  logService({ name: '401 NewATAPI Monitoring', allProperties: { status, err, msg } });
  return '';
}
