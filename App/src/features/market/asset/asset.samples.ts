/*
 * Sample nodes that feed the statistics and the market depth with figures in different shapes:
 * text with Indian digit grouping, plain numbers, and a depth node with no data at all.
 */
import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

const level = (price: string, qty: string) => ({ price, qty });

/**
 * The depth totals are the sums of their levels, so a changed quantity needs a changed total:
 * 0.0454 + 0.0880 = 0.1334 for the first bids, 0.1731 + 0.1432 = 0.3163 for the asks.
 */
export const samples: Samples = {
  title: 'Figures of an asset',
  about: 'How it has been traded today, and what is offered for it.',
  nodes: [
    named(
      'Statistics',
      node('assetStatistics', {
        data: { open: '54,92,776.05', high: '56,52,931.90', low: '54,82,612.12', vol: 2931007000 },
      }),
      node('assetStatistics', {
        data: { open: 412.5, close: 409.15, high: 418.9, low: 407.2, vol: 98500, ucl: 450.05, lcl: 368.25 },
      }),
    ),
    named(
      'Market depth',
      node('marketDepth', {
        bid: [level('56,08,081.95', '0.0454'), level('56,04,715.08', '0.0880')],
        ask: [level('56,14,815.69', '0.1731'), level('56,18,182.56', '0.1432')],
        totBuyQty: '0.1334',
        totSellQty: '0.3163',
      }),
      node('marketDepth', {
        bid: [level('0.001984', '44,30,03,091.8'), level('0.001983', '98,21,432.5')],
        ask: [level('0.001985', '21,432.5'), level('0.001986', '1,03,21,432.5')],
        totBuyQty: '45,28,24,524.3',
        totSellQty: '1,03,42,865',
      }),
      node('marketDepth'),
    ),
  ],
};
