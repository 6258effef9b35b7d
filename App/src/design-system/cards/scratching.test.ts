/*
 * Feeds strokes to `Scratching` and compares the wiped share in whole per cent.
 */
import { expect, test } from 'vitest';
import { Scratching } from './scratching';

type Points = readonly (readonly [x: number, y: number])[];

/** How many per cent of a card of 280 by 280 are wiped by strokes through these points. */
function wiped(...strokes: readonly Points[]) {
  // Gives 14 by 14 cells, 196 in all.
  const scratching = new Scratching(280, 280);
  for (const [[x, y] = [0, 0], ...others] of strokes) {
    scratching.begin({ x, y });
    for (const [x, y] of others) scratching.moveTo({ x, y });
  }
  return Math.round(scratching.share * 100);
}

const line = (y: number): Points => [
  [0, y],
  [280, y],
];

// A touch in the middle covers 4 of 196 cells, about 2%. A line covers two rows, 28 cells or 14%,
// and wiping it again adds nothing. Two separate touches give 8 cells, as the way between them
// stays covered.
test('the brush wipes its whole way, however few points of it are reported', () => {
  const slowly: Points = Array.from({ length: 57 }, (_, i) => [i * 5, 140]);
  expect({
    touch: wiped([[140, 140]]),
    quick: wiped(line(140)),
    slow: wiped(slowly),
    twice: wiped(line(140), line(140)),
    lifted: wiped([[20, 140]], [[260, 140]]),
    beside: wiped([
      [-100, -100],
      [-100, 400],
    ]),
    all: wiped(...[20, 60, 100, 140, 180, 220, 260].map(line)),
  }).toEqual({ touch: 2, quick: 14, slow: 14, twice: 14, lifted: 4, beside: 0, all: 100 });
});
