import { afterEach, expect, test, vi } from 'vitest';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { recorded } from '@/core/platform/vendors/recorded';
import { handleLogout } from '@/data/session/session';
import { findComponent } from '@/sdui/kit/registries';
import { startUp } from './startUp';
import { decideTheme } from './useAppTheme';

/** What waits for the packages. */
const late = vi.hoisted(() => [] as ((sdk: object) => unknown)[]);
vi.mock('@/core/platform/vendors/lateSdk', () => ({ lateSdk: () => (call: () => void) => late.push(call) }));

afterEach(() => vi.restoreAllMocks());

test('a service that fails to start stops nothing else', () => {
  vi.spyOn(crashReporter, 'start').mockImplementation(() => {
    throw new Error('no key');
  });
  startUp();
  expect(recorded('monitoring').map(({ call }) => call)).toContain('start');
  expect(recorded('analytics').filter(({ args }) => args.includes('App Opened'))).toHaveLength(1);
  expect(findComponent('text')).toBeDefined();
});

test('analytics take the next user of the device for somebody else, also when their package comes after both', async () => {
  startUp();
  const log = (name: string) => productAnalytics.event('crypto', name, {});
  log('opened');
  productAnalytics.setUserId('crypto', 'asha');
  log('bought');
  await handleLogout();
  log('left');
  productAnalytics.setUserId('crypto', 'ravi');
  log('came');

  const track = vi.fn();
  const openClient = async () => ({ track, flush() {} });
  for (const call of late) await Promise.resolve(call({ openClient, default: { start() {} } }));
  const told = track.mock.calls.map(([{ event_type, user_id, device_id }]) => [
    event_type,
    user_id,
    device_id,
  ]);
  const [ashas, , , ravis] = told.slice(-4).map(([, , device]) => device);
  expect(told.slice(-4)).toEqual([
    ['opened', undefined, ashas],
    ['bought', 'asha', ashas],
    ['left', undefined, ravis],
    ['came', 'ravi', ravis],
  ]);
  expect(ravis).not.toBe(ashas);
});

test.each([
  ['light', 'explicit', 'dark', 'light'],
  ['dark', 'explicit', 'light', 'dark'],
  ['light', 'default', 'dark', 'dark'],
  ['dark', 'default', 'light', 'light'],
  ['light', 'default', null, 'dark'],
] as const)('theme %s, chosen by %s, on a device in %s: %s', (theme, themeAction, system, expected) => {
  expect(decideTheme({ theme, themeAction, mfComplaintsBottomSheet: true }, system)).toBe(expected);
});
