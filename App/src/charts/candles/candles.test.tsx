/*
 * Checks the candle chart from the arithmetic of its view up to its use by keyboard. The functions
 * for the view, the price scale, the outlines and the parsing get numbers small enough to work out
 * by hand. The last test renders the whole chart and reads what its slider and its bubble tell.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { Candle } from '@/charts/model/points';
import { CandleChart } from './CandleChart';
import { parseCandles } from './parseCandles';
import { candleAt, outlineOf, reachOf, viewOf, viewWith, zoomed } from './view';

const HOUR = 3_600_000;
const MORNING = new Date(2024, 2, 4, 10, 30).getTime();
/**
 * Each candle lies 1 above the one before, so a price gives away its index: a high of 198 is 103 +
 * 95, the newest of 96.
 */
const candle = (i: number): Candle => ({
  time: MORNING + i * HOUR,
  open: 100 + i,
  high: 103 + i,
  low: 98 + i,
  close: 101 + i,
});
const candles = Array.from({ length: 96 }, (_, i) => candle(i));

// Zooming by 1.25 shrinks the span from 50 to 40 and moves the start by half of the lost 10, to
// 25, so what was in the middle stays there. To show candle 60 whole, a span of 50 must start at
// 60 + 1 - 50 = 11.
test.each([
  ['shows at most 50', viewOf({ start: 96, span: 96 }, 96), { start: 46, span: 50 }],
  ['shows at least 40', viewOf({ start: 10, span: 3 }, 96), { start: 10, span: 40 }],
  ['ends with the first', viewOf({ start: -7, span: 45 }, 96), { start: 0, span: 45 }],
  ['shows a short series whole', viewOf({ start: 5, span: 3 }, 9), { start: 0, span: 9 }],
  [
    'leaves the candle between the fingers',
    zoomed({ start: 20, span: 50 }, 1.25, 0.5, 96),
    { start: 25, span: 40 },
  ],
  ['zooms no further at an edge', zoomed({ start: 0, span: 50 }, 0.5, 0.5, 96), { start: 0, span: 50 }],
  ['follows to an older candle', viewWith(7, { start: 46, span: 50 }, 96), { start: 7, span: 50 }],
  ['follows to a newer one', viewWith(60, { start: 7, span: 50 }, 96), { start: 11, span: 50 }],
  ['stays with one that is seen', viewWith(20, { start: 7, span: 50 }, 96), { start: 7, span: 50 }],
])('the view %s', (_, view, expected) => expect(view).toEqual(expected));

test('a finger beside the candles chooses the nearest one', () => {
  const view = { start: 46, span: 50 };
  // The limit is the whole series, not the view: 46 - 5 gives 41, left of the view, while 46 + 60
  // = 106 is cut to the last index, 95.
  expect([-0.1, 0.5, 1.2].map((at) => candleAt(at, view, 96))).toEqual([41, 71, 95]);
});

test('the price scale fits all visible candles, also those that are cut by the edges', () => {
  expect(reachOf(candles, { start: 46.5, span: 40 })).toEqual({ min: 98 + 46, max: 103 + 86 });
  // A start just below 0 rounds down to -1, where there is no candle, so the loop has to begin at
  // 0 instead.
  expect(reachOf(candles, { start: -1e-9, span: 40 })).toEqual({ min: 98, max: 103 + 39 });
  const still = { time: 1, open: 50, high: 50, low: 50, close: 50 };
  expect(reachOf([still], { start: 0, span: 1 })).toEqual({ min: 49.5, max: 50.5 });
});

test('a candle is drawn as a wick with a body, together with the others of its direction', () => {
  const falling = { time: 1, open: 8, high: 10, low: 0, close: 4 };
  const draw = (isRising: boolean) =>
    outlineOf([falling], isRising, { start: 0, span: 1 }, { min: 0, max: 10 }, { width: 100, height: 50 });
  // The body has its greatest width, 12, and so starts at 50 - 6 = 44. On a scale from 0 to 10
  // over 50 pixels, the open of 8 lies 10 from the top and the close of 4 lies 30, which makes it
  // 20 tall.
  expect(draw(false)).toBe('M49.5 0.0h1.0v50.0h-1.0zM44.0 10.0h12.0v20.0h-12.0z');
  expect(draw(true)).toBe('');
});

test('a candle that lacks one of its prices is left out', () => {
  const answer = {
    x: [1727427600, 1727431200000],
    open: ['1,000.5', 2],
    close: [1, 2],
    shadowH: [3, 4],
    shadowL: [0, null],
  };
  // Seconds become milliseconds, and a low of 0 counts as a price. The second candle drops out
  // because its low is null.
  expect(parseCandles(answer)).toEqual([{ time: 1727427600000, open: 1000.5, high: 3, low: 0, close: 1 }]);
  expect(parseCandles({})).toEqual([]);
  const dated = { x: ['2024-03-04T05:00:00.000Z', 'soon'], open: [1, 1], close: [1, 1], shadowH: [1, 1] };
  expect(parseCandles({ ...dated, shadowL: [1, 1] }).map(({ time }) => time)).toEqual([1709528400000]);
});

test('arrow keys tell the prices of each candle, from the newest on; a new series begins anew', async () => {
  const { rerender } = render(<CandleChart candles={candles} decimals={2} label="Bitcoin, 1D" />);
  const chart = screen.getByRole('slider', {
    name: /^Bitcoin, 1D: from ₹100\.00 .*lowest ₹98\.00, highest ₹198\.00/,
  });
  // With none chosen, the slider stands one past the end, at 96, so the first step down lands on
  // candle 95.
  fireEvent.keyDown(chart, { key: 'ArrowLeft' });
  await screen.findByText('₹198.00');
  fireEvent.keyDown(chart, { key: 'Home' });
  await screen.findByText('4 MAR 24, 10:30 am');
  expect(chart.getAttribute('aria-valuetext')).toBe('High ₹103.00, Low ₹98.00, Time 4 MAR 24, 10:30 am');

  // Another list mounts the candles anew, which drops the choice and the bubble with it.
  rerender(<CandleChart candles={candles.slice(50)} decimals={2} />);
  expect(screen.queryByText('Time')).toBeNull();
});
