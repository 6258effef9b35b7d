import { type ReactNode, useContext, useMemo } from 'react';
import type { LayoutNode } from '@/core/layout';
import { distinct } from '@/core/lists';
import { isRecord } from '@/core/records';
import { useBatches } from '@/design-system/screens/useBatches';
import { type Place, ScreenContext, type ScreenState } from '@/sdui/core/nodeContext';
import { renderNode } from '@/sdui/core/renderNode';

/** A page with more nodes than this appears in steps, the first screenful at once. */
const SHORT = 30;

export interface ListOptions {
  place?: Place;
  /**
   * How many nodes appear at a time, and the milliseconds between two steps. `first` is the wait before the first step,
   * if that differs.
   */
  steps?: { size: number; wait: number; first?: number };
  /** The last nodes that are there from the start, as a footer is. */
  pinned?: number;
}

/** The elements of a page's own nodes, one for each node that is shown so far: containers count their children. */
export function useLayoutNodes(
  nodes: readonly LayoutNode[],
  { place, steps, pinned = 0 }: ListOptions = {},
): ReactNode[] {
  const end = nodes.length - pinned;
  const shown = useBatches(end, steps?.size ?? (end > SHORT ? 9 : SHORT), steps?.wait ?? 0, steps?.first);
  return useMemo(() => {
    const present = nodes.filter((node, i) => isRecord(node) && (i < shown || i >= end));
    const keys = distinct(present.map((node) => String(node.uid ?? node.componentIdentifier ?? node.type)));
    return present.map((node, i) => renderNode(node, keys[i]!, place, 'page'));
  }, [nodes, shown, end, place]);
}

/** Tells the data hooks of all nodes inside about the screen; what is not given stays as it is around. */
export function Screen({ children, ...facts }: Partial<ScreenState> & { children: ReactNode }) {
  const around = useContext(ScreenContext);
  const { route = around.route, refresh = around.refresh, isFocused = around.isFocused } = facts;
  const screen = useMemo(() => ({ route, refresh, isFocused }), [route, refresh, isFocused]);
  return <ScreenContext value={screen}>{children}</ScreenContext>;
}

/** Draws the nodes of a layout, wherever a screen wants them. */
export function LayoutNodes({
  nodes,
  place,
  steps,
  ...facts
}: { nodes: readonly LayoutNode[] } & Omit<ListOptions, 'pinned'> & Partial<ScreenState>) {
  const elements = useLayoutNodes(nodes, { place, steps });
  return <Screen {...facts}>{elements}</Screen>;
}
