import { expect, test, vi } from 'vitest';
import { recorded } from '@/core/platform/vendors/recorded';
import { handleError } from './errors';

const messages = (port: 'crash' | 'monitoring') =>
  recorded(port).map(({ args: [error] }) => (error as Error).message);

test('reports whatever it is given, an error caught by nested layers once', () => {
  const print = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const unreadable = Proxy.revocable({}, {});
  unreadable.revoke();
  const refused = Object.assign(new Error('refused'), { answer: { phone: '9876543210' } });

  const given = [refused, refused, 'text', 'text', undefined, { success: false, msg: 'no funds' }];
  for (const error of [...given, Object.create(null), Symbol('s'), unreadable.proxy]) handleError(error);

  const reported = ['refused', 'text', 'text', 'undefined', 'no funds', 'record of ', 'Symbol(s)'];
  expect(messages('crash')).toEqual([...reported, 'error that cannot be read']);
  expect(messages('monitoring')).toEqual(messages('crash'));
  expect(JSON.stringify(print.mock.calls)).toContain('refused');
  expect(JSON.stringify(print.mock.calls)).not.toContain('9876543210');
});
