import { useEffect } from 'react';
import type { LayoutNode } from '@/core/layout';
import { reportNode } from './checkNode';

/** Takes the place of a node that contains itself or is nested too deeply: draws nothing, and reports it. */
export function Endless({ node }: { node: LayoutNode }) {
  useEffect(() => reportNode(node, { message: 'nested without end' }), [node]);
  return null;
}
