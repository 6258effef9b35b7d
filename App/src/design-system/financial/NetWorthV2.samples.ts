/*
 * Shows NetWorthV2 with its values visible, hidden, and falling beside a second value. The nodes
 * are made from the component itself with handlers as functions. These only show a toast, so
 * pressing the eye here leaves the values as they are.
 */
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { showToast } from '@/design-system/sheets/toasts';
import { NetWorthV2, type NetWorthV2Props } from './NetWorthV2';

/**
 * Returns a handler instead of acting at once: the toast appears on the press, not while the
 * samples are built.
 */
const say = (title: string) => () => void showToast({ type: 'action', props: { title } });

/**
 * Its path ends in sample_shown, which the `state` below does not set, so the values are visible.
 * The second node points to sample_hidden, which is true there.
 */
const worth: NetWorthV2Props = {
  netWorth: '12,45,678.90',
  secondTitle: 'Total returns',
  change: '+₹1,32,410.25',
  percentageChange: '11.90',
  isHiddenValuesKey: 'localState.componentState.sample_shown',
  setIsHiddenValues: say('Hide or show'),
};

export const samples: Samples = {
  title: 'Net worth, for those who may be watched',
  about: 'An eye hides what the user holds.',
  group: 'holdings',
  state: { sample_hidden: true },
  nodes: [
    fromCode(NetWorthV2, { ...worth, hasPillCta: true, onCtaClick: say('Portfolio') }),
    named(
      'Hidden, except what is no holding',
      fromCode(NetWorthV2, {
        ...worth,
        rightLabel: 'Available',
        rightValue: '1,250',
        isHiddenValuesKey: 'localState.componentState.sample_hidden',
      }),
    ),
    named(
      'Falling, with a long value beside another',
      fromCode(NetWorthV2, {
        ...worth,
        rightLabel: 'Invested',
        rightValue: '13,77,012.40',
        change: '-₹1,31,333.50',
        percentageChange: '-9.54',
        secondTitleIcon: 'down_triangle_arrow_white',
        onSecondTitleIconClick: say('Other period'),
      }),
    ),
  ],
};
