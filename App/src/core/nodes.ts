import type { Attributes, Page } from './layout';

// The parts that layouts in code are put together from: built-in pages, samples, and the pages of the sandbox.

export type Action = NonNullable<Attributes['actions']>[string];

export const node = (type: Page['type'], attributes: Attributes = {}, ...subComponents: Page[]): Page => ({
  type,
  attributes,
  subComponents,
});

export const text = (words: string, look?: Attributes) => node('text', { text: words, ...look });
/** A text of less weight. */
export const note = (words: string, look?: Attributes) =>
  text(words, { variant: 'body', color: 'grey01_black04', ...look });

export const box = (attributes: Attributes, ...nodes: Page[]) =>
  node('cardContainer', { radius: 'zero', ...attributes }, ...nodes);

export const button = (title: string, onClick: Action, look?: Attributes) =>
  node('button', { title, isButtonFluid: true, ...look, actions: { onClick } });

export const backArrow = node('icon', {
  name: 'left_arrow_white',
  accessibilityLabel: 'Back',
  isPadding: true,
  actions: { onClick: { name: 'goBack' } },
});

/** The node is fed by a data hook, which reads `details` and further fields of the node. */
export const fed = (
  hookIdentifier: NonNullable<Page['hookIdentifier']>,
  node: Page,
  dataFetchDetails?: Page['dataFetchDetails'],
): Page => ({ ...node, hookType: 'DYNAMIC', hookIdentifier, dataFetchDetails });
