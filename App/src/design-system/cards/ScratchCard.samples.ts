import { node, text } from '@/core/nodes';
import { named, picture, press, type Samples } from '@/design-system/frame/samples';

const prize = text('₹50 in Bitcoin', {
  variant: 'header3',
  weight: 800,
  color: 'black01',
  textAlign: 'center',
});
const card = {
  scratchCardImage: picture('scratch_card_1'),
  actions: { onScratchDone: press.onClick, onClose: press.onClick },
};

export const samples: Samples = {
  title: 'Scratch card',
  about: 'A reward on a page of its own, to be scratched free.',
  group: 'rewards',
  nodes: [
    named('To be scratched', node('scratchCard', { ...card, title: 'You have won something' }, prize)),
    named(
      'Won',
      node(
        'scratchCard',
        {
          ...card,
          redeemed: true,
          title: 'Congratulations!',
          subtitle: 'It is in your portfolio already',
          buttonTitle: 'See it',
          actions: { ...card.actions, ...press },
        },
        prize,
      ),
    ),
    named('Locked', node('scratchCard', { ...card, isScratchable: false, title: 'Opens tomorrow' })),
  ],
};
