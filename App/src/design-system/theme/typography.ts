import { each } from './each';
import { scale } from './spacing';
import { labelSizes, textSizes } from './texts';

/** Font size and line height of each text variant on this screen. */
export const textStyles = each(textSizes, ([fontSize, lineHeight]: readonly [number, number]) => ({
  fontSize: fontSize * scale,
  lineHeight: lineHeight * scale,
}));

/**
 * Font size and line height of the labels of buttons, pills and inputs. Short screens do not change the line height.
 */
export const labelStyles = each(labelSizes, ([fontSize, lineHeight]: readonly [number, number]) => ({
  fontSize: fontSize * scale,
  lineHeight,
}));
