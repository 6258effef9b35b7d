import type { ActionDescriptor, LayoutNode } from '@/core/layout';
import { type AnyRecord, isRecord, readPath, recordsIn } from '@/core/records';

/** A page of the server, whichever of its spellings the answer uses. */
export interface ServerLayout {
  /** The name by which other screens ask this one to load again. */
  name: string;
  nodes: readonly LayoutNode[];
  /** Options of the page itself. */
  attributes: AnyRecord;
  /** Actions that run when the page arrives. */
  onInit: readonly ActionDescriptor[];
}

/** Reads a page from an answer. Undefined when the answer is no layout. */
export function readPage(answer: unknown): ServerLayout | undefined {
  const layout = isRecord(answer) && isRecord(answer.pageLayout) ? answer.pageLayout : answer;
  if (!isRecord(layout)) return undefined;
  const { pageName, page_name, pagename, components, pageAttributes, onInit } = layout;
  return {
    name: String(pageName ?? page_name ?? pagename ?? ''),
    // a page without nodes may exist only for its first actions
    nodes: recordsIn(components),
    attributes: isRecord(pageAttributes) ? pageAttributes : {},
    onInit: recordsIn(readPath(onInit, 'actions')),
  };
}
