/*
 * Draws a badge for each name in badgeLooks, then one variant in three sizes.
 */
import { node } from '@/core/nodes';
import { names, row, type Samples } from '@/design-system/frame/samples';
import { badgeLooks } from '@/design-system/theme/looks';

/**
 * Underscores in a variant's name become spaces in the text it is given.
 */
export const samples: Samples = {
  title: 'Badge',
  about: 'Tells a status. States of orders bring their own words.',
  group: 'controls',
  nodes: [
    row(
      ...names(badgeLooks).map((variant) => node('badge', { variant, text: variant.replaceAll('_', ' ') })),
    ),
    row(...(['sm', 'md', 'lg'] as const).map((size) => node('badge', { variant: 'completed', size }))),
  ],
};
