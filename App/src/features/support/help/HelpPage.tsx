import { useMemo } from 'react';
import type { LayoutNode } from '@/core/layout';
import { isRecord, own } from '@/core/records';
import { type PageOptions, PageView } from '@/sdui/page/ServerPage';
import type { ServerPageState } from '@/sdui/page/useServerPage';
import { usePlaceInHelp } from './usePlaceInHelp';

interface HelpPageProps extends PageOptions {
  page: ServerPageState;
  /** The asset class that the page is about. */
  asset?: string;
  /** What of the page this user gets. Unlike `patches` it sees the page's own nodes only, not those within them. */
  select?: (nodes: readonly LayoutNode[]) => readonly LayoutNode[];
}

/** The header is the second node, after the one that logs the opening. */
const body = { horizontalPadding: 'sm', shimmerType: 'market', stickyHeaderIndex: 2 } as const;

/** A page of the help centre. */
export function HelpPage({ page, asset, select, ...options }: HelpPageProps) {
  usePlaceInHelp(asset, page.answer.logServiceEvent);
  const { layout } = page;
  const shown = useMemo(
    () => (layout && select ? { ...layout, nodes: select(layout.nodes) } : layout),
    [layout, select],
  );
  return <PageView page={{ ...page, layout: shown }} body={body} {...options} />;
}

const instances = { 'mutual-funds': 'mutual_fund', 'fixed-deposit': 'fixed_deposit' };

/** Sends the event for opening a help page to the analytics account of its asset class. */
export const tellingInstanceOf = (asset: string | undefined) => ({
  loadPageEvent(node: LayoutNode): LayoutNode {
    const tenant = own(instances, asset);
    const eventDetails = node.eventDetails ?? node.attributes?.eventDetails;
    return tenant && isRecord(eventDetails) ? { ...node, eventDetails: { ...eventDetails, tenant } } : node;
  },
});
