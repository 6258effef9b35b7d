/*
 * Describes a sample page of progress shown in steps: a form, a refund, an identity check and a
 * row of rewards. `form`, `refund` and `kyc` hold what several samples share, and each sample
 * changes the position or the look. Some components are named by type through `node`, others are
 * passed directly through `fromCode`.
 */
import { node, text } from '@/core/nodes';
import { fromCode, iconFile, named, type Samples } from '@/design-system/frame/samples';
import { Timeline } from './Timeline';
import { VerticalStepsCard, type VerticalStepsCardProps } from './VerticalStepsCard';

const label = (words: string) => text(words, { variant: 'label2', weight: 700, textAlign: 'center' });
/**
 * `position` is a percentage, not an index: with these three labels 33 reaches one step, 66 two
 * and 0 none.
 */
const form = (position: number) =>
  node(
    'stepsCard',
    { position },
    label('Personal Details'),
    label('Financial Details'),
    label('Legal Details'),
  );

/**
 * Used with two values of `currentStep`, which counts from 0, so 1 stands for the step at the
 * bank. The last step has no subtitle.
 */
const refund = [
  { title: 'Refund started', subTitle: 'We have told your bank', time: '12 Jan' },
  { title: 'With your bank', subTitle: 'Takes up to 7 working days', time: '13 Jan' },
  { title: 'Credited', time: '20 Jan' },
];

/**
 * The type annotation keeps words such as `success` from widening to plain strings, which the
 * card's props might refuse. The three steps cover each status once, and the last has no time.
 */
const kyc: VerticalStepsCardProps = {
  title: 'Under review',
  steps: [
    { title: 'PAN checked', time: '12 Jan, 10:15 AM', status: 'success', lineStatus: 'success' },
    {
      title: 'Photo refused',
      subTitle: 'It is too dark. Please take another one near a window.',
      time: '12 Jan, 10:20 AM',
      status: 'error',
    },
    { title: 'Ready to invest', status: 'pending' },
  ],
};

/**
 * The variants are mapped over one `kyc`, so a difference between those three samples comes from
 * the variant alone. `as const` keeps their names as literal types.
 */
export const samples: Samples = {
  title: 'Progress in steps',
  about: 'How far a form, a payment or a check has come.',
  nodes: [
    named('Form', form(33), form(66), form(0)),
    named('Under way', node('verticalSteps', { steps: refund, currentStep: 1 })),
    named('Just begun', node('verticalSteps', { steps: refund, currentStep: 0 })),
    named(
      'With lines, pills and pictures of their own',
      node('verticalSteps', {
        currentStep: 2,
        steps: [
          {
            title: 'Invested',
            subTitle: 'On 12 January 2024',
            time: '₹10,000',
            hasPillData: true,
            pillTitle: '₹10,000',
            pillSubTitle: '2.1%',
            isSolidLine: true,
            solidLineColor: 'blue01',
          },
          { title: 'Interest is paid', stepImage: iconFile('calendar_star'), isDashedLine: true },
          { title: 'Matured', time: '₹10,820', titleColor: 'white' },
        ],
      }),
    ),
    ...(['primary', 'secondary', 'tertiary'] as const).map((variant) =>
      named(variant, fromCode(VerticalStepsCard, { ...kyc, variant })),
    ),
    named(
      'Time beside the title',
      fromCode(VerticalStepsCard, { ...kyc, variant: 'tertiary', timePosition: 'horizontal' }),
    ),
    named(
      'From left to right',
      fromCode(Timeline, {
        currentIndex: 1,
        startIconProps: { name: 'gift_white' },
        endIconProps: { name: 'medal_white' },
        data: [
          { data: '₹100', text: 'First order' },
          { data: '₹250', text: 'Third order' },
          { data: '₹500', text: 'Tenth order' },
        ],
      }),
    ),
  ],
};
