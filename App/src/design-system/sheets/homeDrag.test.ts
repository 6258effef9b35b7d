import { expect, test } from 'vitest';
import { beginDrag, followDrag, type Places, settle } from './homeDrag';

const TRAVEL = 400;

test.each([
  [-150, false, 0, 225],
  [-250, false, -TRAVEL, 225],
  [-150, true, -TRAVEL, 300],
])('released at %d, thrown up: %s, a sheet stops at %d in %d ms', (sheet, isThrownUp, to, duration) => {
  expect(settle(sheet, TRAVEL, isThrownUp, 300)).toEqual({ to, duration });
});

/** The places of the parts after a drag. `ways` are the distances of the finger from its start. */
function dragged(start: Partial<Places>, ways: readonly number[], mayRefresh = true) {
  let now: Places = { sheet: 0, content: 0, pull: 0, ...start };
  let drag = beginDrag(now, TRAVEL, mayRefresh);
  for (const way of ways) [drag, now] = followDrag(drag, way, now, TRAVEL);
  return now;
}

test.each<[string, Partial<Places>, readonly number[], Partial<Places>]>([
  ['a pull', {}, [80], { pull: 80 }],
  ['a long pull', {}, [300], { pull: 200 }],
  ['up', {}, [-100, -300], { sheet: -300 }],
  ['up, then down: no pull any more', {}, [-100, 150], { sheet: 0, pull: 0 }],
  ['up from the middle, which scrolls nothing yet', { sheet: -300 }, [-200], { sheet: -TRAVEL, content: 0 }],
  ['through the content, once raised', { sheet: -TRAVEL }, [-250], { sheet: -TRAVEL, content: -250 }],
  [
    'back to the start of the content, and on with the sheet',
    { sheet: -TRAVEL, content: -100 },
    [50, 100, 160],
    { sheet: -340, content: 0 },
  ],
  ['down from the middle of the content', { content: -50 }, [80], { pull: 0 }],
])('%s', (_, start, ways, end) => {
  expect(dragged(start, ways)).toMatchObject(end);
});

test('while a refresh runs, a drag pulls nothing', () => {
  expect(dragged({ pull: 100 }, [80], false)).toMatchObject({ pull: 100, sheet: 0 });
});
