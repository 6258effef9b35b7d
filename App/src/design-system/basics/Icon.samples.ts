/*
 * Sample nodes for the icon: a set of pressable ones, one logo repeated at each size in
 * `iconSizes`, and a row of special cases, namely a coloured disc, a picture that is missing and
 * an icon that is still loading.
 */
import { box, node } from '@/core/nodes';
import { names, over, picture, press, row, type Samples } from '@/design-system/frame/samples';
import { iconSizes } from '@/design-system/theme/sizes';

/**
 * None of these is given a label, so a pressable one takes its spoken words from its name:
 * `star_filled_neon_green` loses both colour parts and is read as "star filled".
 */
const general = ['home_white', 'wallet_white', 'star_filled_neon_green', 'share_white', 'gift_white'];

export const samples: Samples = {
  title: 'Icon',
  about: 'By name. The light theme has variants of its own; a letter stands in for a missing picture.',
  nodes: [
    node('iconsArray', {}, ...general.map((name) => node('icon', { name, actions: press }))),
    box(
      { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
      ...names(iconSizes).map((size) => over(size, node('icon', { name: 'orvanta_logo_white', size }))),
    ),
    row(
      over(
        'on a disc',
        node('icon', {
          name: 'bank_white',
          backgroundColor: '#514ED8',
          radius: 20,
          padding: 8,
          sameForLight: true,
        }),
      ),
      over('missing', node('icon', { src: picture('missing'), label: 'Missing', size: 'lg' })),
      over('loading', node('icon', { name: 'home_white', isLoading: true, size: 'lg' })),
    ),
  ],
};
