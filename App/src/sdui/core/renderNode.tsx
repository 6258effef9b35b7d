import { createElement, type Key, type ReactElement, type ReactNode } from 'react';
import type { LayoutNode } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { findComponent, isOwnPart } from '@/sdui/kit/registries';
import { bindAction } from './bindAction';
import { reportNode } from './checkNode';
import { Endless } from './Endless';
import { FetchingNode } from './FetchingNode';
import { HookNode } from './HookNode';
import type { Place, Render } from './nodeContext';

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

function propsOf(node: LayoutNode, place: Place): AnyRecord {
  // the app's theme holds for every layout; only code chooses another
  const { theme: _, ...attributes } = node.attributes ?? {};
  const props: AnyRecord = { ...attributes, fetchMore: place.fetchMore };
  for (const [name, descriptor] of Object.entries(node.attributes?.actions ?? {})) {
    const bound = bindAction(descriptor, place);
    if (bound) props[name] = bound;
  }
  if (node.type === 'flatlistContainer') props.itemToRender = node.subComponents;
  if (node.eventDetails && Object.keys(node.eventDetails).length) props.eventDetails = node.eventDetails;
  props.onError = (details: AnyRecord) => reportNode(node, details);
  // React copies properties one by one: this one would become the prototype of all others
  Reflect.deleteProperty(props, '__proto__');
  return props;
}

/** Nodes that are nested deeper than this are not drawn. A browser fails at about four times as many levels. */
const DEEPEST = 100;
/** How many nodes are around the one that is drawn right now. */
let depth = 0;

function inside<T>(level: number, draw: () => T): T {
  const before = depth;
  depth = level;
  try {
    return draw();
  } finally {
    depth = before;
  }
}

/**
 * A renderer for each depth. A node that fetches its content draws it later, when `depth` says nothing about it any
 * more.
 */
const renderers = Array.from(
  { length: DEEPEST + 1 },
  (_, level): Render =>
    (node, key, place) =>
      inside(level, () => renderPlain(node, key, place)),
);

/** The node's widget with its properties, actions and children; nothing for a type that nobody registered. */
export function renderPlain(node: LayoutNode | null | undefined, key: Key, place = ANYWHERE): ReactNode {
  if (!node || node.attributes?.isHide === true) return null;
  const elements = elementsOf(place);
  const known = elements.get(node);
  if (known?.key === String(key)) return known;
  const Widget = findComponent(node.type);
  if (!Widget) return null;

  if (depth === DEEPEST) return <Endless key={key} node={node} />;

  const { subComponents } = node;
  const children: ReactNode =
    Array.isArray(subComponents) && subComponents.length
      ? inside(depth + 1, () =>
          subComponents.map((child: LayoutNode, i) => renderNode(child, child?.uid ?? i, place)),
        )
      : (node.attributes?.text as ReactNode);
  const props = { ...propsOf(node, place), key };
  // a third argument, even an empty one, would hide the `children` among the attributes
  const element = children == null ? createElement(Widget, props) : createElement(Widget, props, children);
  elements.set(node, element);
  return element;
}

/**
 * Draws a node: as it is, or with the content that its query or data hook brings. To be kept live, a node inside
 * another one must also set `nestedRealtime`.
 */
export function renderNode(
  node: LayoutNode | undefined,
  key: Key,
  place = ANYWHERE,
  level: 'page' | 'nested' = 'nested',
): ReactNode {
  if (!node || (level === 'nested' && isOwnPart(node.componentIdentifier))) return null;
  const live = node.dataFetchType === 'REALTIME' && (level === 'page' || node.nestedRealtime);
  if (node.hookType === 'DYNAMIC' || live) {
    const hook = node.hookIdentifier ?? node.componentIdentifier ?? '';
    return <HookNode key={`${key}|${hook}`} hook={hook} node={node} render={renderers[depth]!} />;
  }
  if (node.dataFetchType && node.dataFetchDetails?.query)
    return <FetchingNode key={key} node={node} render={renderers[depth]!} networkOnly={place.isFresh} />;
  return renderPlain(node, key, place);
}
