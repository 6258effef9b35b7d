import type { LayoutNode } from '@/core/layout';
import { equalShare, recordsIn } from '@/core/records';

/**
 * A list of cards with its next part. That may begin with cards that are there already, such as the heading of a day. One
 * with nothing new is dropped: it was asked for twice, or it follows the last part, and says that there is nothing more.
 */
export function withFurther(held: unknown, next: unknown): readonly LayoutNode[] {
  const shown = recordsIn<LayoutNode>(held);
  const cards = recordsIn<LayoutNode>(next);
  const isOver =
    cards[2]?.type === 'cardContainer' ||
    (cards.length === 1 && cards[0]?.componentIdentifier === 'noTransaction_main');
  const isNew = (card: LayoutNode) => !shown.some((known) => equalShare(known, card) === known);
  const start = isOver ? -1 : cards.findIndex(isNew);
  return start < 0 ? shown : [...shown, ...cards.slice(start)];
}
