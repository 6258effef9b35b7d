/*
 * Measures the line chart in three ways: what a live price changes on the page, whether moving the
 * cursor makes React render, and how long 10,000 prices take beside a bare SVG path. A separate
 * function times the frames while one line turns into another. The first two figures are counts,
 * so the page must be at rest before counting starts. Each count is guarded by an error if nothing
 * moved, because a chart that ignores its input would otherwise look perfect.
 */
import type { ReactNode } from 'react';
import Svg, { Path } from 'react-native-svg';
import { LineChart } from '@/charts/line/LineChart';
import { coinPrice } from '@/charts/model/live';
import type { Point } from '@/charts/model/points';
import { sleep } from '@/core/async';
import { setEntries } from '@/data/store/entries';
import { type Figure, median } from './figure';
import { draw, show } from './harness';

const MINUTE = 60_000;
const size = { width: 310, height: 309 };

/** A price that wanders, in each series another way. */
function wander(count: number, series: number): readonly Point[] {
  let price = 5_600_000;
  return Array.from({ length: count }, (_, i) => {
    // Sines in place of random numbers give the same prices at each run. At i = 0 the sine is 0,
    // so a series starts at exactly 5,600,000.
    price *= 1 + 0.001 * Math.sin(i * series) * Math.cos(i * 0.7);
    // Points are a minute apart and end one minute ago: with 288 points the first is 288 minutes
    // old.
    return { price, time: Date.now() - (count - i) * MINUTE };
  });
}

const chart = (points: readonly Point[]) => (
  <LineChart
    lines={[{ points, colour: '#54A336' }]}
    live={coinPrice('coin')}
    look={{ symbol: '₹', decimals: 2 }}
    hasTimes
    isToday
    height={385}
  />
);

/** The baseline: the same line as a bare SVG path. */
function bare(points: readonly Point[]) {
  const prices = points.map(({ price }) => price);
  // Reducing in pairs avoids passing 10,000 arguments to one call of Math.min or Math.max.
  const [low, high] = [prices.reduce((a, b) => Math.min(a, b)), prices.reduce((a, b) => Math.max(a, b))];
  const corners = prices.map((price, i) => {
    const x = (i / (prices.length - 1)) * size.width;
    // SVG counts y from the top, so the highest price gets 0 and the lowest 309. At least two
    // different prices are needed, or the division is by zero.
    return `${x.toFixed(1)} ${(((high - price) / (high - low)) * size.height).toFixed(1)}`;
  });
  return (
    <Svg {...size}>
      <Path d={`M${corners.join('L')}`} stroke="#54A336" strokeWidth={2} fill="none" />
    </Svg>
  );
}

/**
 * Takes the first path that has any drawing data, and expects the page to hold one.
 */
const line = () => [...document.querySelectorAll('path')].find((path) => path.getAttribute('d'))!;

/** Milliseconds until the line has its place on the page. */
async function placed(build: () => ReactNode): Promise<number> {
  await draw(() => null);
  const start = performance.now();
  await show(build);
  // Asking for the box makes the browser work out the geometry now, so that this work falls within
  // the measured time.
  line().getBBox();
  return performance.now() - start;
}

async function inComparison(): Promise<Figure> {
  const points = wander(10_000, 3);
  const times = { measured: [] as number[], baseline: [] as number[] };
  // the first rounds are a warm-up
  for (let round = -4; round < 9; round++) {
    // Both are measured in the same round, so a slow spell of the machine affects them alike. Of
    // the nine rounds kept, the median is the fifth value in order.
    const both = [await placed(() => chart(points)), await placed(() => bare(points))] as const;
    if (round < 0) continue;
    times.measured.push(both[0]);
    times.baseline.push(both[1]);
  }
  const [measured, baseline] = [median(times.measured), median(times.baseline)];
  const what = 'a chart of 10,000 prices, beside a bare path';
  return { what, measured, baseline, unit: 'ms', bound: { times: 2 } };
}

/** What changes on the page meanwhile. */
async function changedBy(act: () => void): Promise<Set<Node>> {
  // A set, because an animation changes the same node many times and each node is to count once.
  const changed = new Set<Node>();
  const observer = new MutationObserver((all) => {
    for (const { target } of all) changed.add(target);
  });
  observer.observe(document.body, { subtree: true, attributes: true, childList: true, characterData: true });
  act();
  // The changes of an animation arrive over many frames; a shorter wait could miss some of the
  // nodes.
  await sleep(1000);
  observer.disconnect();
  return changed;
}

/** How often React has rendered something. `npm run bench` counts it, in place of React's developer tools. */
declare const drawings: number;

export async function lines(): Promise<Figure[]> {
  const points = wander(288, 3);
  const { price } = points.at(-1)!;
  // The live price starts at the last point of the line, so the first drawing has no jump to make.
  setEntries({ allCoins: { coin: { buy_rate: price } } });
  await draw(() => chart(points));
  // Lets the chart settle, since movements left over from the first drawing would be counted as
  // changes by the price.
  await sleep(1000);
  // A tiny step: 5,600,000 would become 5,599,944.
  const changed = await changedBy(() => setEntries({ allCoins: { coin: { buy_rate: price * 0.99999 } } }));
  if (!changed.has(line())) throw new Error('the line stands still');

  const plot = document.querySelector('[role=slider]')!;
  // a simulated pointer cannot be captured
  plot.setPointerCapture = () => {};
  const { left, top } = plot.getBoundingClientRect();
  const told = () => document.querySelector('input')?.value;
  // Both are read before the first move: the render count to subtract, the text of the input to
  // prove that the cursor moved.
  const [before, first] = [drawings, told()];
  for (let x = 0; x < 300; x++) {
    const place = { clientX: left + x, clientY: top + 100 };
    plot.dispatchEvent(new PointerEvent('pointermove', { ...place, bubbles: true, pointerType: 'mouse' }));
    // A frame after every tenth move, 30 in all, gives work that waits for a frame the chance to
    // run and be counted.
    if (x % 10 === 0) await new Promise(requestAnimationFrame);
  }
  if (told() === first) throw new Error('the cursor stands still');
  // Must be read before inComparison, which renders charts of its own.
  const drawn = drawings - before;
  return [
    {
      what: 'changed by a live price: line, end and its ring',
      measured: changed.size,
      bound: { exactly: 3 },
    },
    {
      what: 'drawings while the cursor moves over a chart',
      measured: drawn,
      bound: { exactly: 0 },
    },
    await inComparison(),
  ];
}

/** Milliseconds from frame to frame while one line after the other turns into the next. */
export async function turning(): Promise<number> {
  // The lengths differ widely, so the lines do not match point for point when one turns into the
  // next.
  const series = [wander(288, 3), wander(10_000, 5), wander(30, 7)];
  await draw(() => chart(series[0]!));
  await sleep(500);
  let frames = 0;
  let isOver = false;
  // Counts frames independently of the chart. It asks for the next one until isOver is set, and
  // would otherwise run on after the measurement.
  requestAnimationFrame(function next() {
    frames += 1;
    if (!isOver) requestAnimationFrame(next);
  });
  const start = performance.now();
  for (let turn = 1; turn <= 9; turn++) {
    // Nine turns go three times round the series: 1, 2, 0 and so on.
    await show(() => chart(series[turn % 3]!));
    await sleep(300);
  }
  isOver = true;
  return (performance.now() - start) / frames;
}
