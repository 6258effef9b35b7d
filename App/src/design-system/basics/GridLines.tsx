import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Mask, Path, Pattern, Rect, Stop } from 'react-native-svg';

export interface GridLinesProps {
  colour: string;
  /** 0 to 1. */
  opacity?: number;
  columnWidth?: number;
  /** Height of a row in pixels. 0 leaves out the horizontal lines. */
  rowHeight?: number;
  /** The lines fade out downwards. */
  isFading?: boolean;
  /** Draws lines in this half only. */
  half?: 'left' | 'right';
}

/** A grid of lines, like squared paper, behind the siblings that come after it. */
export function GridLines({
  colour,
  opacity = 1,
  columnWidth = 24,
  rowHeight = 24,
  isFading,
  half,
}: GridLinesProps) {
  const id = useId().replaceAll(/\W/g, '');
  const [lines, fade, mask] = [`lines${id}`, `fade${id}`, `mask${id}`];
  const height = rowHeight || columnWidth;
  return (
    <Svg
      width={half ? '50%' : '100%'}
      height="100%"
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, half === 'right' && { left: '50%' }]}
    >
      <Defs>
        <Pattern id={lines} width={columnWidth} height={height} patternUnits="userSpaceOnUse">
          <Path
            d={`M0.5 0V${height}${rowHeight ? `M0 0.5H${columnWidth}` : ''}`}
            stroke={colour}
            strokeWidth={1}
            fill="none"
          />
        </Pattern>
        <LinearGradient id={fade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#fff" stopOpacity="1" />
          <Stop offset="1" stopColor="#fff" stopOpacity="0" />
        </LinearGradient>
        <Mask id={mask}>
          <Rect width="100%" height="100%" fill={`url(#${fade})`} />
        </Mask>
      </Defs>
      <Rect
        width="100%"
        height="100%"
        fill={`url(#${lines})`}
        opacity={opacity}
        mask={isFading ? `url(#${mask})` : undefined}
      />
    </Svg>
  );
}
