import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const contract = (strike: number, kind: 'CE' | 'PE') => ({
  symObj: {
    compName: `RELIANCE 26 Jan ${strike} ${kind}`,
    streamSym: `SAMPLE ${strike}${kind}`,
    expiry: '26 Jan 2027',
  },
});
const days = (month: string, ...list: number[]) =>
  list.map((day) => ({ expiryDate: `${day} ${month}`, monthAndDay: `${day} ${month}` }));
const january = { month: 'Jan', list: days('Jan', 5, 12, 19, 26) };
const february = { month: 'Feb', list: days('Feb', 2, 9).map((day) => ({ ...day, isDisabled: true })) };

export const samples: Samples = {
  title: 'Option chain',
  about:
    'The option contracts on a share, with their live prices. A press on one asks whether to buy or to sell it.',
  nodes: [
    named(
      'All that end on a day',
      node('ieAssetOptionsSection', {
        dataFetchDetails: {
          params: {
            expiryDate: [january, february],
            defaultMonthItem: january,
            optionsData: { call: [contract(2925, 'CE'), contract(2937.5, 'CE'), contract(2950, 'CE')] },
            assetStats: {
              'SAMPLE 2925CE': { ltp: '48.55', OI: 128350, chngPer: '12.40' },
              'SAMPLE 2937.5CE': { ltp: '41.20', OI: 90200, chngPer: '-3.05' },
            },
          },
        },
      }),
    ),
    named(
      'One contract',
      node('ieContractsCard', {
        name: 'RELIANCE 26 Jan 2937.5 PE',
        badgeLabel: 'Put',
        priceType: 'Price',
        price: '₹52.10',
        chngPer: '3.05%',
        textColor: 'marketDown',
        percentChange: -3.05,
        symObj: contract(2937.5, 'PE').symObj,
      }),
      node('ieContractsCard', { name: 'RELIANCE 26 Jan 2950 CE', priceType: 'OI', oi: 90200 }),
    ),
    named(
      'A change',
      node('ieAssetChip', { percentChange: 1.234 }),
      node('ieAssetChip', { percentChange: '-0.8' }),
    ),
  ],
};
