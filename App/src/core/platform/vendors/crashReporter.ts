import { record } from './recorded';

/** Crash reports and the performance spans that belong to them. */
export const crashReporter = {
  start: (options: { apiKey: string; appVersion: string; releaseStage: string }) =>
    record('crash', 'start', options),
  recordError: (error: Error) => record('crash', 'recordError', error),
  /** A line that accompanies the next report. */
  log: (line: string) => record('crash', 'log', line),
  /** Measures until the function that it gives back is called; a span that is never ended is dropped. */
  startSpan(name: string): (status?: number) => void {
    const began = Date.now();
    return (status) => record('crash', 'span', name, { ms: Date.now() - began, status });
  },
};
