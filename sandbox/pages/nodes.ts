import type { Page } from '@/core/layout';

export type Attributes = NonNullable<Page['attributes']>;
export type Action = NonNullable<Attributes['actions']>[string];

// The parts that pages are put together from.

export const text = (words: string, look?: Attributes): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});
export const note = (words: string, look?: Attributes) =>
  text(words, { variant: 'body', color: 'grey01_black04', ...look });
export const strong = (words: string, look?: Attributes) =>
  text(words, { variant: 'title3', weight: 700, ...look });

export const box = (attributes: Attributes, ...subComponents: Page[]): Page => ({
  type: 'cardContainer',
  attributes,
  subComponents,
});
export const row = (...nodes: Page[]) =>
  box({ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 }, ...nodes);
export const tile = (...nodes: Page[]) => box({ color: 'black01', radius: 'lg', p: 'sm', gap: 12 }, ...nodes);
export const section = (title: string, ...nodes: Page[]) =>
  box({ gap: 12, mb: 'lg' }, text(title, { variant: 'header4', weight: 700 }), ...nodes);

export const header = (title: string): Page =>
  box(
    { flexDirection: 'row', alignItems: 'center', gap: 12, p: 'sm' },
    {
      type: 'icon',
      attributes: {
        name: 'left_arrow_white',
        accessibilityLabel: 'Back',
        isPadding: true,
        actions: { onClick: { name: 'goBack' } },
      },
    },
    text(title, { variant: 'title1', weight: 700, renderAs: 'h1' }),
  );

/** A text that follows an entry of the component state. */
export const live = (entry: string, look?: Attributes): Page => ({
  type: 'realtimeText',
  attributes: { stateKey: `localState.componentState.${entry}`, variant: 'title3', weight: 700, ...look },
});

export const button = (title: string, onClick: Action, look?: Attributes): Page => ({
  type: 'button',
  attributes: { title, isButtonFluid: true, ...look, actions: { onClick } },
});
export const pill = (label: string, onClick: Action, look?: Attributes): Page => ({
  type: 'pills',
  uid: label,
  attributes: { label, variant: 'quaternary', ...look, actions: { onClick } },
});

/** The node is fed by a data hook, which reads `details` and further fields of the node. */
export const fed = (
  hookIdentifier: NonNullable<Page['hookIdentifier']>,
  node: Page,
  dataFetchDetails?: Page['dataFetchDetails'],
): Page => ({ ...node, hookType: 'DYNAMIC', hookIdentifier, dataFetchDetails });

/** A pill that looks chosen while the entry has this value. */
export const chosenBy = (entry: string, value: unknown, node: Page): Page =>
  fed('math_expression_main', {
    ...node,
    attributes: {
      ...node.attributes,
      variant: 'quinary',
      isBorder: true,
      operation: 'equal',
      identifiers: { value: entry, compareToValue: value },
      success: { isActive: true },
      failure: { isActive: false },
    },
  });

export const initialState = (entries: Record<string, unknown>): Page => ({
  type: 'reduxInitialState',
  attributes: {
    allStates: Object.keys(entries).map((key) => key.replace(/_main$/, '')),
    initialState: entries,
  },
});
