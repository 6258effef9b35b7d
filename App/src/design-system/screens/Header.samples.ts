/*
 * Shows the header in four samples, built as nodes from a shared title, pill and set of paddings.
 * They cover the row spread out, the first child growing, a gradient, and pills alone.
 */
import { backArrow, node, text } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

const title = text('Portfolio', { variant: 'title1', weight: 800 });
const pill = node('headerPill', { title: 'Help', icon: 'support_white', actions: press });
/**
 * Replaces the header's default 'xl' above and below with 'sm'. The side padding equals the
 * default.
 */
const slim = { px: 'sm', pt: 'sm', pb: 'sm' } as const;

/**
 * `margin` stands only in the second sample, since the header ignores it without `flexGrow`. The
 * last pill has no `actions`, which shows the form that cannot be pressed.
 */
export const samples: Samples = {
  title: 'Header',
  about: 'The bar at the top of a page, and the pills in it.',
  nodes: [
    named('Spread over the row', node('header', slim, backArrow, title, pill)),
    named(
      'The first child grows, on a background with round corners',
      node(
        'header',
        { ...slim, flexGrow: 1, margin: 'md', isBackground: true, isRadius: true },
        title,
        node('icon', { name: 'search_white', accessibilityLabel: 'Search', actions: press }),
        pill,
      ),
    ),
    named(
      'Over a gradient, with room kept at the end',
      node('header', { ...slim, gradientColor: 'purple', isRightEmpty: true }, backArrow, title),
    ),
    named(
      'Pills',
      node(
        'header',
        slim,
        node('headerPill', { title: 'Orders', isBackground: true, actions: press }),
        node('headerPill', {
          icon: 'notification_white',
          accessibilityLabel: 'Notifications',
          actions: press,
        }),
        node('headerPill', { title: 'Only tells' }),
      ),
    ),
  ],
};
