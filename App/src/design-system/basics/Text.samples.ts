import { box, text } from '@/core/nodes';
import { caption, named, names, row, type Samples } from '@/design-system/frame/samples';
import { fontFamilies, textSizes } from '@/design-system/theme/texts';

const long =
  'Every month the app puts the amount that you chose into the fund that you chose, on the day that you chose, until you tell it to stop.';

export const samples: Samples = {
  title: 'Text',
  about: 'Size, weight and colour are names. Header sizes are headings for screen readers too.',
  nodes: [
    ...names(textSizes).map((variant) =>
      box(
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
        text(variant, { variant, flexShrink: 1, numberOfLines: 1 }),
        caption(textSizes[variant].join(' / ')),
      ),
    ),
    named('Weights', row(...names(fontFamilies).map((weight) => text(weight, { weight })))),
    named('Two lines at most', text(long, { variant: 'body', numberOfLines: 2, ellipsizeMode: 'tail' })),
    named('Excerpt', text(long, { variant: 'body', wrap: true, isReadMore: true, maxCharacter: 60 })),
    named(
      'Struck through',
      row(text('₹1,299', { isStrikeThrough: true, color: 'grey01' }), text('₹999', { weight: 800 })),
    ),
    named('Loading', text('loading', { isLoading: true, shimmerWidth: 160 })),
  ],
};
