import type { TypedNode } from '@/core/layout';
import { box, node, note } from '@/core/nodes';

/** The end of a page about crypto. */
export const pageFooter = (): readonly TypedNode[] => [
  box(
    { alignItems: 'center', gap: 8, pt: 'xl', pb: 'xl' },
    node('icon', { name: 'safe_shield_blue', size: 'md' }),
    note('Crypto products are unregulated and can be highly risky. There may be no redress for losses.', {
      textAlign: 'center',
      variant: 'label2',
    }),
  ),
];
