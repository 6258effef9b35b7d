/*
 * Shows a banner of each variant and one that is loading. The primary has no picture and so brings
 * up the mascot, and it passes the press to its button through `onCTAClick`. The quaternary sits
 * in a box 160 wide, since it is a tile and does not fill a row.
 */
import { box, node } from '@/core/nodes';
import { coinLogo, picture, press, type Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Banner',
  about: 'Offers and invitations.',
  nodes: [
    node('bannerCard', {
      variant: 'primary',
      title: 'Invite a friend, earn ₹100',
      CTALabel: 'Invite',
      color: 'purple_secondary06',
      actions: { onCTAClick: press.onClick },
    }),
    node('bannerCard', {
      variant: 'secondary',
      title: 'Save tax with funds',
      description: 'Up to ₹46,800 a year',
      CTALabel: 'See funds',
      color: 'lime_secondary05',
      image: picture('returns'),
      actions: press,
    }),
    node('bannerCard', {
      variant: 'tertiary',
      title: 'A basket for beginners',
      description: 'Ten coins, one purchase',
      color: 'blue_secondary04',
      image: picture('portfolio'),
    }),
    box(
      { width: 160 },
      node('bannerCard', {
        variant: 'quaternary',
        title: 'Buy BTC',
        coinIcon: coinLogo('bitcoin'),
        color: 'green08',
      }),
    ),
    node('bannerCard', { variant: 'primary', isLoading: true }),
  ],
};
