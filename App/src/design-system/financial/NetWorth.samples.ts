/*
 * Supplies three examples of the net worth card: a gain, a loss with every extra at the bottom,
 * and no change with the invested value first. All are built from one rising base.
 */
import type { AttributesOf } from '@/core/layout';
import { node } from '@/core/nodes';
import { iconFile, press, type Samples } from '@/design-system/frame/samples';

/**
 * Spread first into each node, so later fields win. The amount, the percentage and `percentSign`
 * are separate inputs and have to be replaced together, as the second node does with -4.81.
 */
const rising: AttributesOf<'netWorth'> = {
  netWorth: '12,45,678.90',
  label: 'Current value',
  secondTitle: 'All time gain',
  change: '+₹1,32,410.25',
  percentageChange: '11.90%',
  percentSign: 11.9,
};

export const samples: Samples = {
  title: 'Net worth',
  about: 'What a portfolio is worth, and how much of that is gain.',
  nodes: [
    node('netWorth', { ...rising, hasPillCta: true, actions: press }),
    node('netWorth', {
      ...rising,
      netWorth: '8,120.00',
      rightLabel: 'Available',
      rightValue: '1,250',
      change: '-₹410.25',
      percentageChange: '-4.81%',
      percentSign: -4.81,
      secondTitleIcon: 'down_triangle_arrow_white',
      isBottomTailVisible: true,
      bottomTailText: 3,
      bottomTailIcon: iconFile('timer_white'),
    }),
    node('netWorth', {
      ...rising,
      enableNewPositionCard: true,
      topLeftValue: '12,45,678.90',
      change: '₹0.00',
      percentageChange: '0.00',
      percentSign: 0,
    }),
  ],
};
