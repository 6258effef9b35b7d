/*
 * Draws a label with a line on each side, in two styles that share the same label component. One
 * has solid lines in a colour of the theme; the other has gradients, which a layout can replace
 * for each theme. Both build the line once and place that element twice, so the two sides cannot
 * differ.
 */
import { StyleSheet, View } from 'react-native';
import { own } from '@/core/records';
import { type ThemeName, widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { PaddingKey } from '@/design-system/theme/vocabulary';
import { Card } from './Card';
import { Gradient, type GradientProps } from './Gradient';
import { Text, type TextProps } from './Text';

interface LabelProps {
  text: string;
  textColor?: TextProps['color'];
  textVariant?: TextProps['variant'];
  textWeight?: TextProps['weight'];
}

const Label = ({ text, textColor, textVariant, textWeight }: LabelProps) => (
  <Text color={textColor} variant={textVariant} weight={textWeight}>
    {text}
  </Text>
);

/** A label between two lines. */
export const TextDivider = widget<LabelProps>('TextDivider', { required: ['text'] }, (label) => {
  const { card } = useTheme();
  const line = <View style={{ flex: 1, height: 2, backgroundColor: card.black03 }} />;
  return (
    <View style={styles.row}>
      {line}
      <View style={{ marginHorizontal: 20 }}>
        <Label {...label} />
      </View>
      {line}
    </View>
  );
});

/**
 * The three gradient settings apply to both lines alike; the right line is not a mirror image of
 * the left one.
 */
export interface HRWithTextProps extends LabelProps {
  px?: PaddingKey;
  py?: PaddingKey;
  /** At both sides of the label. */
  textPadding?: PaddingKey;
  /** Colour values of each line, by theme. */
  gradientColorObj?: Partial<Record<ThemeName, readonly string[]>>;
  gradientStart?: GradientProps['start'];
  gradientEnd?: GradientProps['end'];
  gradientLocations?: GradientProps['locations'];
}

/** A label between two hairlines, which fade out at both ends. */
export const HRWithText = widget<HRWithTextProps>(
  'HRWithText',
  { required: ['text'] },
  ({ px, py, textPadding, ...props }) => {
    // Here `text` is the set of text colours of the theme; the words of the label stay in
    // `props.text`.
    const { text, theme } = useTheme();
    const colour = text.white;
    // Colours given for the current theme win. Without an entry for it the line runs from clear to
    // the text colour and back to clear, from left to right unless start and end say otherwise.
    const line = (
      <View style={{ flex: 1, height: 1, marginRight: 4 }}>
        <Gradient
          colours={own(props.gradientColorObj ?? {}, theme) ?? [fade(colour, 0), colour, fade(colour, 0)]}
          start={props.gradientStart ?? { x: 0, y: 0 }}
          end={props.gradientEnd ?? { x: 1, y: 0 }}
          locations={props.gradientLocations}
        />
      </View>
    );
    // The whole rest of the props goes to the label, which picks its four text settings and
    // ignores the gradient ones.
    return (
      <Card flexDirection="row" alignItems="center" px={px} py={py}>
        {line}
        <Card px={textPadding}>
          <Label {...props} />
        </Card>
        {line}
      </Card>
    );
  },
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
