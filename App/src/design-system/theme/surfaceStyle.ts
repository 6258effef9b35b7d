/*
 * Turns the colour, border and corner names of a surface into a React Native style for one theme.
 * `surfaceStyle` joins the names into a key and hands it to `madeOnce`, so a style is built only
 * when its key is not stored. The building starts with the corners, then adds the fill, the border
 * all round and last the single sides.
 */
import type { ViewStyle } from 'react-native';
import { own } from '@/core/records';
import type { ThemeName } from '@/design-system/frame/widget';
import { styleValue } from './layoutStyle';
import { madeOnce } from './madeOnce';
import { radii } from './sizes';
import { space } from './spacing';
import { fade, themes } from './theme';
import type { CardColour, Radius } from './vocabulary';

type Width = number | `${number}px`;

export interface Corners {
  radius?: Radius;
  /** False leaves the corners of that side square. */
  hasTopRadius?: boolean;
  hasBottomRadius?: boolean;
  hasLeftRadius?: boolean;
  hasRightRadius?: boolean;
}

/** Colour, border and corners. The opacities are two hex digits: "80". */
export interface Surface extends Corners {
  color?: CardColour;
  colorOpacity?: string;
  borderColor?: CardColour;
  borderWidth?: Width;
  borderOpacity?: string;
  borderTopColor?: CardColour;
  borderTopWidth?: Width;
  borderRightColor?: CardColour;
  borderRightWidth?: Width;
  borderBottomColor?: CardColour;
  borderBottomWidth?: Width;
  borderLeftColor?: CardColour;
  borderLeftWidth?: Width;
}

/**
 * The width of a border that has a colour but no width: 1 pixel, or 0.75 on a short screen.
 */
const hairline = space(0.25);

/**
 * A corner is square if either of its two sides is false, while undefined counts as round. Radius
 * "lg" with `hasTopRadius: false` gives 0 for both top corners and 16 for both bottom ones.
 */
export function cornerStyle({ radius = 'md', ...sides }: Corners): ViewStyle {
  const size = own(radii, radius);
  const corner = (...has: (boolean | undefined)[]) => (has.includes(false) ? 0 : size);
  return {
    borderTopLeftRadius: corner(sides.hasTopRadius, sides.hasLeftRadius),
    borderTopRightRadius: corner(sides.hasTopRadius, sides.hasRightRadius),
    borderBottomLeftRadius: corner(sides.hasBottomRadius, sides.hasLeftRadius),
    borderBottomRightRadius: corner(sides.hasBottomRadius, sides.hasRightRadius),
  };
}

const sides = ['Top', 'Right', 'Bottom', 'Left'] as const;

/**
 * Everything that the look depends on, as a key. Borders of single sides are only added if there are any, because most
 * surfaces have none.
 */
function namesOf(s: Surface): string {
  // Whatever `makeSurfaceStyle` reads must be in this key, or two different surfaces would share a
  // style. The width of a side without a colour can stay out, as it is not read there either.
  let names = `surface ${s.color} ${s.colorOpacity} ${s.radius} ${s.borderColor} ${s.borderOpacity} ${s.borderWidth}`;
  names += ` ${s.hasTopRadius} ${s.hasBottomRadius} ${s.hasLeftRadius} ${s.hasRightRadius}`;
  for (const side of sides) {
    const colour = s[`border${side}Color`];
    if (colour) names += ` ${side} ${colour} ${s[`border${side}Width`]}`;
  }
  return names;
}

/**
 * The theme is in the key because the same names have other colours in each. Callers with equal
 * names share one object, so they must not change it.
 */
export const surfaceStyle = (surface: Surface, theme: ThemeName): ViewStyle =>
  madeOnce(theme + namesOf(surface), () => makeSurfaceStyle(surface, theme));

export function makeSurfaceStyle(surface: Surface, theme: ThemeName): ViewStyle {
  const colours = themes[theme].card;
  const { color, colorOpacity = 'FF', borderColor, borderOpacity = 'FF' } = surface;
  const style = cornerStyle(surface);
  if (color && colours[color]) style.backgroundColor = fade(colours[color], colorOpacity);
  if (borderColor && colours[borderColor]) {
    style.borderColor = fade(colours[borderColor], borderOpacity);
    // here, unlike on a single side, 0 means no border
    style.borderWidth = surface.borderWidth === 0 ? 0 : Number(styleValue(surface.borderWidth) ?? hairline);
  }
  // React Native lets the colour and width of a side win over those of the border all round, so
  // one side can differ from the rest.
  for (const side of sides) {
    const name = surface[`border${side}Color`];
    if (!name) continue;
    style[`border${side}Color`] = colours[name];
    style[`border${side}Width`] = Number(styleValue(surface[`border${side}Width`]) ?? hairline);
  }
  return style;
}
