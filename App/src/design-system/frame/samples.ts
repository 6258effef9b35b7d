import { type ComponentType, createElement } from 'react';
import { calculatedENV } from '@/core/config/settings';
import type { TypedNode } from '@/core/layout';
import { box, note, text } from '@/core/nodes';
import type { AnyRecord } from '@/core/records';

/** What the gallery shows of a widget: `Button.samples.ts` beside `Button.tsx` exports it as `samples`. */
export interface Samples {
  title: string;
  about: string;
  nodes: readonly TypedNode[];
  /** Entries of the component state that the widget reads. Those that the app has already stay as they are. */
  state?: AnyRecord;
  /** The page of the gallery that shows the widget, if it is not the one for its folder. */
  group?: string;
  /** The widget covers the whole page, so it is only shown in one theme at a time. */
  isOverlay?: true;
}

/** Any action that shows that something was pressed. */
export const press = {
  onClick: { name: 'handleShowToast', params: { toastType: 'positive', message: 'Pressed' } },
} as const;

export const picture = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.png`;
export const film = (name: string) => `${calculatedENV('ASSET_URL')}/assets/${name}.mp4`;
export const iconFile = (name: string) => `${calculatedENV('ASSET_URL')}/icons/general/png/${name}.png`;
export const coinLogo = (name: string) => `${calculatedENV('ASSET_URL')}/icons/coins/${name}.svg`;

/** A widget that only code places: no layout type leads to it. */
export const fromCode = <P extends object>(Widget: ComponentType<P>, props: P) =>
  box({ children: createElement(Widget, props) });

/** The names in a table of looks, as the compiler knows them. */
export const names = <T extends object>(table: T) => Object.keys(table) as `${keyof T & (string | number)}`[];

export const row = (...nodes: TypedNode[]) =>
  box({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }, ...nodes);

/** A sample under its name. */
export const named = (name: string, ...nodes: TypedNode[]) =>
  box({ gap: 8 }, note(name, { variant: 'label2' }), ...nodes);

export const caption = (words: string) => text(words, { variant: 'tag', color: 'grey01_black04' });
/** A small sample over its name. */
export const over = (name: string, shown: TypedNode) =>
  box({ alignItems: 'center', gap: 4 }, shown, caption(name));

/** A frame of the given height, for widgets that fill a whole screen. */
export const screen = (height: number, body: TypedNode) =>
  box({ height, borderColor: 'black02', radius: 'md', isOverflowHidden: true }, body);

/** Something to fill a container with. */
export const tile = (words: string) =>
  box({ color: 'black02_blue10', radius: 'md', p: 'sm' }, text(words, { variant: 'title3', weight: 700 }));
