import { AppState } from 'react-native';
import { standInAt } from '@/core/config/standInAt';
import { kv } from '@/core/platform/kv';
import { newId } from '@/core/platform/newId';
import { lateSdk } from './lateSdk';
import { record } from './recorded';

type Properties = Readonly<Record<string, unknown>>;

/** Whom an event belongs to, in the service's words. */
interface Person {
  user_id?: string;
  device_id?: string;
}
const people = new Map<string, Person>();
const note = (instance: string, more: Person) => people.set(instance, { ...people.get(instance), ...more });

const DEVICE = 'analytics-device';
let device: { id: string; hasUser: boolean } | undefined;

/** The service takes all that comes from one device for one person. So a device has another id after each sign-out. */
function thisDevice() {
  const stored = device ? undefined : kv.getString(DEVICE);
  device ??= { id: stored ?? newId(), hasUser: stored !== undefined };
  return device;
}

const inSdk = lateSdk(() => import('./analyticsClient'));
type Client = Awaited<ReturnType<typeof import('./analyticsClient').openClient>>;
/** The client of each instance; undefined while it is still loading. */
const clients = new Map<string, Client | undefined>();

/**
 * Notes at once whom the event belongs to, and when it happened. The client would look that up when it sends the event,
 * and by then another user may have signed in.
 */
function tell(instance: string, event: { event_type: string; [field: string]: unknown }) {
  if (!clients.has(instance)) return;
  const noted = { device_id: thisDevice().id, ...people.get(instance), time: Date.now(), ...event };
  inSdk(() => clients.get(instance)?.track(noted));
}

/** One client with a named instance for each asset class. An instance that was not started tells nobody. */
export const productAnalytics = {
  start(instance: string, apiKey: string, options: { uploadEveryMs: number }): void {
    record('analytics', 'start', instance, apiKey, options);
    clients.set(instance, undefined);
    inSdk(async ({ openClient }) => {
      const serverUrl = standInAt(apiKey, 'told/events');
      // the next call waits: clients that start together disturb one another
      const client = await openClient(apiKey, { flushIntervalMillis: options.uploadEveryMs, serverUrl });
      clients.set(instance, client);
      AppState.addEventListener('change', (state) => state !== 'active' && client.flush());
    });
  },
  event(instance: string, name: string | undefined, properties: Properties): void {
    record('analytics', 'event', instance, name, properties);
    if (name) tell(instance, { event_type: name, event_properties: properties });
  },
  setUserId(instance: string, userId: string): void {
    record('analytics', 'setUserId', instance, userId);
    note(instance, { user_id: userId });
    thisDevice().hasUser = true;
    // the next launch is theirs from the start
    kv.set(DEVICE, thisDevice().id);
  },
  setDeviceId(instance: string, deviceId: string): void {
    record('analytics', 'setDeviceId', instance, deviceId);
    note(instance, { device_id: deviceId });
  },
  setUserProperties(instance: string, properties: Properties): void {
    record('analytics', 'setUserProperties', instance, properties);
    tell(instance, { event_type: '$identify', user_properties: { $set: properties } });
  },
  /** For sign-out: what follows belongs to nobody known. */
  forget(): void {
    record('analytics', 'forget');
    people.clear();
    kv.remove(DEVICE);
    if (thisDevice().hasUser) device = undefined;
    for (const instance of clients.keys()) inSdk(() => clients.get(instance)?.flush());
  },
};
