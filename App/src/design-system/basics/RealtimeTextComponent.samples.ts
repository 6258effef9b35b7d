import { node } from '@/core/nodes';
import { named, row, type Samples } from '@/design-system/frame/samples';

const change = { isMarketPrice: true, weight: 700, variant: 'value4' } as const;

export const samples: Samples = {
  title: 'Live text',
  about: 'It follows the store, and shows its fixed value until there is one.',
  state: { sample_price: '58,20,114' },
  nodes: [
    row(
      named(
        'From the store',
        node('realtimeText', {
          stateKey: 'localState.componentState.sample_price',
          prefix: '₹',
          weight: 800,
        }),
      ),
      named(
        'Not there yet',
        node('realtimeText', { stateKey: 'localState.componentState.sample_none', value: '--', weight: 800 }),
      ),
    ),
    named(
      'Changes',
      row(
        node('realtimeText', { ...change, value: 2.418 }),
        node('realtimeText', { ...change, value: -0.995 }),
        node('realtimeText', { ...change, value: 0 }),
      ),
    ),
  ],
};
