import { useEffect, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { useForeground } from '@/core/react/focus';

/** Seconds for a page whose value is no valid time, and for a page without any. */
const UNCLEAR = 240;
const UNTOLD = 100;

/** For how many seconds the price on a page holds: its button says so, or the offer that led there. */
export function lifetimeOf(nodes: readonly LayoutNode[], offered?: unknown): number {
  const told = nodes
    .filter(({ type }) => type === 'button')
    .map(({ attributes }) => attributes?.forceRefreshAfterInSec)
    .find(Boolean);
  const seconds = parseAmount(told || offered || UNTOLD) ?? 0;
  return seconds > 0 ? seconds : UNCLEAR;
}

/** Whether the moment has passed. Time in the background, where clocks may sleep, counts. */
export function useIsPast(moment: number): boolean {
  const isActive = useForeground();
  const [passed, setPassed] = useState<number>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back looks at the clock
  useEffect(() => {
    if (moment === Number.POSITIVE_INFINITY) return undefined;
    const timer = setTimeout(setPassed, moment - Date.now(), moment);
    return () => clearTimeout(timer);
  }, [moment, isActive]);
  return passed === moment;
}
