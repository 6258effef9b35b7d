import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { kv } from '@/core/platform/kv';
import { Storage } from '@/core/storage/storage';
import { setEntries } from './entries';
import { mergeField, put } from './put';
import { clearStore, makeStore, store } from './store';

afterEach(() => vi.restoreAllMocks());

beforeEach(clearStore);

function signIn() {
  put('settings', { theme: 'light' });
  put('phoneNumber', { phoneNumber: '+919876543210' });
  mergeField('authReducer', 'authState', { access_token: 'token', userId: 'u1' });
  setEntries({ inputValue: '500' });
}

test('the next start finds the settings and the number, and nothing else', () => {
  const start = makeStore().getState();
  signIn();
  expect(makeStore().getState()).toEqual({
    ...start,
    settings: { ...start.settings, theme: 'light' },
    phoneNumber: { ...start.phoneNumber, phoneNumber: '+919876543210' },
  });
});

test('signing out leaves nothing behind, in memory or on the device', () => {
  const start = store.getState();
  signIn();
  expect(Storage.getItem('root')).toContain('9876543210');
  clearStore();
  expect(store.getState()).toEqual(start);
  expect(Storage.getItem('root')).toBeUndefined();
});

test.each([
  ['{"settings":{"theme":"li', { theme: 'dark', themeAction: 'default', mfComplaintsBottomSheet: true }],
  [
    '{"settings":{"theme":"light"}}',
    { theme: 'light', themeAction: 'default', mfComplaintsBottomSheet: true },
  ],
])('starts from the record %s', (record, settings) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Storage.setItem('root', record);
  expect(makeStore().getState().settings).toEqual(settings);
});

test('settings that are as at first again leave nothing on the device', () => {
  put('settings', { theme: 'light' });
  expect(Storage.getItem('root')).toContain('light');
  put('settings', { theme: 'dark' });
  expect(Storage.getItem('root')).toBeUndefined();
});

test('a price tick or a keystroke writes nothing to the device', () => {
  signIn();
  const write = vi.spyOn(kv, 'set');
  setEntries({ inputValue: '5000' });
  expect(write).not.toHaveBeenCalled();
});
