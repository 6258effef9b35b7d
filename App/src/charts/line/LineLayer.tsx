import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import type { Size } from './corners';
import { type Morph, mixed } from './morph';

interface LineLayerProps {
  morph: SharedValue<Morph>;
  progress: SharedValue<number>;
  colour: string;
  size: Size;
}

/** Room for the line's own width at the edges. */
const EDGE = 2;
const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The line, and nothing else: a phone draws this surface anew with every frame in which it moves. */
export function LineLayer({ morph, progress, colour, size }: LineLayerProps) {
  const { width, height } = { width: size.width + 2 * EDGE, height: size.height + 2 * EDGE };
  const path = useAnimatedProps(() => {
    const corners = mixed(morph.get(), progress.get());
    // one decimal is precise enough, and makes the path much shorter
    let d = '';
    for (let i = 0; i < corners.length; i += 2)
      d += `${i ? 'L' : 'M'}${Math.round(corners[i]! * 10) / 10} ${Math.round(corners[i + 1]! * 10) / 10}`;
    return { d };
  });
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`${-EDGE} ${-EDGE} ${width} ${height}`}
      pointerEvents="none"
      style={styles.layer}
    >
      <AnimatedPath
        animatedProps={path}
        stroke={colour}
        strokeWidth={2}
        strokeLinejoin="round"
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', left: -EDGE, top: -EDGE } });
