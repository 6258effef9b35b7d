import { expect, test, vi } from 'vitest';
import { endWatcher } from './endWatcher';

const END = 'https://app.example/pay/return';

test.each([
  [END, `${END}?status=SUCCESS`, true],
  [END, `${END}/?status=SUCCESS`, true],
  [`${END}/`, `${END}/bank?status=SUCCESS`, true],
  [END, `https://evil.example/?next=${END}&status=SUCCESS`, false],
  [END, `https://app.example.evil.example/pay/return?status=SUCCESS`, false],
  [END, `${END}-done?status=SUCCESS`, true],
  ['https://app.example/#/done', 'https://app.example/#/done?status=SUCCESS', true],
  ['https://app.example/#/done', 'https://app.example/#/pay?status=PENDING', false],
  ['https://app.example', 'https://app.example/?status=SUCCESS', true],
  ['https://app.example/r?order=7', 'https://app.example/r?order=8', false],
  ['https://app.example/r?order=7', 'https://app.example/r?status=x&order=7', true],
  ['https://app.example/r?order=7', 'https://app.example/r?order=7?status=SUCCESS', true],
  ['https://app.example/r?order=7', 'https://app.example/r?order=78?status=SUCCESS', false],
  ['pay.example/done', 'https://pay.example/done?status=SUCCESS', true],
  ['/done?order=7', 'https://pay.example/done?status=x&order=7', true],
  ['pay.example/done', 'https://evil.example/?next=pay.example/done&status=SUCCESS', false],
  ['localhost:8080/done', 'http://localhost:8080/done?status=SUCCESS', true],
  [undefined, END, false],
  ['', 'about:blank', false],
])('a flow that ends at %s ends with %s: %s', (end, loaded, ends) => {
  const onEnd = vi.fn();
  endWatcher(end, onEnd)(loaded);
  expect(onEnd).toHaveBeenCalledTimes(ends ? 1 : 0);
});

test('the end is seen once, with its decoded query, and only with the parameter that it needs', () => {
  const statuses: (string | null)[] = [];
  const watch = endWatcher(END, (query) => statuses.push(query.get('status')), 'status');
  for (const query of [
    '',
    '?status=',
    '?order=7?status=IN+PROGRESS%21&status=x',
    '?status=IN+PROGRESS%21',
    '?status=y',
  ])
    watch(END + query);
  expect(statuses).toEqual(['IN PROGRESS!']);
});

test('a failing follow-up neither escapes into the web view nor runs again', () => {
  const onEnd = vi.fn(() => {
    throw new Error('no such page');
  });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const watch = endWatcher(END, onEnd);
  watch(END);
  watch(END);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
