import { sleep } from '@/core/async';
import { standInAt } from '@/core/config/standInAt';
import { inReporter, inSpans, reporterDefaults, spanDefaults } from './crashClient';
import { record } from './recorded';

const ignore = () => {};

/** The backend's words about a failure may name the user's mobile number, an account or a code. */
const LONG_NUMBER = /\d(?:[ -]?\d){5,}/g;

/** Without a key, the packages would complain about each call. */
let hasStarted = false;

/** Milliseconds until another try to start. */
const MOMENT = 3000;

/** Crash reports and the performance spans that belong to them. */
export const crashReporter = {
  start(account: { apiKey: string; appVersion: string; releaseStage: string }): void {
    record('crash', 'start', account);
    if (!account.apiKey) return;
    const notify = standInAt(account.apiKey, 'told/crashes');
    const sessions = standInAt(account.apiKey, 'told/sessions');
    const startReporter = () => {
      inReporter((reporter) =>
        reporter.start({
          ...account,
          ...reporterDefaults,
          ...(notify && sessions && { endpoints: { notify, sessions } }),
          // the others tell of addresses, presses and texts of the console
          enabledBreadcrumbTypes: ['error', 'manual', 'state'],
          logger: null,
          onError: ({ request, errors }) => {
            request.url = request.url?.split('?')[0];
            for (const error of errors) error.errorMessage = error.errorMessage.replace(LONG_NUMBER, '…');
          },
        }),
      );
      hasStarted = true;
    };
    try {
      startReporter();
    } catch {
      // the package reads an id from the phone's keystore, which fails now and then
      void sleep(MOMENT).then(startReporter).catch(ignore);
    }
    const endpoint = standInAt(account.apiKey, 'told/spans');
    inSpans(({ default: spans }) =>
      spans.start({
        ...account,
        ...spanDefaults,
        ...(endpoint && { endpoint }),
        samplingProbability: 1,
        logger: { debug: ignore, info: ignore, warn: ignore, error: ignore },
      }),
    );
  },
  recordError(error: Error): void {
    record('crash', 'recordError', error);
    if (hasStarted) inReporter((reporter) => reporter.notify(error));
  },
  /** A line that accompanies the next report. */
  log(line: string): void {
    record('crash', 'log', line);
    if (hasStarted) inReporter((reporter) => reporter.leaveBreadcrumb(line));
  },
  /** Measures until the function that it gives back is called; a span that is never ended is dropped. */
  startSpan(name: string): (status?: number) => void {
    const startTime = new Date();
    return (status) => {
      const end = new Date();
      record('crash', 'span', name, { ms: end.getTime() - startTime.getTime(), status });
      if (!hasStarted) return;
      inSpans(({ default: spans }) => {
        const span = spans.startSpan(name, { startTime, parentContext: null, makeCurrentContext: false });
        span.setAttribute('http.status_code', status);
        span.end(end);
      });
    };
  },
};
