/*
 * Sample nodes that put a caption on each of the four sides of one icon, then show an icon on a
 * disc.
 */
import { box, node } from '@/core/nodes';
import { row, type Samples } from '@/design-system/frame/samples';

/**
 * Shared by all five samples. The one on the disc names its own icon after the spread, because the
 * later key wins.
 */
const wallet = { icon: 'wallet_white', spacingBetween: '2b', alignItems: 'center' } as const;

export const samples: Samples = {
  title: 'Icon with text',
  about: 'The caption stands on any side.',
  nodes: [
    box(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
      ...(['left', 'top', 'bottom', 'right'] as const).map((iconPosition) =>
        node('iconWithText', { ...wallet, text: iconPosition, iconPosition }),
      ),
    ),
    row(
      node('iconWithText', {
        ...wallet,
        icon: 'safe_shield_blue',
        text: 'On a disc',
        addIconBackground: true,
      }),
    ),
  ],
};
