/*
 * Sample nodes for the rating card: no score yet, one score from each of the three ranges, and a
 * scale of five in a single colour.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

/**
 * The attributes are spread last, so a sample that passes its own `actions` replaces this handler.
 */
const rating = (attributes: AttributesOf<'userRatingCard'>) =>
  node('userRatingCard', { actions: { onChange: press.onClick }, ...attributes });

export const samples: Samples = {
  title: 'Rating',
  about: 'How likely is it that you recommend us?',
  nodes: [
    named('Not rated yet', rating({ value: 0 })),
    named('Low, middling, high', rating({ value: 3 }), rating({ value: 7 }), rating({ value: 10 })),
    named('Of five, in the brand’s colour', rating({ value: 4, totalRating: 5, isBrandColor: true })),
  ],
};
