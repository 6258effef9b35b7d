/** What telemetry reads from the running app. Anything may still be missing. */
export interface TelemetrySource {
  componentState?: unknown;
  userId?: string | null;
  email?: string | null;
  /** Asset class to the key of its product analytics, and to its engagement account. */
  analyticsKeys?: {
    AMPLITUDE?: Readonly<Record<string, string>>;
    CLEVERTAP?: Readonly<Record<string, { id?: string }>>;
  };
}

let read = (): TelemetrySource => ({});

/** Start-up hands over the reader, so that telemetry need not know the store. Errors and events flow without it. */
export function connectTelemetry(source: { read: () => TelemetrySource }): void {
  read = source.read;
}

export const telemetrySource = (): TelemetrySource => read();
