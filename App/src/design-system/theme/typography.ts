import { own } from '@/core/records';
import { each } from './each';
import { scale } from './spacing';
import { labelSizes, textSizes } from './texts';
import type { TextVariant } from './vocabulary';

/** Font size and line height of each text variant on this screen. */
export const textStyles = each(textSizes, ([fontSize, lineHeight]: readonly [number, number]) => ({
  fontSize: fontSize * scale,
  lineHeight: lineHeight * scale,
}));

/** The height of a line of text. A variant that the app does not know is drawn like the usual one. */
export const lineHeightOf = (variant: TextVariant) =>
  (own(textStyles, variant) ?? textStyles.title2).lineHeight;

/**
 * Font size and line height of the labels of buttons, pills and inputs. Short screens do not change the line height.
 */
export const labelStyles = each(labelSizes, ([fontSize, lineHeight]: readonly [number, number]) => ({
  fontSize: fontSize * scale,
  lineHeight,
}));
