import { expect, test } from 'vitest';
import { equalShare, own, readPath, writePath } from './records';

test('paths follow own keys only', () => {
  const root = { a: { b: [{ c: 1 }] } };
  expect(readPath(root, 'a.b[0].c')).toBe(1);
  expect(readPath(root, 'a.constructor')).toBeUndefined();
  expect(readPath(root, 'a.b.0.c.toFixed')).toBeUndefined();
  expect(own({ text: 1 }, 'constructor')).toBeUndefined();
});

test('writing copies only the records on the way to the value', () => {
  const root = { a: { list: [{ n: 1 }, { n: 2 }] }, other: {} };
  const next = writePath(root, 'a.list[1].n', 3);
  expect(next).toEqual({ a: { list: [{ n: 1 }, { n: 3 }] }, other: {} });
  expect(next.other).toBe(root.other);
  expect(next.a.list[0]).toBe(root.a.list[0]);
  expect(writePath(root, '__proto__.polluted', 1)).toBe(root);
  expect('polluted' in {}).toBe(false);
});

test('equal parts of a new value keep their identity', () => {
  const old = { a: { n: 1 }, b: [{ n: 1 }, { n: 2 }] };
  expect(equalShare(old, structuredClone(old))).toBe(old);
  const next = equalShare(old, { a: { n: 1 }, b: [{ n: 1 }, { n: 3 }] });
  expect(next).not.toBe(old);
  expect(next.a).toBe(old.a);
  expect(next.b[0]).toBe(old.b[0]);
  expect(next.b[1]).toEqual({ n: 3 });
  // fewer keys with equal values are a change all the same
  expect(equalShare({ a: 1, b: undefined }, { a: 1 } as object)).toEqual({ a: 1 });
  expect(Object.keys(equalShare({ a: 1, b: undefined }, { a: 1 } as object))).toEqual(['a']);
});
