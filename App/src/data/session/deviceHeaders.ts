import { device } from '@/core/platform/device';
import { deviceId } from '@/core/platform/deviceId';
import { requestId } from './requestId';

let known: Promise<string> | undefined;

/** The id of the device, read only once because every request carries it. Empty when it cannot be read. */
export function knownDeviceId(): Promise<string> {
  known ??= deviceId().catch(() => {
    known = undefined;
    return '';
  });
  return known;
}

/** The headers of every REST call, which describe the request, the app and the device. */
export const deviceHeaders = async () => ({
  'Content-Type': 'application/json',
  'X-App-Version': device.appVersion,
  'X-Device-Id': await knownDeviceId(),
  'X-User-Platform': device.platform,
  'X-Platform': device.platform,
  'X-REQUEST-ID': requestId('rest'),
});
