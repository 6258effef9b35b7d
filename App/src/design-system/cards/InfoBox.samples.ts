import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Info box',
  about: 'What a user should know before going on.',
  nodes: [
    node('infoBox', { text: 'Your order will be placed when the market opens.' }),
    node('infoBox', {
      text: 'PIN entered does not match! Please re-enter the same PIN.',
      cardColor: 'error',
    }),
    node('infoBox', { text: 'Prices are those of the last hour.', cardColor: 'black01' }),
    node('infoBox', {
      variant: 'secondary',
      title: 'Why do we ask?',
      text: 'The law wants us to know who invests.',
      cardColor: 'black02_blue10',
    }),
  ],
};
