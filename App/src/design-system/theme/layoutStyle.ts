import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import type { AnyRecord } from '@/core/records';
import { madeOnce } from './madeOnce';
import { type Margins, marginStyle, type Paddings, paddingStyle, type Surface, space } from './spacing';

// "flex" stands first: on the web it resets the two that follow it
// biome-ignore format: a list reads best in rows
const shared = [
  'flex', 'flexShrink', 'flexBasis', 'flexDirection', 'flexWrap', 'justifyContent', 'alignItems', 'alignContent',
  'width', 'height', 'maxWidth', 'top', 'right', 'bottom', 'left', 'position', 'zIndex', 'opacity',
] as const;
// biome-ignore format: a list reads best in rows
const cardOnly = [
  'alignSelf', 'minWidth', 'minHeight', 'maxHeight', 'gap', 'aspectRatio', 'overflow', 'overflowX', 'overflowY',
] as const;
const copied = { box: [...shared, 'elevation'], card: [...shared, ...cardOnly] };
/** Properties for which 0 is a value; for all others it counts as missing. */
const counted: Record<Surface, readonly string[]> = { box: ['flex'], card: ['flex', 'flexShrink'] };

type Copied<K> = Pick<ViewStyle, K & keyof ViewStyle>;
interface Layout extends Copied<(typeof shared)[number]>, Margins, Paddings {
  /** Without effect: every view is a flex box. */
  isFlex?: boolean;
  /** Wins over the `position` of a box; a card's own `position` wins. */
  isRelative?: boolean;
  flexGrow?: number;
  /** These turn a side's margin into its negative. */
  negativeMl?: boolean;
  negativeMr?: boolean;
}
export interface BoxLayout extends Layout, Copied<'elevation'> {
  /** Only the last one given takes effect. */
  translateX?: number | string;
  translateY?: number | string;
  rotate?: string;
}
export interface CardLayout extends Layout, Copied<(typeof cardOnly)[number]> {
  negativeMt?: boolean;
  negativeMb?: boolean;
  isPadding?: boolean;
  isOverflowHidden?: boolean;
  /** Pulls the card out over the side paddings of its parent. */
  isHorizontallyExpanded?: boolean;
}

/**
 * A value as styles take it: "286px" is 286, "50%" stays. Nothing for a text that was built from a missing value
 * and, as existing layouts are tuned to it, for the number 0.
 */
export function styleValue(value: unknown): DimensionValue | undefined {
  if (typeof value === 'number') return value || undefined;
  if (typeof value !== 'string' || !value || /undefined|null|NaN/.test(value)) return undefined;
  const number = Number(value.replace('px', ''));
  return Number.isNaN(number) ? (value as DimensionValue) : number;
}

/** The style for the layout properties of a box or a card. Cheap enough to call for every view. */
export function layoutStyle(props: BoxLayout & CardLayout, surface: Surface): StyleProp<ViewStyle> {
  const grow = Number(props.flexGrow);
  const style: AnyRecord = grow ? { flex: 1 } : {};
  for (const name of copied[surface]) {
    const given = (props as AnyRecord)[name];
    const value = given === 0 && counted[surface].includes(name) ? 0 : styleValue(given);
    if (value !== undefined) style[name] = value;
  }
  if (grow) Object.assign(style, { flex: 1, flexGrow: grow });
  if (surface === 'box') {
    if (props.isRelative) style.position = 'relative';
    const transform = transformOf(props);
    if (transform) style.transform = [transform];
  } else if (props.isOverflowHidden) style.overflow ??= 'hidden';
  const spacing = spacingStyle(props, surface);
  // most views only have spacing, and each further style costs time in a browser
  return Object.keys(style).length ? [spacing, style] : spacing;
}

/** Margins and paddings. */
function spacingStyle(props: BoxLayout & CardLayout, surface: Surface) {
  const { m, mx, my, mt, mr, mb, ml, p, px, py, pt, pr, pb, pl } = props;
  const { negativeMt, negativeMr, negativeMb, negativeMl, isPadding, isHorizontallyExpanded } = props;
  const margins = `${m} ${mx} ${my} ${mt} ${mr} ${mb} ${ml}`;
  const paddings = `${p} ${px} ${py} ${pt} ${pr} ${pb} ${pl}`;
  const flags = `${negativeMt} ${negativeMr} ${negativeMb} ${negativeMl} ${isPadding} ${isHorizontallyExpanded}`;
  return madeOnce(`${surface} ${margins} ${paddings} ${flags}`, () => {
    const style = { ...paddingStyle(props, surface), ...marginStyle(props) };
    pull(style, 'marginLeft', negativeMl);
    pull(style, 'marginRight', negativeMr);
    if (surface === 'box') return style;
    pull(style, 'marginTop', negativeMt);
    pull(style, 'marginBottom', negativeMb);
    if (isPadding) Object.assign(style, { paddingVertical: space(5), paddingHorizontal: space(4) });
    if (isHorizontallyExpanded) Object.assign(style, { marginLeft: -space(4), marginRight: -space(4) });
    return style;
  });
}

function pull(style: AnyRecord, side: string, negative?: boolean) {
  if (negative && style[side]) style[side] = -Number(style[side]);
}

function transformOf({ translateX, translateY, rotate }: BoxLayout) {
  if (rotate) return { rotate };
  if (translateY !== undefined && translateY !== null) return { translateY: styleValue(translateY) ?? 0 };
  return translateX === undefined ? undefined : { translateX: styleValue(translateX) ?? 0 };
}
