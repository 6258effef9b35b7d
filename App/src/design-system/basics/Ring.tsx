import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

export interface RingProps {
  width: number;
  height: number;
  viewBox: string;
  cx: number;
  cy: number;
  r: number;
  strokeWidth: number;
  colour: string;
  /** Colour of the whole circle below. */
  track?: string;
  /** From 0 to 1: the drawn part, clockwise from the top. */
  progress: SharedValue<number>;
  /** Of the whole arc; the circle's own unless it says otherwise. */
  length?: number;
}

const Arc = Animated.createAnimatedComponent(Circle);

/** A part of a circle. It moves without a redraw. */
export function Ring({ width, height, viewBox, colour, track, progress, ...circle }: RingProps) {
  const { length = 2 * Math.PI * circle.r, ...place } = circle;
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - progress.get()) }));
  return (
    <Svg width={width} height={height} viewBox={viewBox} style={{ transform: [{ rotate: '-90deg' }] }}>
      {track && <Circle {...place} fill="none" stroke={track} />}
      <Arc
        {...place}
        animatedProps={arc}
        fill="none"
        stroke={colour}
        strokeLinecap="round"
        strokeDasharray={`${length} ${length}`}
      />
    </Svg>
  );
}
