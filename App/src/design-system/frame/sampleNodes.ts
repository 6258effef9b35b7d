import { calculatedENV } from '@/core/config/settings';
import type { Page } from '@/core/layout';
import { box, note, text } from '@/core/nodes';

// What the samples of all folders are written with, so that the gallery reads as one page.

export const row = (...nodes: Page[]) =>
  box({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }, ...nodes);

/** Any action that shows that something was pressed. */
export const press = {
  onClick: { name: 'handleShowToast', params: { toastType: 'positive', message: 'Pressed' } },
} as const;

export const picture = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;

/** A sample under its name. */
export const named = (name: string, ...nodes: Page[]) =>
  box({ gap: 8 }, note(name, { variant: 'label2' }), ...nodes);

/** A heading, a sentence on what it is about, and what there is to see. */
export const section = (title: string, about: string, ...nodes: Page[]) =>
  box(
    { gap: 20, pt: 'md', pb: 'lg' },
    box({ gap: 4 }, text(title, { variant: 'header3', weight: 800 }), note(about)),
    ...nodes,
  );
