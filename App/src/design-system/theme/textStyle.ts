import type { TextStyle } from 'react-native';
import { own } from '@/core/records';
import type { ThemeName } from '@/design-system/frame/widget';
import { fontFamilies } from './texts';
import { themes } from './theme';
import { textStyles } from './typography';
import type { TextColour, TextVariant, Weight } from './vocabulary';

/** How a text looks: names only, never sizes or colour values. */
export interface TextLook {
  variant?: TextVariant;
  weight?: Weight | `${Weight}`;
  color?: TextColour;
}

/** The font of a weight; other weights take the system's. Its digits have one width, so that a price does not jitter. */
export const fontOf = (weight: unknown): TextStyle => ({
  fontFamily: own(fontFamilies, String(weight)),
  fontVariant: ['tabular-nums'],
});

export function textStyle({ variant, weight, color }: TextLook, theme: ThemeName): TextStyle {
  const colours = themes[theme].text;
  return {
    ...(variant && textStyles[variant]),
    ...fontOf(weight),
    // an unknown name must not leave the text in the system's black
    color: color && (colours[color] ?? colours.white),
  };
}
