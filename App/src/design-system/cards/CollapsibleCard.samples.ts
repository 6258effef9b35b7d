/*
 * Builds three demo cards from node descriptions instead of JSX: one closed with default counts,
 * one open with a two-part header and a footer, and one upside down. Small helpers make the
 * titles, padded boxes and value lines.
 */
import type { TypedNode } from '@/core/layout';
import { box, node, note, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const title = (words: string) => text(words, { variant: 'title3', weight: 700 });
const padded = (...nodes: TypedNode[]) => box({ px: 'sm', pb: 'sm' }, ...nodes);
const line = (label: string, value: string) =>
  box(
    { flexDirection: 'row', justifyContent: 'space-between', py: 'xxs' },
    note(label),
    text(value, { variant: 'body', weight: 700 }),
  );

/**
 * The header and footer counts split each child list. With four children, `headerIndex: 2` and
 * `footerIndex: 1` leave the third as the body. Its figures agree: 0.0125 × 56,12,345 + 140 gives
 * about 70,294.
 */
export const samples: Samples = {
  title: 'Collapsible card',
  about: 'Its middle part opens at a press on the header.',
  nodes: [
    node(
      'collapsibleCard',
      { isChildrenFluid: true },
      title('Why is my order pending?'),
      padded(note('The exchange has your order and waits for a seller at your price.')),
    ),
    node(
      'collapsibleCard',
      { headerIndex: 2, footerIndex: 1, isChildrenFluid: true, isOpened: true, iconAlign: 'center' },
      title('Bitcoin'),
      note('Bought on 12 May', { variant: 'label2' }),
      padded(line('Amount', '0.0125 BTC'), line('Price', '₹56,12,345'), line('Fee', '₹140')),
      padded(line('Total', '₹70,294')),
    ),
    node(
      'collapsibleCard',
      { variant: 'secondary', footerIndex: 1, isChildrenFluid: true },
      padded(text('This footer stands at the upper edge.', { variant: 'body', mt: 'sm' })),
      padded(note('And this body opens upwards.')),
      title('A card on its head'),
    ),
  ],
};
