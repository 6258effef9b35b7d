import type { LayoutNode } from '@/core/layout';
import { note } from '@/core/nodes';

/** In place of content that did not come, on a page that is there. */
export const tryAgain = (retry: () => unknown): LayoutNode => ({
  type: 'cardContainer',
  attributes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    radius: 'zero',
    py: 'xs',
  },
  subComponents: [
    note('This could not be loaded'),
    {
      type: 'pills',
      attributes: { label: 'Try again', variant: 'quaternary', actions: { onClick: { name: retry } } },
    },
  ],
});
