/*
 * Measures how soon a page of 1,000 nodes paints and how long the browser is blocked afterwards.
 * The first paint runs without given steps, then the remaining widgets are awaited while long
 * tasks are collected. Drawing all nodes in one step is the baseline; it comes last, so that its
 * widgets and tasks stay out of the other two figures.
 */
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import type { Figure } from './figure';
import { ran } from './followers';
import { draw, show } from './harness';
import { nodes, prepare } from './largePage';

const wait = (ms?: number) => new Promise((done) => setTimeout(done, ms));

/** Milliseconds until the browser has painted what is drawn first. */
async function paint(steps?: { size: number; wait: number }): Promise<number> {
  await draw(() => null);
  const start = performance.now();
  await show(() => <LayoutNodes nodes={nodes} steps={steps} />);
  // Frame callbacks run before the browser paints, so the timeout that follows is what puts the
  // end of the measurement after the paint.
  await new Promise(requestAnimationFrame);
  await wait();
  return performance.now() - start;
}

/** On a fresh page, whose code has not run before, as when a user opens it. */
export async function firstScreen(): Promise<Figure[]> {
  prepare();
  const tasks: PerformanceEntry[] = [];
  new PerformanceObserver((list) => tasks.push(...list.getEntries())).observe({ type: 'longtask' });
  const measured = await paint();
  const painted = performance.now();
  // The counter is not reset here. Widgets drawn earlier on the same page would end this wait too
  // soon.
  while (ran.widgets < 1000) await wait();
  // An observer gets its entries with a delay; without this pause the last long tasks could be
  // missing.
  await wait(100);
  const later = tasks.filter((task) => task.startTime >= painted).map((task) => task.duration);
  return [
    { what: 'widgets drawn for 1,000 nodes', measured: ran.widgets, bound: { exactly: 1000 } },
    {
      what: 'first paint of 1,000 nodes, beside all at once',
      measured,
      baseline: await paint({ size: nodes.length, wait: 0 }),
      unit: 'ms',
      bound: { times: 1 },
    },
    { what: 'longest task after it', measured: Math.max(0, ...later), unit: 'ms', bound: { most: 50 } },
  ];
}
