/*
 * Two sample charts as data: one with the default sizes, one that sets its own and covers the glow
 * and bars without a height.
 */
import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

/**
 * At the default height of 160, the bar of 12.5 gets all 160 pixels and that of 3.5 gets 3.5 /
 * 12.5 * 160 = 44.8, cut to 44. In the small chart, 24 is the largest and gets 80.
 */
export const samples: Samples = {
  title: 'Bar chart',
  about: 'A few shares in percent, side by side. The largest has the whole height.',
  group: 'charts',
  nodes: [
    node('barChart', {
      chartData: [
        { percentChange: 12.5, name: 'Equity funds', color: 'purple01' },
        { percentChange: '7.10', name: 'Fixed deposits', color: 'blue02' },
        { percentChange: 3.5, name: 'Savings account', color: 'market_up', textColor: 'marketUp' },
      ],
      footerText: 'What ₹100 would have gained in a year, before taxes.',
    }),
    named(
      'Small, with a glow, and nothing to show in two of them',
      node('barChart', {
        barHeight: 80,
        barWidth: 24,
        backgroundColor: 'black02_blue10',
        chartData: [
          { percentChange: 24, name: 'Bitcoin', color: 'purple03', hadGradient: true },
          { percentChange: 0, name: 'Cash', color: 'blue02' },
          { percentChange: '', name: 'Gold', color: 'market_up' },
        ],
      }),
    ),
  ],
};
