/*
 * Draws the mascot as an SVG in one of several named colours. Mascot turns the colour name into a
 * theme token, works out fill, ink and outline, and passes them to MascotFigure, which holds only
 * shapes and can therefore also be placed inside a larger drawing.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { mascot } from '@/content/mascot';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { MascotColour, MascotExpression } from '@/design-system/theme/vocabulary';
import { Drawing } from './Drawing';

/**
 * The satisfies clause makes the type check fail when a MascotColour has no entry here.
 */
const fills = {
  neon_green: 'brand03.01',
  white: 'brand05.04',
  grey: 'brand04.08',
  green: 'marketIndicators.marketUp',
  pink: 'secondary.07',
  blue: 'brand02.01',
  blue03: 'brand02.06',
  green09: 'brand03.08',
  white_stroke: 'transparent',
} as const satisfies Record<MascotColour, string>;

/** The mascot on a field of 100 by 100, for larger drawings. */
export const MascotFigure = ({ fill, ink, line = fill }: { fill: string; ink: string; line?: string }) => (
  <G strokeLinecap="round" fill="none">
    <Path d={mascot.antenna} stroke={line} strokeWidth={4} />
    <Circle cx={78} cy={11} r={6} fill={line} />
    <Path d={mascot.head} fill={fill} stroke={line} strokeWidth={3} />
    <Ellipse cx={36} cy={52} rx={5} ry={7.5} fill={ink} />
    <Ellipse cx={64} cy={52} rx={5} ry={7.5} fill={ink} />
    <Path d={mascot.smile} stroke={ink} strokeWidth={4} />
  </G>
);

export interface MascotProps {
  color?: MascotColour;
  expression?: MascotExpression;
  /**
   * Used for the height as well, since the field is square.
   */
  width?: number;
  /**
   * Gives way to accessibilityLabel when both are set.
   */
  alt?: string;
}

/** The app's mascot, for greetings, thanks and bad news. */
export const Mascot = widget<MascotProps>(
  'Mascot',
  { fetched: { color: 'text', expression: 'text', alt: 'text' } },
  ({ color = 'neon_green', width = 88, ...props }) => {
    const { tokens } = useTheme();
    // The colour may be fetched text, so a name that is not in the table falls back to neon_green
    // instead of leaving the figure without a fill.
    const fill = tokens[own(fills, color) ?? fills.neon_green];
    // white on white needs an outline
    const isOutlined = color === 'white_stroke' || fill === tokens['brand05.02'];
    // For white_stroke, ink and line use the same token, so eyes, smile and outline match on the
    // transparent body.
    return (
      <Drawing
        label={props.accessibilityLabel ?? props.alt}
        width={width}
        height={width}
        viewBox="0 0 100 100"
        testId={props.testId}
      >
        <MascotFigure
          fill={fill}
          ink={tokens[color === 'white_stroke' ? 'brand05.01' : 'typography01.01']}
          line={isOutlined ? tokens['brand05.01'] : fill}
        />
      </Drawing>
    );
  },
);
