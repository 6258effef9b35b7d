import type { Page } from '@/core/layout';
import { button, note, text } from '@/core/nodes';

/** A sheet that explains something, and a button that closes it. */
const notice = (title: string, words: string, close: string): readonly Page[] => [
  text(title, { variant: 'header3', weight: 800, textAlign: 'center' }),
  note(words, { textAlign: 'center', mt: 'xs', mb: 'lg' }),
  button(close, { name: 'closeBottomSheet' }),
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
