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
  /** Colour of the full circle behind the arc. */
  track?: string;
  /** From 0 to 1: the drawn part, clockwise from the top. */
  progress: SharedValue<number>;
  /** Length of the whole arc. Without it, the circumference of the circle. */
  length?: number;
}

const Arc = Animated.createAnimatedComponent(Circle);

/** An arc that shows progress. It is animated without rendering the component. */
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
