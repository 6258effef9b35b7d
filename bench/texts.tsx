/*
 * Measures what the frame around a text widget costs, with 3,000 texts drawn once by the design
 * system and once as bare native texts. The bare ones have a fixed theme and share one style key,
 * as their props are equal, so hardly any styling work is left in the baseline.
 */
import type { ComponentType } from 'react';
import { Text as NativeText } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { madeOnce } from '@/design-system/theme/madeOnce';
import { marginStyle } from '@/design-system/theme/spacing';
import { textStyle } from '@/design-system/theme/textStyle';
import type { Figure } from './figure';
import { compare, draw } from './harness';

type Props = TextProps & { children: string };

/** What a text draws, without the frame around it. */
const Bare = ({ children, variant, weight, color, ...margins }: Props) => (
  <NativeText
    allowFontScaling={false}
    style={madeOnce(`bare ${variant} ${weight} ${color} ${margins.mt}`, () => ({
      ...textStyle({ variant, weight, color }, 'dark'),
      ...marginStyle(margins),
    }))}
  >
    {children}
  </NativeText>
);

const texts = Array.from({ length: 3000 }, (_, i) => `Text ${i}`);
/**
 * Gives compare a function for either component. Both get the same props and strings, as compare
 * demands equal text on the page.
 */
const drawing = (Subject: ComponentType<Props>) => () =>
  draw(() =>
    texts.map((text) => (
      <Subject key={text} variant="body" weight={400} color="white" mt="sm">
        {text}
      </Subject>
    )),
  );

export const framedTexts = async (): Promise<Figure[]> => [
  {
    what: '3,000 framed texts, beside bare ones',
    ...(await compare(drawing(Text), drawing(Bare))),
    unit: 'ms',
    bound: { times: 1.4 },
  },
];
