import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { AnyRecord } from '@/core/records';

/** A child as its container sees it. */
export type Child = ReactElement<AnyRecord & { node?: LayoutNode }>;

/** One flat list, without what draws nothing. */
export const childList = (children: ReactNode): Child[] =>
  Children.toArray(children).filter(isValidElement) as Child[];

/** What a child says of itself. One that the engine still has to feed carries its properties in its node. */
export const propsOf = ({ props }: Child): AnyRecord => ({ ...props.node?.attributes, ...props });

/** The child with properties of its container's, which reach the widget also where the engine feeds it first. */
export function withProps(child: Child, added: AnyRecord): Child {
  const { node } = child.props;
  return cloneElement(child, node ? { node: withAttributes(node, added) } : added);
}
