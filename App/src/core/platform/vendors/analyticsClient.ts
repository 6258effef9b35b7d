import { createInstance } from '@amplitude/analytics-react-native';
import { kv } from '@/core/platform/kv';

export interface AnalyticsOptions {
  flushIntervalMillis: number;
  /** In place of the service's own address. */
  serverUrl: string | undefined;
}
/** An event as the service's interface has it. */
export interface AnalyticsEvent {
  event_type: string;
  [field: string]: unknown;
}

/** What was not sent yet is kept where the session's end removes it. */
const kept = {
  isEnabled: async () => true,
  getRaw: async (key: string) => kv.getString(key),
  get: async (key: string) => JSON.parse(kv.getString(key) ?? 'null') ?? undefined,
  set: async (key: string, value: unknown) => kv.set(key, JSON.stringify(value)),
  remove: async (key: string) => void kv.remove(key),
  reset: async () => {},
};

export async function openClient(apiKey: string, options: AnalyticsOptions) {
  const { init, track, flush } = createInstance();
  await init(apiKey, undefined, {
    ...options,
    autocapture: false,
    cookieStorage: kept,
    storageProvider: kept,
    migrateLegacyData: false,
    logLevel: 0,
    // advertisers' ids are the attribution's business
    trackingOptions: { adid: false, appSetId: false, idfv: false },
  }).promise;
  return { track: (event: AnalyticsEvent) => void track(event), flush: () => void flush() };
}
