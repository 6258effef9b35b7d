import { expect, test, vi } from 'vitest';
import { isRefreshDue, isTokenExpired, userOfToken } from './tokens';

const at = 1_700_000_000;
const hours = (count: number) => at + count * 3600;
const made = (payload: object | string) =>
  `head.${btoa(typeof payload === 'string' ? payload : JSON.stringify(payload))}.signature`;

test.each([
  ['access token before two thirds of its life', 'ACCESS', hours(2) - 1, false, false],
  ['access token at two thirds of its life', 'ACCESS', hours(2), true, false],
  ['refresh token before nine tenths of its life', 'REFRESH', hours(2.7) - 1, false, false],
  ['refresh token at nine tenths of its life', 'REFRESH', hours(2.7), true, false],
  ['any token at its end', 'REFRESH', hours(3), true, true],
])('%s', (_, token_type, now, due, expired) => {
  vi.useFakeTimers({ now: now * 1000 });
  const token = made({ token_type, created_at: at, validity: hours(3) });
  expect([isRefreshDue(token), isTokenExpired(token)]).toEqual([due, expired]);
  vi.useRealTimers();
});

test.each(['', 'x', 'a.%%%.c', made('no json'), made('null'), made({ validity: 0 }), made({})])(
  'a token without a readable end is worth nothing: %s',
  (token) => {
    expect([isRefreshDue(token), isTokenExpired(token)]).toEqual([true, true]);
  },
);

test('reads the user of a token in the alphabet of web addresses, without padding', () => {
  const token = made('\u0001{"data":{"user_id":7,"name":"~~~???"}}').replace(/[+/=]/g, (c) =>
    c === '+' ? '-' : c === '/' ? '_' : '',
  );
  expect(userOfToken(token)).toBe('7');
});
