import { afterEach, expect, test, vi } from 'vitest';
import { crashReporter } from '@/core/platform/vendors/crashReporter';
import { recorded } from '@/core/platform/vendors/recorded';
import { findComponent } from '@/sdui/kit/registries';
import { startUp } from './startUp';
import { decideTheme } from './useAppTheme';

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
