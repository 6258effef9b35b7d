/*
 * Checks when a phone offers an update, with the store's answer faked. The file name is given in
 * full to get the phone's code, not the browser's. Each test sets the platform itself, and the
 * clean-up puts it and the app version back.
 */
import { Alert, Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { findUpdate } from './appUpdate.ts';
import { device } from './device';

const playStore = vi.hoisted(() => ({ find: vi.fn(), start: vi.fn() }));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => playStore }));
const present = device.appVersion;
afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(device, { appVersion: present });
  Platform.OS = 'web';
});

test.each([
  ['1.10', '1.9.2', true],
  ['2.0', '1.9', true],
  ['1.9.1', '1.9', true],
  ['1.9.0', '1.9', false],
  ['1.9', '1.10', false],
  // the store has no such app, as before the first release
  [undefined, '1.9', false],
])(
  'with version %s in its store, an iPhone with %s asks the user: %s',
  async (version, appVersion, isAsked) => {
    Platform.OS = 'ios';
    Object.assign(device, { appVersion });
    const answer = { results: version ? [{ version }] : [] };
    vi.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(answer));
    const alert = vi.spyOn(Alert, 'alert').mockReturnValue();
    // Parts are compared as numbers: 1.10 against 1.9.2 differs first at 10 - 9 = 1, so it is
    // newer. An empty result list throws inside the lookup, which counts as no update.
    (await findUpdate(false))?.();
    expect(alert).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  },
);

test('a phone whose store does not answer goes on without an update', async () => {
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  playStore.find.mockRejectedValue(new Error('no Play Store'));
  for (const system of ['ios', 'android'] as const) {
    Platform.OS = system as typeof Platform.OS;
    expect(await findUpdate(true)).toBeUndefined();
  }
});
