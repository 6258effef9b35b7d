import { createInstance } from '@amplitude/analytics-browser/lite';
import type { AnalyticsEvent, openClient as openOnPhone } from './analyticsClient';

/** A browser keeps nothing of a user beyond their session: what was not sent yet is in memory only. */
const forgetful = {
  isEnabled: async () => true,
  getRaw: async () => undefined,
  get: async () => undefined,
  set: async () => {},
  remove: async () => {},
  reset: async () => {},
};

export const openClient: typeof openOnPhone = async (apiKey, options) => {
  const { init, track, extendSession, flush } = createInstance();
  await init(apiKey, undefined, {
    ...options,
    autocapture: false,
    // else each request to the backend carries a cookie with the user's id
    identityStorage: 'none',
    storageProvider: forgetful,
    logLevel: 0,
  }).promise;
  return {
    track(event: AnalyticsEvent) {
      track(event);
      // an event that names its time would not do that
      extendSession();
    },
    flush: () => void flush(),
  };
};
