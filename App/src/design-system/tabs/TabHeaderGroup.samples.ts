import { box, node } from '@/core/nodes';
import { fromCode, named, press, type Samples } from '@/design-system/frame/samples';
import { FiltersTab, FiltersTabValue } from './filters';

const say = () => {};
const path = (entry: string) => `localState.componentState.${entry}`;

export const samples: Samples = {
  title: 'Chosen in the store',
  about: 'What is chosen stands in the store, which the action of a press changes.',
  state: { gallery_tab: 'futures', gallery_category: 'Sector', gallery_value: 'Banks' },
  nodes: [
    node('tabHeaderGroup', {
      tabs: ['Options', 'Futures'],
      attributesFromRedux: { selectedTab: 'gallery_tab' },
      actions: press,
    }),
    named(
      'With icons, as wide as their names',
      node('tabHeaderGroup', {
        tabs: ['Calls', 'Puts', 'Strategies'],
        selectedTab: 'Puts',
        tabsHaveFullWidth: false,
        horizontalPadding: 'sm',
        iconProps: {
          Calls: { selectedTabIcon: 'portfolio_blue', unSelectedTabIcon: 'portfolio_grey', size: 'xxs' },
        },
        actions: press,
      }),
    ),
    named(
      'The columns of a filter sheet',
      box(
        { flexDirection: 'row' },
        box(
          { width: '40%' },
          ...['Sector', 'Risk', 'Size'].map((title) =>
            fromCode(FiltersTab, {
              title,
              activeTitleKey: path('gallery_category'),
              selectedTabNameKey: path('gallery_category'),
              onClick: say,
            }),
          ),
        ),
        box(
          { width: '60%' },
          ...['Banks', 'Technology', 'Energy'].map((title, i) =>
            fromCode(FiltersTabValue, {
              title,
              subTitle: `${12 - 3 * i} stocks`,
              activeTitleKey: path('gallery_value'),
              onClick: say,
            }),
          ),
        ),
      ),
    ),
  ],
};
