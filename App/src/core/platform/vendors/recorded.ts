export type Port = 'crash' | 'monitoring' | 'analytics' | 'engagement' | 'surveys' | 'attribution';
export interface Call {
  port: Port;
  call: string;
  args: readonly unknown[];
}

const KEPT = 1000;
const calls: Call[] = [];

/** Stands in for a vendor's SDK: the latest calls are kept in memory and go nowhere. */
export function record(port: Port, call: string, ...args: unknown[]): void {
  calls.push({ port, call, args });
  if (calls.length > KEPT) calls.shift();
}

/** What the ports were given, oldest first. */
export const recorded = (port?: Port): Call[] => calls.filter((call) => !port || call.port === port);

// for the developer's console
if (__DEV__) Object.assign(globalThis, { recorded });
