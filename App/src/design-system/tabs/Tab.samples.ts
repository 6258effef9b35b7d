import { box, node, text } from '@/core/nodes';
import { type Samples, screen, tile } from '@/design-system/frame/samples';

const list = (name: string, count: number) =>
  box({ p: 'sm', gap: 8 }, ...Array.from({ length: count }, (_, i) => tile(`${name} ${i + 1}`)));

export const samples: Samples = {
  title: 'Tabs',
  about: 'Pills or texts over pages to swipe through.',
  nodes: [
    screen(
      360,
      node(
        'tabContainer',
        { activeIndex: 0 },
        ...['Coins', 'Funds', 'Deposits'].map((pillLabel, i) =>
          node('tabItem', { pillLabel, pillVariant: 'secondary' }, list(pillLabel, 8 - 3 * i)),
        ),
      ),
    ),
    screen(
      260,
      node(
        'tabContainer',
        { activeIndex: 1, variant: 'text_header', hasSubHeader: true, isScrollView: true },
        ...['Open', 'History', 'Closed'].map((textLabel) =>
          node(
            'tabItem',
            { textLabel, disabled: textLabel === 'Closed' },
            box({ px: 'sm' }, text(`${textLabel} orders`, { variant: 'body' })),
            list(textLabel, 2),
          ),
        ),
      ),
    ),
  ],
};
