import Bugsnag from '@bugsnag/expo';
import { lateSdk } from './lateSdk';

interface Account {
  apiKey: string;
  appVersion: string;
  releaseStage: string;
}

/** The package that reports crashes, as far as the app uses it. */
export interface Reporter {
  start(
    options: Account & {
      endpoints?: { notify: string; sessions: string };
      enabledBreadcrumbTypes: ('error' | 'manual' | 'state')[];
      logger: null;
      onError: (report: { request: { url?: string }; errors: { errorMessage: string }[] }) => void;
    },
  ): unknown;
  notify(error: Error): unknown;
  leaveBreadcrumb(line: string): unknown;
}

type Logger = Record<'debug' | 'info' | 'warn' | 'error', () => void>;

/** The package that sends spans. */
export interface Spans {
  default: {
    start(options: Account & { endpoint?: string; samplingProbability: number; logger: Logger }): void;
    startSpan(
      name: string,
      options: { startTime: Date; parentContext: null; makeCurrentContext: false },
    ): { setAttribute(name: string, value: number | undefined): void; end(time: Date): void };
  };
}

/** Calls the package at once: a crash at the start is the one that matters. */
export const inReporter = (call: (reporter: Reporter) => unknown): void => void call(Bugsnag);

export const inSpans = lateSdk<Spans>(() => import('@bugsnag/react-native-performance'));

/** What the packages would do by themselves. */
export const reporterDefaults: object = {};
export const spanDefaults: object = { autoInstrumentAppStarts: false, autoInstrumentNetworkRequests: false };
