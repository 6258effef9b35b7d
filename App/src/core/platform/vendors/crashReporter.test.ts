import { afterEach, expect, test, vi } from 'vitest';
import { crashReporter } from './crashReporter';

const reporter = vi.hoisted(() => ({ start: vi.fn(), notify: vi.fn() }));
vi.mock('./crashClient', () => ({
  inReporter: (call: (sdk: typeof reporter) => void) => call(reporter),
  inSpans() {},
  reporterDefaults: {},
}));

afterEach(() => vi.useRealTimers());

test('errors are reported although the first start has failed', async () => {
  vi.useFakeTimers();
  reporter.start.mockImplementationOnce(() => {
    throw new Error('the keystore is busy');
  });
  crashReporter.start({ apiKey: 'key', appVersion: '1', releaseStage: 'RELEASE' });
  await vi.advanceTimersByTimeAsync(5000);
  const error = new Error('later');
  crashReporter.recordError(error);
  expect(reporter.notify).toHaveBeenCalledExactlyOnceWith(error);
});
