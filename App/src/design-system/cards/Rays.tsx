import { useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { useSeen } from '@/core/react/focus';

const COUNT = 15;
const turn = css.keyframes({ to: { transform: [{ rotate: `${360 / COUNT}deg` }] } });

/** The path of one ray: a slice of a circle with a radius of 100, half as wide as the space for it. */
const ray = (i: number) => {
  const at = (angle: number) => `${100 * Math.cos(angle)} ${100 * Math.sin(angle)}`;
  const middle = (i * 2 * Math.PI) / COUNT;
  return `M0 0L${at(middle - Math.PI / COUNT / 2)}L${at(middle + Math.PI / COUNT / 2)}Z`;
};
const rays = Array.from({ length: COUNT }, (_, i) => ray(i)).join('');

/** Rays of light that turn around the middle of their parent and fill the screen. */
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
        // turned by one ray, the picture looks the same: so the animation can start again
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
