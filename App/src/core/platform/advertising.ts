import { getAdvertisingId, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks on iOS; Android allows it by its own settings. */
export const askForTracking = (): Promise<boolean> =>
  requestTrackingPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );

let known = '';

/** An empty text when there is none or the user withholds it. Kept, because reading it is slow on Android. */
export function advertisingId(): string {
  try {
    known ||= getAdvertisingId() ?? '';
  } catch {
    // no advertising service on this phone
  }
  return known;
}
