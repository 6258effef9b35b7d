/*
 * Drives afterCheck from following.ts with lists of answers and compares the bar and the end of
 * the wait with a table. Each row begins from begun, so its first answer adds to 20 percent. A
 * separate test checks deadlineFrom.
 */
import { expect, test } from 'vitest';
import { afterCheck, begun, deadlineFrom, type OrderRecord } from './following';

/** How far the bar is after some answers, and whether the last of them ends the wait. */
function after(order: OrderRecord, ...answers: (string | undefined)[]) {
  const end = answers.reduce(
    (followed, status) => afterCheck(followed, order, status, status === 'LATE'),
    begun,
  );
  return [Math.round(end.progress), end.isOver];
}

// With an empty order one answer adds 100 * 400 / 3000, about 13.3, so 20 becomes 33. A timeout of
// 10000 gives a step of 4, hence 24. Thirty pending answers go on; the thirty-first ends the wait.
test.each<[OrderRecord, (string | undefined)[], number, boolean]>([
  [{}, [undefined], 33, false],
  [{}, [undefined, 'PENDING', 'PENDING'], 60, false],
  [{ polling_frequency: '1000', polling_timeout: '3000' }, [undefined, 'PENDING', 'PENDING'], 120, false],
  [{ polling_timeout: 10_000 }, [undefined], 24, false],
  [{ polling_frequency: 400, polling_timeout: 800 }, [undefined], 33, false],
  [{ polling_frequency: 5000, polling_timeout: 3000 }, [undefined], 33, false],
  [{}, [undefined, 'SUCCESS'], 100, true],
  [{}, [undefined, 'FAILED'], 100, true],
  [{}, [undefined, 'LATE'], 47, true],
  [{}, Array(30).fill('PENDING'), 100, false],
  [{}, Array(31).fill('PENDING'), 100, true],
])('an order of %j is told %j: %d %, at an end: %s', (order, answers, progress, isOver) => {
  // A precision of -1 accepts any difference below 5.
  expect(after(order, ...answers)).toEqual([expect.closeTo(progress, -1), isOver]);
});

test('the wait ends three seconds after the start of the current second', () => {
  expect([5000, 5001, 5999].map((now) => deadlineFrom(now))).toEqual([8000, 8000, 8000]);
});
