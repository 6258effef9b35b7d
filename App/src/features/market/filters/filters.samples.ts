import { box, node } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

const orders = {
  default: 'marketcap',
  options: [
    { value: 'marketcap', label: 'Market cap' },
    { value: 'phtl', label: 'Price: high to low' },
    { value: 'name', label: 'Name' },
  ],
};
/** These buttons float over a list, so they need a box that has a height. */
const over = (pill: ReturnType<typeof node>) => box({ height: 72 }, pill);

export const samples: Samples = {
  title: 'Filters of the market',
  about: 'They put a list in another order, or leave out some of it.',
  nodes: [
    named(
      'Each press brings the next order',
      node('headerFilter', {
        title: 'All coins',
        intialFilterStructure: {
          options: [{ label: 'Market cap' }, { label: 'Price' }, { label: 'Top gainers' }],
        },
        actions: { handleHeaderFilterChange: press.onClick },
      }),
      node('headerFilter', {
        title: 'Coins whose heading has to share its line',
        intialFilterStructure: { options: [{ label: 'Change in a day' }] },
      }),
    ),
    named(
      'One order for all lists',
      over(node('dropDownFilter', { title: 'Sort by', intialFilterStructure: orders })),
      over(node('dropDownFilterV2', { title: 'Sort by', intialFilterStructure: orders })),
    ),
  ],
};
