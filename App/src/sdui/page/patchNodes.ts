import type { LayoutNode } from '@/core/layout';
import { own } from '@/core/records';

/**
 * What a screen changes in the server's layout, by the node's `componentIdentifier`, or else "#" with its `testId`, or
 * else its type; null removes it.
 */
export type Patches = Readonly<Record<string, (node: LayoutNode) => LayoutNode | null>>;

function patched(node: LayoutNode, patches: Patches): LayoutNode | null {
  // a layout may hold anything
  const { subComponents, componentIdentifier, attributes, type } = node ?? {};
  const children = Array.isArray(subComponents) ? patchNodes(subComponents, patches) : subComponents;
  const next = children === subComponents ? node : { ...node, subComponents: children };
  const patch =
    own(patches, componentIdentifier) ?? own(patches, `#${attributes?.testId}`) ?? own(patches, type);
  return patch ? patch(next) : next;
}

/** The layout with a few of its nodes changed. What holds no such node stays the same object, and is not drawn anew. */
export function patchNodes(nodes: readonly LayoutNode[], patches: Patches): readonly LayoutNode[] {
  const next = nodes.map((node) => patched(node, patches)).filter((node) => node !== null);
  return next.length === nodes.length && next.every((node, i) => node === nodes[i]) ? nodes : next;
}
