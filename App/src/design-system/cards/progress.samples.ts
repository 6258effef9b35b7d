/*
 * Describes a sample page that shows shares of a whole as bars and as rings. The values sit at the
 * edges as well as between them: nothing, a part and, for a ring, the whole.
 */
import { node } from '@/core/nodes';
import { coinLogo, named, over, row, type Samples } from '@/design-system/frame/samples';

/**
 * The long label beside 8.1% tests how a bar shares its width with words. Each share is given
 * twice, as text to read and as a number to draw, so both must be changed together. The full ring
 * carries a text where the others carry a logo, and the first ring sets no colour for its track.
 */
export const samples: Samples = {
  title: 'Shares of a whole',
  about: 'As a bar, or as a ring that fills around a logo.',
  nodes: [
    named(
      'Bars',
      node('statusProgressBar', {
        label: 'Financial Services',
        value: '34.2%',
        progressValue: 34.2,
        py: '2b',
      }),
      node('statusProgressBar', {
        label: 'Hotels, restaurants and everything else that belongs to tourism',
        value: '8.1%',
        progressValue: 8.1,
        progressColor: 'neutral',
        py: '2b',
      }),
      node('statusProgressBar', { label: 'Cash', value: '0%', progressValue: 0, py: '2b' }),
    ),
    named(
      'Rings',
      row(
        over('25%', node('circularProgressBar', { progressPercentage: 25, coinSrc: coinLogo('bitcoin') })),
        over(
          'with a track',
          node('circularProgressBar', {
            progressPercentage: 70,
            lineWidth: 4,
            barColor: 'blue01',
            backgroundBarColor: 'black02',
            coinSrc: coinLogo('ethereum'),
          }),
        ),
        over(
          'with a text',
          node('circularProgressBar', {
            progressPercentage: 100,
            size: 'xxl',
            backgroundBarColor: 'black02',
            textPercentage: '100%',
            textProps: { variant: 'label1', weight: 800 },
          }),
        ),
        over(
          'none',
          node('circularProgressBar', {
            progressPercentage: 0,
            backgroundBarColor: 'black02',
            coinSrc: coinLogo('bitcoin'),
          }),
        ),
      ),
    ),
  ],
};
