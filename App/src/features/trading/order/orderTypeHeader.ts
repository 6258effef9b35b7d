/*
 * Rebuilds the header that names the kind of an order: texts get one style, and each list
 * container becomes a row that ends in an icon calling explain.
 */
import { type LayoutNode, withAttributes } from '@/core/layout';
import { box, node, text } from '@/core/nodes';

/**
 * The wording comes from the text attribute, or from children if that is missing.
 */
const words = ({ attributes }: LayoutNode): LayoutNode =>
  withAttributes(text('', { textAlign: 'left', variant: 'title3', weight: 700, color: 'grey01_black04' }), {
    ...attributes,
    text: attributes?.text ?? attributes?.children,
  });

/** Shows the kind of the order, with an icon that explains it, in place of the backend's own group. */
export const orderTypeHeader = ({ subComponents = [] }: LayoutNode, explain: () => void): LayoutNode => ({
  ...box({}),
  subComponents: subComponents.flatMap((part) => {
    if (part.type === 'text') return words(part);
    // An empty array makes flatMap drop the part.
    if (part.type !== 'listContainer') return [];
    const info = node('icon', {
      name: 'info_grey01',
      size: 'xxs',
      isPadding: true,
      accessibilityLabel: 'What this kind of order means',
      actions: { onClick: { name: explain } },
    });
    const row = box({ flexDirection: 'row', alignItems: 'center', gap: 4 });
    // Children of the container are turned into texts whatever their type.
    return {
      ...withAttributes(row, { ...part.attributes }),
      subComponents: [...(part.subComponents ?? []).map(words), info],
    };
  }),
});
