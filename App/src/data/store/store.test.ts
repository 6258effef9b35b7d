import { afterEach, expect, test, vi } from 'vitest';
import { kv } from '@/core/platform/kv';
import { Storage } from '@/core/storage/storage';
import { setAuth } from './authReducer';
import { updateComponentState } from './localState';
import { setMobileNumber } from './phoneNumber';
import { setTheme } from './settings';
import { makeStore } from './store';

afterEach(() => vi.restoreAllMocks());

function signedIn() {
  const store = makeStore();
  store.dispatch(setTheme('light'));
  store.dispatch(setMobileNumber('+919876543210'));
  store.dispatch(setAuth({ access_token: 'token', userId: 'u1' }));
  store.dispatch(updateComponentState({ key: 'inputValue', value: '500' }));
  return store;
}

test('the next start finds the settings and the number, and nothing else', () => {
  const start = makeStore().getState();
  signedIn();
  expect(makeStore().getState()).toEqual({
    ...start,
    settings: { ...start.settings, theme: 'light' },
    phoneNumber: { ...start.phoneNumber, phoneNumber: '+919876543210' },
  });
});

test('signing out leaves nothing behind, in memory or on the device', () => {
  const start = makeStore().getState();
  const store = signedIn();
  expect(Storage.getItem('root')).toContain('9876543210');
  store.dispatch({ type: 'authData/handleSignout' });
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
  const store = makeStore();
  store.dispatch(setTheme('light'));
  expect(Storage.getItem('root')).toContain('light');
  store.dispatch(setTheme('dark'));
  expect(Storage.getItem('root')).toBeUndefined();
});

test('a price tick or a keystroke writes nothing to the device', () => {
  const store = signedIn();
  const write = vi.spyOn(kv, 'set');
  store.dispatch(updateComponentState({ key: 'inputValue', value: '5000' }));
  expect(write).not.toHaveBeenCalled();
});
