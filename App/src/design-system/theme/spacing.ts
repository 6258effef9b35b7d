import { Dimensions, Platform, type ViewStyle } from 'react-native';
import { each } from './each';
import { boxPaddingUnits, cardPaddingUnits, marginUnits } from './sizes';
import type { MarginKey, PaddingKey } from './vocabulary';

/**
 * Short screens get smaller spacings and texts. Read once: an opening keyboard must not shrink the page. A browser's
 * window says nothing of the screen that it is on.
 */
const { height } = Dimensions.get(Platform.OS === 'web' ? 'screen' : 'window');
export const scale = height > 0 && height < 680 ? 0.75 : 1;

/** Pixels of a number of spacing units: `space(4)` is 16 on most screens. */
export const space = (units: number) => units * 4 * scale;

/**
 * The width of each column in a row that wraps. A hair less than its share, because phones round: the last column might
 * find no room.
 */
export const columnWidth = (columns: number) => `${99.99 / columns}%` as const;

export type Surface = 'box' | 'card';
/** Pixels of the margin and padding keys that widgets take: "4b", "sm". */
export const margins = each(marginUnits, space);
export const paddings = {
  box: each(boxPaddingUnits, space),
  card: each(cardPaddingUnits, space) as typeof boxPaddingUnits,
};

/** A side wins over an axis, an axis over all sides. Each axis sets the other to 0, and `my` comes last. */
export interface Margins {
  m?: MarginKey;
  mx?: MarginKey;
  my?: MarginKey;
  mt?: MarginKey;
  mr?: MarginKey;
  mb?: MarginKey;
  ml?: MarginKey;
}

/** As with margins, but `px` and `py` set each other to 0 only where the other is not given. */
export interface Paddings {
  p?: PaddingKey;
  px?: PaddingKey;
  py?: PaddingKey;
  pt?: PaddingKey;
  pr?: PaddingKey;
  pb?: PaddingKey;
  pl?: PaddingKey;
}

/** Layouts send "undefined" and "null" where a text was built from a missing value. */
const isGiven = <T extends string>(value: T | null | undefined): value is T =>
  typeof value === 'string' && !/^\s*(undefined|null)?\s*$/.test(value);

export function marginStyle({ m, mx, my, mt, mr, mb, ml }: Margins): ViewStyle {
  const style: ViewStyle = {};
  if (m) style.margin = margins[m];
  if (isGiven(mx)) {
    style.marginVertical = 0;
    style.marginHorizontal = margins[mx];
  }
  if (isGiven(my)) {
    style.marginHorizontal = 0;
    style.marginVertical = margins[my];
  }
  if (mt) style.marginTop = margins[mt];
  if (mr) style.marginRight = margins[mr];
  if (mb) style.marginBottom = margins[mb];
  if (ml) style.marginLeft = margins[ml];
  return style;
}

export function paddingStyle({ p, px, py, pt, pr, pb, pl }: Paddings, surface: Surface = 'box'): ViewStyle {
  const known = paddings[surface];
  const style: ViewStyle = {};
  if (p) style.padding = known[p];
  if (isGiven(px) || isGiven(py)) {
    style.paddingHorizontal = known[px ?? '0b'];
    style.paddingVertical = known[py ?? '0b'];
  }
  if (pt) style.paddingTop = known[pt];
  if (pr) style.paddingRight = known[pr];
  if (pb) style.paddingBottom = known[pb];
  if (pl) style.paddingLeft = known[pl];
  return style;
}
