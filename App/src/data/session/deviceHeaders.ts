import { device } from '@/core/platform/device';
import { deviceId } from '@/core/platform/deviceId';
import { requestId } from './requestId';

let known: Promise<string> | undefined;

/** Asked once: every request carries it. Empty when the device does not tell. */
export function knownDeviceId(): Promise<string> {
  known ??= deviceId().catch(() => {
    known = undefined;
    return '';
  });
  return known;
}

/** What every REST call tells of itself, the app and its device. */
export const deviceHeaders = async () => ({
  'Content-Type': 'application/json',
  'X-App-Version': device.appVersion,
  'X-Device-Id': await knownDeviceId(),
  'X-User-Platform': device.platform,
  'X-Platform': device.platform,
  'X-REQUEST-ID': requestId('rest'),
});
