import { deviceId } from '@/core/platform/deviceId';
import { record } from './recorded';

type Properties = Readonly<Record<string, unknown>>;

/** Marketing messages. Each call names the account that it is for; there is one for each asset class. */
export const engagement = {
  /** By which the service knows this device. Until its SDK stands behind it, the device's own. */
  id: deviceId,
  event: (account: string, name: string | undefined, properties: Properties) =>
    record('engagement', 'event', account, name, properties),
  login: (account: string, profile: Properties) => record('engagement', 'login', account, profile),
  setProfile: (account: string, properties: Properties) =>
    record('engagement', 'setProfile', account, properties),
};
