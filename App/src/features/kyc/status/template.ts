import type { LayoutNode } from '@/core/layout';
import { isRecord } from '@/core/records';

/** From which a node's children are made, one for each record that the backend has. */
export function templateOf({ attributes }: LayoutNode): LayoutNode {
  const template: unknown = attributes?.subComponentDetails;
  return isRecord(template) ? template : {};
}
