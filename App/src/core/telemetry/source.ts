/** What telemetry reads from the running app. Anything may still be missing. */
export interface TelemetrySource {
  componentState?: unknown;
  userId?: string | null;
  email?: string | null;
  /** For each asset class the key of its product analytics, and its engagement account. */
  analyticsKeys?: {
    AMPLITUDE?: Readonly<Record<string, string>>;
    CLEVERTAP?: Readonly<Record<string, { id?: string }>>;
  };
}

let read = (): TelemetrySource => ({});

/**
 * Takes the function that reads the store, so that telemetry need not import the store. Errors and events are sent
 * without it, too.
 */
export function connectTelemetry(source: { read: () => TelemetrySource }): void {
  read = source.read;
}

export const telemetrySource = (): TelemetrySource => read();
