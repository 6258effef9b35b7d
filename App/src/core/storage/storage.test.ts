import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { kv } from '@/core/platform/kv';
import { credentials } from './credentials';
import { Storage } from './storage';

const handleError = vi.hoisted(() => vi.fn());
vi.mock('@/core/telemetry/errors', () => ({ handleError }));

beforeEach(() => handleError.mockClear());
afterEach(() => {
  vi.restoreAllMocks();
  sessionStorage.clear();
});

test.each([['5'], [5], [0.5], [0], [false], [true], [' text ']])('%j comes back as it was', (value) => {
  Storage.setItem('key', value);
  expect(Storage.getItem('key')).toBe(value);
});

test('what cannot be stored leaves the old value', () => {
  Storage.setItem('key', 'old');
  Storage.multiSet([
    ['key', { a: 1 }],
    ['key', undefined],
    ['other', 1],
  ]);
  expect([Storage.getItem('key'), Storage.getItem('other')]).toEqual(['old', 1]);
});

test('empty, removed and cleared entries read as nothing', () => {
  Storage.multiSet(['empty', 'removed', 'cleared'].map((key) => [key, key === 'empty' ? '' : 'x']));
  Storage.multiRemove(['removed']);
  expect([Storage.getItem('empty'), Storage.getItem('removed')]).toEqual([undefined, undefined]);
  expect(Storage.getItem('cleared')).toBe('x');
  Storage.clear();
  expect(Storage.getItem('cleared')).toBeUndefined();
});

test('records are kept as JSON text, also under the marker of an older version', () => {
  Storage.writeJson('layout', { components: [1] });
  expect(Storage.getItem('layout')).toBe('{"components":[1]}');
  expect(Storage.readJson('layout')).toEqual({ components: [1] });
  kv.set('layout_type', 'object');
  expect(Storage.getItem('layout')).toEqual({ components: [1] });
});

test('a damaged record reads as nothing and is reported once, without its content', () => {
  Storage.setItem('contactList', '[{"phone":"98765');
  expect(Storage.readJson('contactList')).toBeUndefined();
  expect(Storage.readJson('contactList')).toBeUndefined();
  expect(handleError.mock.calls.map(([error]) => String(error))).toEqual([
    'Error: stored value of "contactList" cannot be read',
  ]);
});

test('a full disk stops nobody', () => {
  vi.spyOn(kv, 'set').mockImplementation(() => {
    throw new Error('quota exceeded');
  });
  Storage.writeJson('layout', {});
  expect(handleError).toHaveBeenCalledOnce();
});

test('the end of a session removes every credential, even when one resists', async () => {
  await credentials.write('Refresh', 'r');
  await credentials.write('prevAt', 'a');
  await credentials.write('bioToken', 'b');
  expect(await credentials.read('Refresh')).toBe('r');
  const remove = sessionStorage.removeItem.bind(sessionStorage);
  vi.spyOn(Object.getPrototypeOf(sessionStorage), 'removeItem').mockImplementation((name) => {
    if (name === 'Refresh') throw new Error('locked');
    remove(name as string);
  });
  await expect(credentials.clear()).rejects.toThrow('locked');
  expect([await credentials.read('prevAt'), await credentials.read('bioToken')]).toEqual([null, null]);
});
