/*
 * Builds the sample page for the colours straight from the two colour tables, so a name added
 * there shows up without a change here. Surfaces are plain filled boxes, while text colours go
 * through `inked`, which repeats the same sign on two grounds.
 */
import { box, node, text } from '@/core/nodes';
import { caption, names, type Samples } from '@/design-system/frame/samples';
import { cardColours, textColours } from './colours';

/** On white and on black, for each colour must be seen on one of them. */
const inked = (color: keyof typeof textColours) =>
  box(
    { flexDirection: 'row', radius: 'sm', isOverflowHidden: true, borderColor: 'black02' },
    ...(['white_white', 'black01_black01'] as const).map((ground) =>
      box(
        { color: ground, flex: 1, alignItems: 'center', py: 'xxs' },
        text('₹5', { variant: 'title3', weight: 800, color }),
      ),
    ),
  );

/**
 * The border around each swatch keeps it visible where its colour equals the page behind it, as
 * with transparent.
 */
export const samples: Samples = {
  title: 'Colours',
  about: 'Named after their look in the dark theme. Texts and surfaces have colours of their own.',
  nodes: [
    text('Surfaces', { variant: 'title1', weight: 700 }),
    node(
      'gridContainer',
      { numColumns: 3 },
      ...names(cardColours).map((color) =>
        box({ gap: 4 }, box({ color, height: 32, borderColor: 'black02', radius: 'sm' }), caption(color)),
      ),
    ),
    text('Texts', { variant: 'title1', weight: 700 }),
    node(
      'gridContainer',
      { numColumns: 3 },
      ...names(textColours).map((color) => box({ gap: 4 }, inked(color), caption(color))),
    ),
  ],
};
