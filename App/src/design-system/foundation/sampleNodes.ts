import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';

// What the samples of all folders are written with, so that the gallery reads as one page.

export type Attributes = NonNullable<Page['attributes']>;

export const node = (type: Page['type'], attributes: Attributes = {}, ...subComponents: Page[]): Page => ({
  type,
  attributes,
  subComponents,
});
export const text = (words: string, look?: Attributes) => node('text', { text: words, ...look });
export const box = (attributes: Attributes, ...nodes: Page[]) =>
  node('cardContainer', { radius: 'zero', ...attributes }, ...nodes);
export const row = (...nodes: Page[]) =>
  box({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }, ...nodes);

/** Any action that shows that something was pressed. */
export const press = {
  onClick: { name: 'handleShowToast', params: { toastType: 'positive', message: 'Pressed' } },
} as const;

export const picture = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;

const faint: Attributes = { color: 'grey01_black04' };

/** A sample under its name. */
export const named = (name: string, ...nodes: Page[]) =>
  box({ gap: 8 }, text(name, { variant: 'label2', ...faint }), ...nodes);

/** A heading, a sentence on what it is about, and what there is to see. */
export const section = (title: string, about: string, ...nodes: Page[]) =>
  box(
    { gap: 20, pt: 'md', pb: 'lg' },
    box(
      { gap: 4 },
      text(title, { variant: 'header3', weight: 800 }),
      text(about, { variant: 'body', ...faint }),
    ),
    ...nodes,
  );
