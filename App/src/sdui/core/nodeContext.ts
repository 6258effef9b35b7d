import { createContext, type Key, type ReactNode, useContext, useMemo } from 'react';
import type { JsonRecord, LayoutNode } from '@/core/layout';

/** What a screen gives to the nodes that it draws. Nodes under one record share their elements: keep it stable. */
export interface Place {
  /** Every action of these nodes gets it as its third argument. */
  callBack?: (params: unknown) => void;
  /**
   * Asks for the next page of the query that feeds these nodes. Resolves with nothing if the nodes were replaced
   * meanwhile: the page does not follow the new ones.
   */
  fetchMore?: (options: { variables: Record<string, unknown> }) => unknown;
  /** Nodes with a query of their own do not take an answer that the client still holds. */
  isFresh?: boolean;
}

/** The renderer, handed to the nodes that feed themselves before they are drawn. */
export type Render = (node: LayoutNode | null | undefined, key: Key, place?: Place) => ReactNode;

export interface ScreenState {
  route: JsonRecord;
  /** True while the user has asked for fresh data: data hooks then fetch anew. */
  refresh: boolean;
  isFocused?: boolean;
}

/** What data hooks are told about the screen around their node. */
export const ScreenContext = createContext<ScreenState>({ route: {}, refresh: false });

/** The nodes, queries and pages from which the content around a node has come. */
export const SourcesContext = createContext<readonly unknown[]>([]);

/**
 * The sources of the content around a component, with this one added. Undefined when it is among them already: the
 * content would contain itself without end.
 */
export function useSources(source: unknown): readonly unknown[] | undefined {
  const around = useContext(SourcesContext);
  return useMemo(() => (around.includes(source) ? undefined : [...around, source]), [around, source]);
}
