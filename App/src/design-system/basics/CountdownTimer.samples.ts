/*
 * Places a countdown from 30 beside a phrase in one row, both in the body variant, so that they
 * read as one sentence.
 */
import { box, node, text } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Countdown',
  about: 'It keeps the time while the app is in the background.',
  nodes: [
    box(
      { flexDirection: 'row', gap: 4 },
      text('Send the code again in', { variant: 'body' }),
      node('countdownTimerText', { startVal: 30, isLooped: true, variant: 'body', weight: 700 }),
    ),
  ],
};
