/*
 * Shows `ScreenBody` with one fixed child at either end and scrolling tiles between them.
 */
import { box, node, text } from '@/core/nodes';
import { type Samples, screen, tile } from '@/design-system/frame/samples';

/**
 * Both numbers are counts: of the seven children, the first and the last stay, and the five tiles
 * scroll.
 */
export const samples: Samples = {
  title: 'Screen body',
  about: 'It scrolls between a header and a footer that stay.',
  nodes: [
    screen(
      320,
      node(
        'viewHOC',
        { stickyHeaderIndex: 1, stickyFooterIndex: 1, horizontalPadding: 'sm' },
        box({ color: 'black01', p: 'sm' }, text('This header stays', { weight: 800 })),
        ...['Bitcoin', 'Ethereum', 'Polkadot', 'Cosmos', 'Decentraland'].map((name) =>
          box({ pt: '2b' }, tile(name)),
        ),
        node('button', { title: 'So does this button', isButtonFluid: true }),
      ),
    ),
  ],
};
