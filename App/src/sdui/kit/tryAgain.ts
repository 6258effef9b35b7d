import { box, node, note } from '@/core/nodes';

/** In place of content that did not come, on a page that is there. */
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
