import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'On the way to another app',
  about: 'Lies over the lower end of the screen.',
  group: 'redirection',
  isOverlay: true,
  nodes: [
    node('appRedirectionCard', {
      customComponents: [
        box(
          { color: 'blue01', radius: 'lg', p: 'sm', gap: 4 },
          text('Continue in your UPI app', { weight: 700, color: 'white_white' }),
          text('Come back here when you have paid.', { variant: 'label2', color: 'white_white' }),
        ),
      ],
    }),
  ],
};
