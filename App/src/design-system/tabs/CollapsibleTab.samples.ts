import { box, node, note, text } from '@/core/nodes';
import { press, type Samples, screen, tile } from '@/design-system/frame/samples';

const list = (name: string, count: number) =>
  box(
    { p: 'sm' },
    node(
      'listContainer',
      { space: '2b' },
      ...Array.from({ length: count }, (_, i) => tile(`${name} ${i + 1}`)),
    ),
  );

export const samples: Samples = {
  title: 'Tabs under a header',
  about: 'The header scrolls away, and the tabs stay. Each tab keeps its place.',
  nodes: [
    screen(
      640,
      node(
        'collapsibleTabContainer',
        {
          hasHeader: true,
          tabNames: ['Explore', 'Market', 'Orders'],
          tabRoutes: ['EXPLORE', 'MARKET', 'ORDERS'],
          nestedTabs: { MARKET: ['All', 'Gainers', 'Losers'] },
          actions: { onRefresh: press.onClick },
        },
        box({ p: 'lg', gap: 4 }, note('Your coins'), text('₹1,24,560', { variant: 'header3', weight: 800 })),
        list('Coin', 12),
        list('Gold', 60),
        list('Order', 2),
      ),
    ),
  ],
};
