import type { LayoutNode } from '@/core/layout';
import { isRecord } from '@/core/records';

/** The template from which a node's children are made, one child for each record of the backend. */
export function templateOf({ attributes }: LayoutNode): LayoutNode {
  const template: unknown = attributes?.subComponentDetails;
  return isRecord(template) ? template : {};
}
