import { Platform, View } from 'react-native';
import { type Change, spokenChange } from '@/core/money/change';
import { marginStyle } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Size, TextColour } from '@/design-system/theme/vocabulary';
import { Arrow } from './Arrow';
import { Text, type TextProps } from './Text';

export interface ChangeFigureProps extends TextProps {
  /** Without it the change is unknown, and "--" is shown. */
  change: Change | undefined;
  prefix?: string;
  suffix?: string;
  iconSize?: Size;
  /** For backgrounds on which the usual colours are hard to read. */
  colours?: readonly [up: TextColour, down: TextColour, still: TextColour];
  accessibilityLabel?: string;
}

// biome-ignore format: a list reads best in a row
const bare = { m: undefined, mx: undefined, my: undefined, mt: undefined, mr: undefined, mb: undefined, ml: undefined };
const usual = ['marketUp', 'marketDown', 'white'] as const;

/** A change in percent. An arrow and a colour tell its direction, if it has one. */
export function ChangeFigure({
  change,
  prefix = '',
  suffix = '',
  iconSize,
  colours = usual,
  accessibilityLabel,
  ...look
}: ChangeFigureProps) {
  const { text: known } = useTheme();
  if (!change) return <Text {...look}>--</Text>;
  const { direction } = change;
  const text = prefix + change.text + suffix;
  const name = accessibilityLabel ?? spokenChange({ direction, text });
  const color = colours[direction ? (direction > 0 ? 0 : 1) : 2];
  // a browser passes over the name of a mere text; on a phone, a named view in a row would be apart from it
  const isPicture = Platform.OS === 'web';
  return (
    <View
      {...(isPicture && { role: 'img', accessibilityLabel: name })}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 4, ...marginStyle(look) }}
    >
      {direction !== 0 && <Arrow isUp={direction > 0} colour={known[color]} size={iconSize} />}
      <Text {...look} {...bare} color={color} accessibilityLabel={isPicture ? undefined : name}>
        {text}
      </Text>
    </View>
  );
}
