import {
  Children,
  cloneElement,
  createElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { AnyRecord } from '@/core/records';

/** A child as its container sees it. */
export type Child = ReactElement<AnyRecord & { node?: LayoutNode }>;

/** The children as one flat list, without empty ones. */
export const childList = (children: ReactNode): Child[] =>
  Children.toArray(children).filter(isValidElement) as Child[];

const Nothing = () => null;

/** The same list, in which a child that draws nothing keeps its place: each belongs to a tab. */
export const placedChildren = (children: ReactNode): Child[] =>
  childList(Children.map(children, (child) => (isValidElement(child) ? child : createElement(Nothing))));

/** Whether the child only keeps a place. */
export const isNothing = ({ type }: Child) => type === Nothing;

/** The properties of a child. A child that the engine still has to build has them in its node. */
export const propsOf = ({ props }: Child): AnyRecord => ({ ...props.node?.attributes, ...props });

/** Adds properties to a child. They also reach the widget if the engine still has to build it from its node. */
export function withProps(child: Child, added: AnyRecord): Child {
  const { node } = child.props;
  return cloneElement(child, node ? { node: withAttributes(node, added) } : added);
}
