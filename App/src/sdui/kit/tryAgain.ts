import { box, node, note } from '@/core/nodes';

/** The node that takes the place of content that could not be loaded, on a page that could. */
export const tryAgain = (retry: () => unknown) =>
  box(
    {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      py: 'xs',
    },
    note('This could not be loaded'),
    node('pills', { label: 'Try again', variant: 'quaternary', actions: { onClick: { name: retry } } }),
  );
