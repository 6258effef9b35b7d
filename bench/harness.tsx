import { type ReactNode, useSyncExternalStore } from 'react';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { store } from '@/data/store/store';
import { median } from './figure';

const live = new LiveState(store);
let shown: ReactNode = null;
let showAnew = () => {};
const watch = (changed: () => void) => {
  showAnew = changed;
  return () => {};
};

/** The page of the benchmark: whatever a figure shows. */
export const Stage = () => {
  const element = useSyncExternalStore(watch, () => shown);
  return <LiveContext value={live}>{element}</LiveContext>;
};

/** Milliseconds to build an element and draw it. React draws such a change before the task ends. */
export async function show(build: () => ReactNode): Promise<number> {
  const start = performance.now();
  shown = build();
  showAnew();
  await null;
  return performance.now() - start;
}

/** Milliseconds to build an element and draw it on an empty page, after a garbage collection. */
export async function draw(build: () => ReactNode): Promise<number> {
  await show(() => null);
  (globalThis as { gc?: () => void }).gc?.();
  return show(build);
}

/** Milliseconds of one write to the store, with all that the page then draws. */
export async function writing(page: ReactNode, write: (n: number) => void, writes = 50): Promise<number> {
  await draw(() => page);
  const start = performance.now();
  for (let n = 0; n < writes; n++) {
    write(n);
    await null;
  }
  return (performance.now() - start) / writes;
}

type Measure = () => Promise<number>;

/** The medians of both, measured in turns after a warm-up. Both must draw the same. */
export async function compare(subject: Measure, baseline: Measure) {
  const times: { measured: number; baseline: number }[] = [];
  for (let round = -2; round < 5; round++) {
    const measured = await subject();
    const text = document.body.textContent;
    const both = { measured, baseline: await baseline() };
    if (!text || text !== document.body.textContent) throw new Error('the baseline draws something else');
    if (round >= 0) times.push(both);
  }
  return {
    measured: median(times.map((both) => both.measured)),
    baseline: median(times.map((both) => both.baseline)),
  };
}
