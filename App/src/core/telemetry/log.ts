import type { EventDetails } from '@/core/layout';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { engagement } from '@/core/platform/vendors/engagement';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { surveys } from '@/core/platform/vendors/surveys';
import { type AnyRecord, isRecord, own, readPath } from '@/core/records';
import { instancesOf, takerOf, toAccount, updateUserProperties } from './analytics';
import { attempt } from './attempt';
import { logApiStats } from './monitoring';
import { telemetrySource } from './source';
import { withoutSecrets } from './withoutSecrets';

/** Never holds a token, PIN, OTP, request header, chat key or the answer of a sign-in. */
export interface LogRecord {
  name?: string;
  /** For every service. */
  allProperties?: Readonly<AnyRecord>;
  /** For product analytics only. */
  amplitudeProperties?: Readonly<AnyRecord>;
  /** "all", an analytics instance, or a word for an asset class; crypto when absent. */
  tenant?: string;
  /** Keeps the event from the engagement account. */
  isAmplitudeOnly?: boolean;
}

const LOADED = 'Loaded Successfully';

/** Short names by which the monitoring charts know these screens. */
const screenNames: Record<string, string> = {
  'Asset Page': 'ASSET',
  'Deposit Screen': 'DEPOSIT',
  Homepage: 'HOME',
  'Market Screen': 'MARKET',
  'Portfolio Page': 'PORTFOLIO',
  'Preview Trade Screen': 'TRADEPREVIEW',
  'Rewards Page': 'REWARDS',
  'Trade Feedback': 'TRADEFEEDBACK',
  'Trade Page': 'TRADE',
  'Wallet Page': 'WALLET',
};

let screenStartTime = Date.now();

/** Call it when a screen begins to load: the event that reports it as loaded tells how long that took. */
export const resetGlobalScreenTime = (): void => {
  screenStartTime = Date.now();
};

/** Sends an event to every service that is to know it. Nobody waits for it, and a failing service stops no other. */
export function logService(event: LogRecord): void {
  const { name, tenant } = event;
  const shared = withoutSecrets(event.allProperties);
  const instances = instancesOf(tenant);
  const loadTime = name?.includes(LOADED) ? { pageRenderTime: Date.now() - screenStartTime } : undefined;

  if (name && loadTime) {
    const screen = name.slice(0, name.indexOf(LOADED)).trim();
    const screenName = own(screenNames, screen) ?? screen;
    logApiStats('loadEvent', { name, screenName, duration: loadTime.pageRenderTime, ...loadTime });
  } else {
    logApiStats(name);
  }

  if (!event.isAmplitudeOnly) {
    for (const instance of instances) {
      toAccount(instance, (account) => engagement.event(account, name, shared));
    }
  }

  // product analytics hears of Indian stocks only what is meant for all
  if (tenant === 'all' || !instances.includes('indian_stock')) {
    const properties = { ...withoutSecrets(event.amplitudeProperties), ...shared, ...loadTime };
    for (const instance of instances) {
      void attempt(() => productAnalytics.event(takerOf(instance), name, properties));
    }
    if (name) void attempt(() => surveys.track(name));
  }
  void attempt(() => {
    const { userId, email } = telemetrySource();
    if (userId || email) surveys.identify({ userId: userId || undefined, email: email || undefined });
  });
}

/** Logs the event that a layout's node or action carries, and sets the user properties that come with it. */
export function logEvent(details: EventDetails | undefined): void {
  if (!details || !Object.keys(details).length) return;
  void attempt(() => {
    const name = [details.screen_name || details.component_name, details.event_name]
      .filter(Boolean)
      .join(' ');
    if (name) {
      const { tenant, isAmplitudeOnly } = details;
      logService({ name, tenant, isAmplitudeOnly, ...propertiesOf(details) });
    }
    const user = Object.entries(details.user_properties ?? {});
    if (user.length)
      updateUserProperties(Object.fromEntries(user.map(([key, entry]) => [key, entry?.value])));
  });
}

function propertiesOf(details: EventDetails) {
  const { event_properties = {}, state_identifiers = {} } = details;
  const allProperties: AnyRecord = {};
  const amplitudeProperties: AnyRecord = {};
  for (const [key, entry] of Object.entries(event_properties)) {
    (entry?.type === 'amplitude' ? amplitudeProperties : allProperties)[key] = entry?.value;
  }
  const { componentState } = telemetrySource();
  for (const [key, path] of Object.entries(state_identifiers)) {
    const found = readPath(componentState, path);
    // an input keeps its error beside its value
    allProperties[key] = isRecord(found) ? found.value : found;
  }
  return { allProperties, amplitudeProperties };
}

/** Logs an event that an answer of the server names (`logServiceEvent`); its properties win over the caller's. */
export function logRecord(record: unknown, properties: Readonly<AnyRecord> = {}): void {
  if (!isRecord(record) || typeof record.name !== 'string' || !record.name) return;
  logService({
    name: record.name,
    tenant: typeof record.tenant === 'string' ? record.tenant : undefined,
    allProperties: { ...properties, ...(isRecord(record.properties) ? record.properties : {}) },
  });
}

/** Logs a failure as an event, and as a line that goes with the next crash report. */
export function commonlog(name: string, properties?: Readonly<AnyRecord>): void {
  const safe = properties && withoutSecrets(properties);
  void attempt(() => productAnalytics.event('crypto', name, safe ?? {}));
  void attempt(() => crashReporter.log(safe ? name + JSON.stringify(safe) : name));
}
