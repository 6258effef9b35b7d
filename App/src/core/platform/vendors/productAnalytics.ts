import { record } from './recorded';

type Properties = Readonly<Record<string, unknown>>;

/** One client with a named instance for each asset class. */
export const productAnalytics = {
  start: (instance: string, apiKey: string, options: { uploadEveryMs: number }) =>
    record('analytics', 'start', instance, apiKey, options),
  event: (instance: string, name: string | undefined, properties: Properties) =>
    record('analytics', 'event', instance, name, properties),
  setUserId: (instance: string, userId: string) => record('analytics', 'setUserId', instance, userId),
  setDeviceId: (instance: string, deviceId: string) => record('analytics', 'setDeviceId', instance, deviceId),
  setUserProperties: (instance: string, properties: Properties) =>
    record('analytics', 'setUserProperties', instance, properties),
};
