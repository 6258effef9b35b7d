import type { TextStyle } from 'react-native';
import { own } from '@/core/records';
import type { ThemeName } from '@/design-system/frame/widget';
import { madeOnce } from './madeOnce';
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

/** The family of a weight; other weights take the system's font. */
export const fontFamily = (weight: unknown): string | undefined => own(fontFamilies, String(weight));

export const textStyle = (look: TextLook, theme: ThemeName): TextStyle =>
  madeOnce(`${theme} ${look.variant} ${look.weight} ${look.color}`, () => makeTextStyle(look, theme));

export function makeTextStyle({ variant, weight, color }: TextLook, theme: ThemeName): TextStyle {
  const colours = themes[theme].text;
  return {
    ...(variant && textStyles[variant]),
    fontFamily: fontFamily(weight),
    // an unknown name must not leave the text in the system's black
    color: color && (colours[color] ?? colours.white),
  };
}
