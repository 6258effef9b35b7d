/*
 * Shows the pills in each variant, then as choices, in each size, with extras and while loading.
 * The variants and sizes are read from the theme's own tables, so an entry added there appears
 * here without a change.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { named, names, press, row, type Samples } from '@/design-system/frame/samples';
import { pillLooks } from '@/design-system/theme/looks';
import { pillSizes } from '@/design-system/theme/sizes';

/**
 * The attributes are spread last, so a sample can replace the shared press action.
 */
const pill = (attributes: AttributesOf<'pills'>) => node('pills', { actions: press, ...attributes });
/**
 * ghostCritical is a look but not a variant: it is reached through the variant ghost with the
 * action critical. It is taken out here so that the loop does not pass it as a variant, and it has
 * a sample of its own.
 */
const { ghostCritical: _, ...variants } = pillLooks;
/**
 * Each of these is drawn as a row of four periods in which only the second, 1W, is active.
 */
const choices = ['secondary', 'quinary', 'senary', 'nonary'] as const;

export const samples: Samples = {
  title: 'Pills',
  about: 'Small actions inside cards and rows, and choices: periods, filters, amounts.',
  group: 'controls',
  nodes: [
    ...names(variants).map((variant) =>
      named(
        variant,
        row(pill({ variant, label: 'Add money' }), pill({ variant, label: 'Disabled', isDisabled: true })),
      ),
    ),
    named(
      'ghost, critical',
      row(
        pill({ variant: 'ghost', action: 'critical', label: 'Cancel order' }),
        pill({ variant: 'ghost', action: 'critical', label: 'Disabled', isDisabled: true }),
      ),
    ),
    ...choices.map((variant) =>
      named(
        `A choice, ${variant}`,
        row(
          ...['1D', '1W', '1M', '1Y'].map((label, i) =>
            pill({ variant, label, isActive: i === 1, isBorder: true }),
          ),
        ),
      ),
    ),
    named('Sizes', row(...names(pillSizes).map((size) => pill({ size, label: size.toUpperCase() })))),
    named(
      'With an icon, a badge or a shape of their own',
      row(
        pill({ label: 'Filter', icon: 'filter_white', variant: 'quinary', isBorder: true }),
        pill({ label: 'More', icon: 'right_arrow_white', iconPosition: 'right' }),
        pill({ label: 'Round', borderRadius: 'xxl' }),
        pill({ label: 'Futures', variant: 'secondary', badgeLabel: 'New', badgePosition: 'top' }),
        pill({ label: 'Options', variant: 'secondary', badgeLabel: 'Popular', badgeVariant: 'popular' }),
      ),
    ),
    named(
      'Loading',
      row(
        pill({ label: 'Add money', isLoading: true }),
        pill({ label: 'Add money', isLoading: true, showActivityIndicator: true }),
      ),
    ),
  ],
};
