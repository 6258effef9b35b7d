import { afterEach, expect, test, vi } from 'vitest';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { recorded } from '@/core/platform/vendors/recorded';
import { findComponent } from '@/sdui/kit/registries';
import { receivePush } from '@/shell/notifications/pushMessages';
import { startUp } from './startUp';
import { decideTheme } from './useAppTheme';

const showNotification = vi.hoisted(() => vi.fn());
vi.mock('@/core/platform/notifications', () => ({ showNotification }));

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

test.each([
  ['light', 'explicit', 'dark', 'light'],
  ['dark', 'explicit', 'light', 'dark'],
  ['light', 'default', 'dark', 'dark'],
  ['dark', 'default', 'light', 'light'],
  ['light', 'default', null, 'dark'],
] as const)('theme %s, chosen by %s, on a device in %s: %s', (theme, themeAction, system, expected) => {
  expect(decideTheme({ theme, themeAction, mfComplaintsBottomSheet: true }, system)).toBe(expected);
});

test('of the pushes that arrive while the app is open, those with a text are shown, but none of the chat', () => {
  const notification = { title: 'BTC', body: 'up 5 %' };
  receivePush({ notification: { ...notification, body: '' } });
  receivePush({ notification, data: { conversation_id: '1' } });
  expect(showNotification).not.toHaveBeenCalled();
  receivePush({ notification });
  expect(showNotification).toHaveBeenCalledExactlyOnceWith('BTC', 'up 5 %');
});
