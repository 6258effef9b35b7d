/*
 * Samples of the ring chart: twice as nodes with a legend, once as the bare component called from
 * code.
 */
import { node } from '@/core/nodes';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { PieChart } from './PieChart';

/**
 * The item draws nothing itself. The chart around it reads these two properties.
 */
const slice = (label: string, value: number) => node('profileAnalysisPieChartItem', { label, value });

/**
 * The bare chart's values 50, 30 and 20 begin at 0, 0.5 and 0.8 of the ring.
 */
export const samples: Samples = {
  title: 'Pie charts',
  about: 'The shares of a whole.',
  group: 'charts',
  nodes: [
    node('profileAnalysisPieChart', {}, slice('Equity', 60), slice('Debt', 30), slice('Gold', 10)),
    named(
      'In colours of its own',
      node(
        'profileAnalysisPieChart',
        { colorScale: ['market_up', '#EFC4FF'], legendTextVariant: 'label2' },
        slice('Large companies in India', 72.5),
        slice('Others', 27.5),
      ),
    ),
    named('Alone', fromCode(PieChart, { values: [50, 30, 20] })),
  ],
};
