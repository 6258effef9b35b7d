/*
 * Shows check boxes ticked and empty, with a long label, with links in the label, and disabled.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { press, type Samples } from '@/design-system/frame/samples';

/**
 * The shared press actions come first, so a sample that brings its own `actions` would replace
 * them entirely.
 */
const box = (attributes: AttributesOf<'checkBox'>) => node('checkBox', { actions: press, ...attributes });

export const samples: Samples = {
  title: 'Check box',
  about: 'Consents and options that do not exclude one another.',
  nodes: [
    box({ isSelected: true, label: 'Send me the monthly statement' }),
    box({ label: 'Use my wallet balance first, and take only the rest from my bank account' }),
    box({
      isSelected: true,
      hasLinks: true,
      labelVariant: 'body',
      label: "I agree to the <a href='/terms'>terms of service</a> and the <a href='/fees'>fee schedule</a>.",
    }),
    box({ isSelected: true, disabled: true, label: 'Required by law' }),
  ],
};
