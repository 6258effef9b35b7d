import pulse from '@assets/pulse.json';
import { node, text } from '@/core/nodes';
import { named, row, type Samples, tile } from '@/design-system/frame/samples';

const tiles = ['Gold', 'Silver', 'Platinum', 'Copper', 'Iron', 'Tin'].map(tile);
const style = { gap: 8 };

export const samples: Samples = {
  title: 'Parts of the platform',
  about: 'They take the platform’s own properties.',
  nodes: [
    named('View', node('view', { style: { flexDirection: 'row', gap: 8 } }, ...tiles.slice(0, 2))),
    named('Fragment', node('fragment', {}, text('One after another, '), text('without a container'))),
    named(
      'Scroll view',
      node('nativeScrollView', { horizontal: true, contentContainerStyle: style }, ...tiles),
    ),
    named(
      'Scroll view among gestures',
      node(
        'gestureHandlerRootView',
        {},
        node('scrollView', { horizontal: true, contentContainerStyle: style }, ...tiles),
      ),
    ),
    row(
      node('activityIndicator', { color: '#514ED8' }),
      node('vanillaLottie', { source: pulse, autoPlay: true, style: { width: 48, height: 48 } }),
    ),
  ],
};
