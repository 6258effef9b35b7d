import type { Page } from '@/core/layout';

const text = (words: string, look: Page['attributes']): Page => ({
  type: 'text',
  attributes: { text: words, ...look },
});

/** A sheet that explains something, and a button that closes it. */
const notice = (title: string, words: string, button: string): readonly Page[] => [
  text(title, { variant: 'header3', weight: 800, textAlign: 'center' }),
  text(words, { variant: 'body', color: 'grey01_black04', textAlign: 'center', mt: 'xs', mb: 'lg' }),
  {
    type: 'button',
    attributes: { title: button, isButtonFluid: true, actions: { onClick: { name: 'closeBottomSheet' } } },
  },
];

export const termsSheet = notice(
  'Our terms have changed',
  'To go on, please accept the terms under which Lumeth keeps your investments.',
  'I agree',
);
export const fundSheet = notice(
  'What is a SIP?',
  'With a systematic investment plan you invest the same amount every month, whatever the market does.',
  'Got it',
);
