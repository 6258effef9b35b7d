import Svg, { Path } from 'react-native-svg';
import { own } from '@/core/records';
import { useTheme } from '@/design-system/theme/useTheme';

/** Icons that are drawn as lines on a field of 24 by 24, by their names without the colour. */
const lines = {
  arrow_down: 'M12 5v14M19 12l-7 7-7-7',
  arrow_up: 'M12 19V5M5 12l7-7 7 7',
  backspace: 'M10 5h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H10l-7-7zM12 9l6 6M18 9l-6 6',
  bottom_arrow: 'M6 9l6 6 6-6',
  bottom_triangle_arrow: 'M6 9l6 6 6-6',
  chevron_right: 'M9 18l6-6-6-6',
  circled_close: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M15 9l-6 6M9 9l6 6',
  circled_cross: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M15 9l-6 6M9 9l6 6',
  circled_tick: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M8 12l3 3 5-6',
  close: 'M18 6 6 18M6 6l12 12',
  down_triangle_arrow: 'M6 9l6 6 6-6',
  info: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M12 11v5M12 8v0',
  left_arrow: 'M19 12H5M12 19l-7-7 7-7',
  notification: 'M10.3 21a2 2 0 0 0 3.4 0M6 8a6 6 0 0 1 12 0c0 3 0 5 2 7q1 1 1 2H3q0-1 1-2c2-2 2-4 2-7',
  notification_add:
    'M10.3 21a2 2 0 0 0 3.4 0M15 8h6M18 5v6M20 15q1 1 1 2H3q0-1 1-2c2-2 2-4 2-7a6 6 0 0 1 8-5.7',
  right_arrow: 'M5 12h14M12 5l7 7-7 7',
  right_triangle_arrow: 'M9 18l6-6-6-6',
  search: 'M11 3a8 8 0 1 0 0 16 8 8 0 0 0 0-16M21 21l-4.3-4.3',
  star: 'M12 3l2.8 5.6 6.2.9-4.5 4.4 1.1 6.1-5.6-2.9L6.4 20l1.1-6.1L3 9.5l6.2-.9z',
  tick: 'M5 12l5 5 9-10',
  up_arrow: 'M12 19V5M5 12l7-7 7 7',
};
/** Icons that are drawn as filled shapes. */
const shapes = {
  down_triangle: 'M12 17 5 7h14z',
  play: 'M8 5v14l11-7z',
  star_filled: 'M12 3l2.8 5.6 6.2.9-4.5 4.4 1.1 6.1-5.6-2.9L6.4 20l1.1-6.1L3 9.5l6.2-.9z',
  up_triangle: 'M12 7 19 17H5z',
};
const colours = {
  white: 'white',
  grey: 'grey01',
  blue: 'blue01',
  green: 'marketUp',
  red: 'marketDown',
} as const;

/** Names that do not end with their colour. */
const aliases = {
  game_green_tick: 'circled_tick_green',
  game_green_tick_without_border: 'tick_green',
  neon_green_triangle: 'up_triangle_green',
  neon_red_triangle: 'down_triangle_red',
};

const partsOf = (name: unknown) =>
  /^(.+?)_(white|black|grey|blue|green|red)(?:_?\d+)?$/.exec(own(aliases, name) ?? String(name));

/**
 * Whether the app draws this icon itself instead of loading it. It does so for icons that nobody can do without, such
 * as those for navigation, gains and losses.
 */
export const isDrawn = (name: unknown) => {
  const [, shape] = partsOf(name) ?? [];
  return Boolean(own(lines, shape) ?? own(shapes, shape));
};

interface GlyphProps {
  name: string;
  size: number;
  sameForLight?: boolean;
  /** A colour value in place of the colour in the name. */
  tint?: string;
}

/** Draws one of these icons in place of its picture. */
export function Glyph({ name, size, sameForLight, tint }: GlyphProps) {
  const { text } = useTheme();
  const [, shape, colour] = partsOf(name) ?? [];
  const named = sameForLight && colour === 'white' ? 'white_white' : (own(colours, colour) ?? 'black01');
  const color = tint ?? text[named];
  const filled = own(shapes, shape);
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={filled ?? own(lines, shape)} fill={filled && color} stroke={color} strokeWidth={2} />
    </Svg>
  );
}
