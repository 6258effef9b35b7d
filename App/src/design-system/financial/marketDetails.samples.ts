import { node } from '@/core/nodes';
import { fromCode, iconFile, named, picture, press, row, type Samples } from '@/design-system/frame/samples';
import { OpenInterestCard } from './OpenInterestCard';
import { RefreshButton } from './RefreshButton';
import { TopOptionCard } from './TopOptionCard';

const bid = [
  { price: '3,812.40', qty: 120 },
  { price: '3,812.35', qty: 45 },
  { price: '3,812.10', qty: '1,200' },
];
const ask = [
  { price: '3,812.60', qty: 80 },
  { price: '3,812.75', qty: 310 },
  { price: '3,813.00', qty: 12 },
];
const mixed = [
  { name: 'IT', label: '4.00%', percentChange: 4 },
  { name: 'Banks', label: '-2.00%', percentChange: -2 },
  { name: 'Pharma', label: '1.00%', percentChange: 1 },
  { name: 'Oil and gas', label: '0.00%', percentChange: 0 },
];
const falls = mixed.map(({ name }, i) => ({ name, label: `-${i + 1}.50%`, percentChange: -i - 1.5 }));

export const samples: Samples = {
  title: 'A market in detail',
  about: 'Who buys and sells at which price, how assets compare, and where options stand.',
  group: 'market',
  state: { sample_book: [{ price: '3,812.45', qty: 90 }], sample_loading: true },
  nodes: [
    node('realtimeMarketDepth', {
      bid,
      ask,
      bidValueStateKey: 'localState.componentState.sample_book',
      totBuyQty: '1,365',
      totSellQty: '402',
    }),
    node('realtimeMarketDepth', { disbaleBottomBorder: true }),
    named(
      'Bars',
      node('barChartDetails', {
        tabNames: [
          { id: 'day', label: 'Today' },
          { id: 'week', label: 'Week' },
          { id: 'year', label: 'Year' },
        ],
        allData: { day: mixed, week: falls },
        emptyImage: picture('no_data'),
        actions: { onRetryClick: press.onClick },
      }),
      node('barChartDetails', { loadingStateKey: 'localState.componentState.sample_loading' }),
    ),
    named(
      'Options',
      fromCode(TopOptionCard, {
        topLeftTitle: 'NIFTY 24200 CE',
        topRightTitle: '₹182.40',
        bottomLeftTitle: '16 Jan',
        bottomRightTitle: '12.40%',
      }),
      fromCode(TopOptionCard, {
        topLeftTitle: 'NIFTY 24100 PE',
        topRightTitle: '₹96.15',
        bottomLeftTitle: '16 Jan',
        bottomRightTitle: '8.10%',
        bottomRightTitleProps: { color: 'marketDown' },
      }),
      fromCode(OpenInterestCard, {
        topLeftTitle: 'Put contracts',
        topLeftSubTitle: '1.2Cr',
        topRightTitle: 'Call contracts',
        topRightSubTitle: '80L',
        ratioValue: 0.6,
        bottomLeftTitle: 'Put/call ratio',
        bottomRightTitle: '1.50',
      }),
    ),
    named(
      'Something to know',
      node('messageBox', {
        cardProps: { color: 'black01', p: 'sm', gap: 8 },
        textProps: { children: 'The market opens at 9:15.', variant: 'label1' },
        iconWithTextProps: {
          text: 'Holidays',
          textVariant: 'label1',
          icon: 'right_triangle_arrow_white',
          iconSize: 'xxs',
          iconPosition: 'right',
          justifyContent: 'flex-end',
        },
      }),
      row(
        fromCode(RefreshButton, { iconSrc: iconFile('refresh_white'), onClick: () => {} }),
        fromCode(RefreshButton, { iconSrc: iconFile('refresh_white'), isLoading: true }),
      ),
    ),
  ],
};
