import { Platform, View } from 'react-native';
import type { Change } from '@/core/money/change';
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
  /** Colours of a gain and of a loss, for backgrounds on which the usual ones are hard to read. */
  colours?: readonly [up: TextColour, down: TextColour];
  accessibilityLabel?: string;
}

// biome-ignore format: a list reads best in a row
const bare = { m: undefined, mx: undefined, my: undefined, mt: undefined, mr: undefined, mb: undefined, ml: undefined };
const usual = ['marketUp', 'marketDown'] as const;

/** A change in percent: an arrow and a colour tell its direction. */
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
  const { isUp } = change;
  const color = colours[isUp ? 0 : 1];
  const text = prefix + change.text + suffix;
  const name = accessibilityLabel ?? `${isUp ? 'Up' : 'Down'} ${text}`;
  // a browser passes over the name of a mere text; on a phone, a named view in a row would be apart from it
  const isPicture = Platform.OS === 'web';
  return (
    <View
      {...(isPicture && { role: 'img', accessibilityLabel: name })}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 4, ...marginStyle(look) }}
    >
      <Arrow isUp={isUp} colour={known[color]} size={iconSize} />
      <Text {...look} {...bare} color={color} accessibilityLabel={isPicture ? undefined : name}>
        {text}
      </Text>
    </View>
  );
}
