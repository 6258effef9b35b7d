import { createElement, type Key, type ReactElement, type ReactNode } from 'react';
import type { ActionDescriptor, LayoutNode } from '@/core/layout';
import { type AnyRecord, isRecord } from '@/core/records';
import { findAction, findComponent, isOwnPart } from '@/sdui/kit/registries';
import { runAction } from '@/sdui/kit/runAction';
import { reportNode } from './checkNode';
import { FetchingNode } from './FetchingNode';
import { HookNode } from './HookNode';
import type { Place } from './nodeContext';
import { bindOrder, isOrder } from './orders';

const ANYWHERE: Place = {};

/** Layouts never change in place, so the element of a node serves until a new node takes its place. */
const drawn = new WeakMap<Place, WeakMap<LayoutNode, ReactElement>>();

function elementsOf(place: Place) {
  let elements = drawn.get(place);
  if (!elements) {
    elements = new WeakMap();
    drawn.set(place, elements);
  }
  return elements;
}

function bind(descriptor: ActionDescriptor | null, place: Place) {
  if (!isRecord(descriptor)) return undefined;
  if (isOrder(descriptor)) return bindOrder(descriptor, place);
  if (typeof descriptor.name === 'function') return descriptor.name;
  if (!findAction(descriptor.name)) return undefined;
  return (value?: unknown) => runAction(descriptor.name, descriptor, value, place.callBack);
}

function propsOf(node: LayoutNode, place: Place): AnyRecord {
  const props: AnyRecord = { ...node.attributes, fetchMore: place.fetchMore };
  for (const [name, descriptor] of Object.entries(node.attributes?.actions ?? {})) {
    const bound = bind(descriptor, place);
    if (bound) props[name] = bound;
  }
  if (node.type === 'flatlistContainer') props.itemToRender = node.subComponents;
  if (node.eventDetails && Object.keys(node.eventDetails).length) props.eventDetails = node.eventDetails;
  props.onError = (details: AnyRecord) => reportNode(node, details);
  // React copies properties one by one: this one would become the prototype of all others
  Reflect.deleteProperty(props, '__proto__');
  return props;
}

/** The node's widget with its properties, actions and children; nothing for a type that nobody registered. */
export function renderPlain(node: LayoutNode | null | undefined, key: Key, place = ANYWHERE): ReactNode {
  if (!node || node.attributes?.isHide === true) return null;
  const elements = elementsOf(place);
  const known = elements.get(node);
  if (known?.key === String(key)) return known;
  const Widget = findComponent(node.type);
  if (!Widget) return null;

  const { subComponents } = node;
  const children: ReactNode =
    Array.isArray(subComponents) && subComponents.length
      ? subComponents.map((child: LayoutNode | null, i) => renderNode(child, child?.uid ?? i, place))
      : (node.attributes?.text as ReactNode);
  const props = { ...propsOf(node, place), key };
  // an argument, though empty, would hide the children that the attributes name
  const element = children == null ? createElement(Widget, props) : createElement(Widget, props, children);
  elements.set(node, element);
  return element;
}

/**
 * Draws a node: by itself, by the query that it names, or by the data hook that feeds it. A page's own nodes
 * count as live where deeper ones must ask for it.
 */
export function renderNode(
  node: LayoutNode | null | undefined,
  key: Key,
  place = ANYWHERE,
  level: 'page' | 'nested' = 'nested',
): ReactNode {
  if (!node || isOwnPart(node.componentIdentifier)) return null;
  const live = node.dataFetchType === 'REALTIME' && (level === 'page' || node.nestedRealtime);
  if (node.hookType === 'DYNAMIC' || live) {
    const hook = node.hookIdentifier ?? node.componentIdentifier ?? '';
    return <HookNode key={`${key}|${hook}`} hook={hook} node={node} render={renderPlain} />;
  }
  if (node.dataFetchType && node.dataFetchDetails?.query)
    return <FetchingNode key={key} node={node} render={renderPlain} />;
  return renderPlain(node, key, place);
}
