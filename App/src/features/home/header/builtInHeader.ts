/*
 * Describes a complete header as layout nodes, so that the home has one before any answer from the
 * server. A black header holds the mascot, which opens the profile, and a row with the story,
 * rewards and search icons. The nodes have the same form as the server's, so HomeHeader patches
 * and draws both in one way; it finds the story icon here with an empty picture address. The tree
 * is built anew at each call, which reads the asset address from the settings at that time.
 */
import { calculatedENV } from '@/core/config/settings';
import type { ActionParams, TypedNode } from '@/core/layout';
import { box, fed, node } from '@/core/nodes';

/**
 * Each property is wrapped in an object of its own: { page: 'HOME' } becomes { page: { value:
 * 'HOME' } }.
 */
const clicked = (event_name: string, component_name: string, properties: Record<string, string>) => ({
  event_name,
  component_name,
  event_properties: Object.fromEntries(Object.entries(properties).map(([key, value]) => [key, { value }])),
});
/**
 * The `as const` keeps "goToPage" a literal type, where a plain object would widen it to string.
 */
const open = (page: string, params: ActionParams) =>
  ({ onClick: { name: 'goToPage', page, params } }) as const;

/** What heads the home until the server has described its own header, or while it cannot be asked. */
export const builtInHeader = (): readonly TypedNode[] => [
  {
    ...node(
      'header',
      { gradientColor: 'black', px: 'sm', pt: 'zero', pb: 'zero' },
      box(
        {},
        node('image', {
          width: 36,
          height: 36,
          alt: 'Home header profile mascot',
          src: `${calculatedENV('ASSET_URL')}/icons/general/png/smile_blue.png`,
          actions: open('PROFILE', {
            eventDetails: clicked('Profile Button Clicked', 'Header Home', {
              iconText: 'Profile Mascot',
              page: 'HOME',
            }),
          }),
        }),
        fed(
          'mascot_icon_with_dot_main',
          node('dot', { width: 12, height: 12, color: 'market_down', left: '', bottom: '' }),
        ),
      ),
      {
        ...node(
          'cardContainer',
          { flexDirection: 'row', alignItems: 'center', gap: 20, height: 64 },
          {
            ...node('storyIcon', { imageUrl: '', actions: open('STORY', {}) }),
            componentIdentifier: 'storyIcon_main',
          },
          node('icon', {
            name: 'gift_white',
            isPadding: true,
            accessibilityLabel: 'Refer & Earn',
            actions: open('REWARDS', {
              eventDetails: clicked('Refer & Earn Button Clicked', 'Header Home', {
                buttonText: 'Earn ₹400',
                page: 'HOME',
              }),
            }),
          }),
          node('icon', {
            name: 'search_white',
            isPadding: true,
            accessibilityLabel: 'Home header search icon',
            actions: open('ASSETSEARCH', {
              assetType: 'CRYPTO',
              eventDetails: clicked('Clicked', 'Search', { page: 'HOME' }),
            }),
          }),
        ),
        componentIdentifier: 'homeHeaderView_main',
      },
    ),
    componentIdentifier: 'homeHeader_main',
  },
];
