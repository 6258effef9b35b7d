import type { LayoutNode } from '@/core/layout';
import { tryAgain } from '@/sdui/kit/tryAgain';

/** Placeholders while the options load, or a button to try again. */
export const outlines = (width: string, retry: false | (() => unknown)): readonly LayoutNode[] =>
  retry
    ? [tryAgain(retry)]
    : Array(4).fill({
        type: 'shimmer',
        attributes: { style: { width, height: 48, margin: 14, borderRadius: 12 } },
      });
