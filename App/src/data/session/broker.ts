import { applicationName } from 'expo-application';
import { brand, osVersion } from 'expo-device';
import { Dimensions } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { device } from '@/core/platform/device';
import { ipAddress } from '@/core/platform/ipAddress';
import { type AnyRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { put } from '@/data/store/put';
import { fetchWithTimeout } from './fetchWithTimeout';
import { sameSession } from './session';

/**
 * The broker of Indian stocks keeps a session of its own beside ours. It may fail without harm to the app: unlike one
 * of `fetchResponse`, a refusal of the broker does not lock the app.
 */
async function post(path: string, headers: Record<string, string>, request: AnyRecord): Promise<unknown> {
  try {
    const response = await fetchWithTimeout(`${calculatedENV('OV_INDIAN_STOCKS_AUTH_API_URL')}${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify({ request }),
    });
    return await response.json();
  } catch {
    return undefined;
  }
}

/**
 * The device, described as the broker wants it. The texts that are not about the device are fixed: the broker knows the
 * app by them.
 */
function describeDevice(): AnyRecord {
  const { width, height } = Dimensions.get('window');
  return {
    software: {
      osType: 'Marshmallow',
      osVendor: device.platform === 'ios' ? 'Apple' : 'Google',
      osName: device.platform,
      osVersion,
    },
    network: { gps: '', wlan: '', cellular: '' },
    hardware: {
      keyboard: 'QWERTY',
      screen: `${width} X ${height}`,
      model: device.model,
      display: 'Touch Sensitive Optical Trackpad',
      vendor: brand,
      deviceType: 'Marshmallow',
    },
    appID: '0',
    app: {
      version: device.appVersion,
      name: applicationName,
      channel: 'appstore',
      build: 'hybrid-phone',
    },
  };
}

/** The id under which the broker knows this installation; empty when the broker does not answer. */
export async function brokerAppId(): Promise<string> {
  let id = Storage.getItem('ieAppId');
  if (!id) {
    const isStillOurs = sameSession();
    const answer = await post(
      '/ovdservices-market/Init/Base/1.0.0',
      { 'X-ENCRYPT': 'false' },
      { data: describeDevice(), appID: '0' },
    );
    id = String(readPath(answer, 'response.data.appID') ?? '');
    if (!id || !isStillOurs()) return '';
    Storage.setItem('ieAppId', id);
  }
  put('authReducer', { ieAppId: id });
  return id;
}

/** Signs in to the broker with a new access token. */
export async function loginToIndianStocks(accessToken: string, userId: string): Promise<void> {
  const isStillOurs = sameSession();
  const appID = await brokerAppId();
  const answer = await post(
    '/auth/api/v1/Authenticate/1.0.0',
    { 'X-Auth-Key': accessToken, 'X-Real-IP': await ipAddress() },
    { appID, data: {} },
  );
  const token = readPath(answer, 'message.access_token');
  if (readPath(answer, 'value') !== 'success' || typeof token !== 'string' || !isStillOurs()) return;
  put('authReducer', { ieAccessToken: token, ieUserID: userId });
}

/** Tells the broker of a renewed access token. */
export async function updateIndianStocksAccessToken(accessToken: string): Promise<void> {
  const appID = await brokerAppId();
  await post('/auth/api/v1/UpdateAccessToken/1.0.0', { 'X-Auth-Key': accessToken }, { appID, data: {} });
}
