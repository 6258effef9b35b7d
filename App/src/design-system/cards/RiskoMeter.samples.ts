import { riskMeters } from '@/content/animations/riskMeters';
import { box, node, note, text } from '@/core/nodes';
import { named, names, press, type Samples } from '@/design-system/frame/samples';

const page = (title: string, words: string) =>
  box({ gap: 8 }, text(title, { variant: 'title1', weight: 800 }), note(words));

export const samples: Samples = {
  title: 'Risk meter',
  about: 'How risky an asset is, explained on two pages.',
  nodes: names(riskMeters).map((status) =>
    named(
      status,
      node(
        'riskoMeter',
        { status, actions: press },
        page('What does it mean?', 'How much the price of this coin has moved during the last year.'),
        page(
          'What can you do?',
          'Invest only what you can afford to lose, and spread it across several coins.',
        ),
      ),
    ),
  ),
};
