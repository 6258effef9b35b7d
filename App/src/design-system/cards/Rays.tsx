import { useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { useSeen } from '@/core/react/focus';

const COUNT = 15;
const turn = css.keyframes({ to: { transform: [{ rotate: `${360 / COUNT}deg` }] } });

/** A slice of a circle with a radius of 100, a third as wide as its place. */
const ray = (i: number) => {
  const at = (angle: number) => `${100 * Math.cos(angle)} ${100 * Math.sin(angle)}`;
  const middle = (i * 2 * Math.PI) / COUNT;
  return `M0 0L${at(middle - Math.PI / COUNT / 2)}L${at(middle + Math.PI / COUNT / 2)}Z`;
};
const rays = Array.from({ length: COUNT }, (_, i) => ray(i)).join('');

/** Light that turns behind something, as far as the screen reaches. It stands in the middle of its parent. */
export function Rays() {
  const light = `light${useId().replaceAll(/\W/g, '')}`;
  const window = useWindowDimensions();
  const isSeen = useSeen();
  const side = 2 * window.height;
  return (
    <Animated.View
      aria-hidden
      style={{
        position: 'absolute',
        width: side,
        height: side,
        pointerEvents: 'none',
        // after one ray it looks as before
        animationName: turn,
        animationDuration: 3800,
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
        animationPlayState: isSeen ? 'running' : 'paused',
      }}
    >
      <Svg width={side} height={side} viewBox="-100 -100 200 200">
        <Defs>
          <RadialGradient id={light} gradientUnits="userSpaceOnUse" cx={0} cy={0} r={70}>
            <Stop offset="0" stopColor="#fff" stopOpacity={0.6} />
            <Stop offset="0.5" stopColor="#fff" stopOpacity={0.3} />
            <Stop offset="1" stopColor="#fff" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Path d={rays} fill={`url(#${light})`} />
      </Svg>
    </Animated.View>
  );
}
