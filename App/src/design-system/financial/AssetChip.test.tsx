/*
 * Checks which of three changes a chip in a graph header shows: the live one, the one of the
 * graph's period, or the fixed 7 of the layout.
 */
import { expect, test } from 'vitest';
import { AssetChip } from './AssetChip';
import { draw } from './testing';

const graph = (graphType: string, percentChange?: number) => ({ graph: { graphType, percentChange } });

test.each([
  ['a day, live', { ...graph('1D', -0.4), live: 2 }, '2.00%'],
  ['a day, live and standing still', { ...graph('1D', -0.4), live: 0 }, '0.00%'],
  ['a day without a live change', graph('1D', -0.4), '0.40%'],
  ['a day without any', graph('1D'), ''],
  ['a week', { ...graph('1W', 12.5), live: -1 }, '12.50%'],
  ['a week that ended where it began', graph('1W', 0), '0.00%'],
  ['no period yet', { live: -1 }, '7.00%'],
])('over a graph of %s the chip shows "%s"', (_, state, change) => {
  // A result of 7.00% proves that the layout's value was used. A day without any change stays
  // empty instead of falling back to it.
  draw(
    <AssetChip percentChange={7} percentageStateKey="live" isGraphHeader timeIndexHighLowStateKey="graph" />,
    state,
  );
  expect(document.body.textContent).toBe(change);
});
