import { useState, useSyncExternalStore } from 'react';
import type { Tick } from '@/charts/model/live';
import type { Point } from '@/charts/model/points';
import { equalShare } from '@/core/records';
import { isSameSeries, type Plot, plotOf, type Series, withTick } from './plot';

/**
 * What a chart shows at the moment. Each part of the chart watches only what it draws, so that a live price moves the
 * line and nothing else.
 */
export class PlotState {
  plot: Plot;
  /** Prices that came after the series. */
  #live: readonly Point[] = [];
  #latest: Tick | undefined;
  readonly #watchers = new Set<() => void>();

  constructor(series: Series) {
    this.plot = plotOf(series, []);
  }

  /** `isLive` tells whether the live price belongs to this series, too. */
  show(series: Series, isLive: boolean) {
    if (!isLive) this.#latest = undefined;
    if (isSameSeries(series, this.plot.series)) return;
    this.#live = this.#latest ? withTick([], series, this.#latest) : [];
    this.#turnTo(plotOf(series, this.#live));
  }

  add(tick: Tick) {
    const { series, lines } = this.plot;
    this.#latest = tick;
    const live = withTick(this.#live, series, tick);
    if (live === this.#live) return;
    this.#live = live;
    this.#turnTo(plotOf(series, live, lines[0]?.scale));
  }

  #turnTo(plot: Plot) {
    this.plot = plot;
    for (const changed of this.#watchers) changed();
  }

  watch = (changed: () => void) => {
    this.#watchers.add(changed);
    return () => void this.#watchers.delete(changed);
  };
}

/** Reads a part of the plot, and renders the component again only when that part has changed. */
export function usePlot<T>(state: PlotState, select: (plot: Plot) => T): T {
  const [kept] = useState({ value: undefined as T | undefined });
  return useSyncExternalStore(state.watch, () => {
    const value = equalShare(kept.value, select(state.plot)) as T;
    kept.value = value;
    return value;
  });
}
