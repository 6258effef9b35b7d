/*
 * Shows two paragraphs: one with two links inside its text, and one of plain text that is longer
 * than its limit of 70 characters, so it starts shortened and offers to read more.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Paragraph',
  about: 'It brings its own links and can fold up.',
  nodes: [
    node('paragraphWithLinks', {
      variant: 'body',
      text: "By going on you accept the <a href='https://orvanta.example/terms'>terms</a> and the <a href='https://orvanta.example/privacy'>privacy notice</a>.",
    }),
    node('paragraphWithLinks', {
      variant: 'body',
      text: 'The exchange sells at the best price that it finds within the next few seconds. That may be a little more or less than the one you see now.',
      isReadMore: true,
      maxChars: 70,
    }),
  ],
};
