import type { Reporter, Spans } from './crashClient';
import { lateSdk } from './lateSdk';

const inPackage = lateSdk(() => import('@bugsnag/browser'));
export const inReporter = (call: (reporter: Reporter) => unknown): void =>
  inPackage(({ default: reporter }) => call(reporter));

export const inSpans = lateSdk<Spans>(() => import('@bugsnag/browser-performance'));

// the packages would keep an id in the browser, and send scripts, titles and addresses of pages
export const reporterDefaults = {
  collectUserIp: false,
  generateAnonymousId: false,
  trackInlineScripts: false,
};
export const spanDefaults = {
  autoInstrumentFullPageLoads: false,
  autoInstrumentNetworkRequests: false,
  autoInstrumentRouteChanges: false,
  generateAnonymousId: false,
  sendPageAttributes: { referrer: false, title: false, url: false },
};
