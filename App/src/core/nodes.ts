import type { ActionRequest, AttributesOf, ComponentKey, DetailsFor, HookName, TypedNode } from './layout';

// The parts that layouts in code are put together from: built-in pages, samples, and the pages of the sandbox.

export const node = <K extends ComponentKey>(
  type: K,
  attributes?: AttributesOf<K>,
  ...subComponents: TypedNode[]
): TypedNode => ({ type, attributes: { ...attributes } as TypedNode['attributes'], subComponents });

export const text = (words: string, look?: AttributesOf<'text'>) => node('text', { text: words, ...look });
/** A pale text, for less important words. */
export const note = (words: string, look?: AttributesOf<'text'>) =>
  text(words, { variant: 'body', color: 'grey01_black04', ...look });

export const box = (attributes: AttributesOf<'cardContainer'>, ...nodes: TypedNode[]) =>
  node('cardContainer', { radius: 'zero', ...attributes }, ...nodes);

export const button = (title: string, onClick: ActionRequest, look?: AttributesOf<'button'>) =>
  node('button', { title, isButtonFluid: true, ...look, actions: { onClick } });

export const backArrow = node('icon', {
  name: 'left_arrow_white',
  accessibilityLabel: 'Back',
  isPadding: true,
  actions: { onClick: { name: 'goBack' } },
});

/** The node is fed by a data hook, which reads `details` and further fields of the node. */
export const fed = <H extends HookName>(
  hookIdentifier: H,
  node: TypedNode,
  dataFetchDetails?: DetailsFor<H>,
): TypedNode => ({ ...node, hookType: 'DYNAMIC', hookIdentifier, dataFetchDetails });
