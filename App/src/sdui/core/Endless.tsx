import { useEffect } from 'react';
import type { LayoutNode } from '@/core/layout';
import { reportNode } from './checkNode';

/** In place of a node that holds itself, or so many others in each other that drawing them would never end. */
export function Endless({ node }: { node: LayoutNode }) {
  useEffect(() => reportNode(node, { message: 'nested without end' }), [node]);
  return null;
}
