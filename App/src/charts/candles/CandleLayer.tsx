/*
 * Draws the candles as two SVG paths, one for the rising and one for the falling, so that each
 * path needs a single fill colour. Both read the same shared view, price scale and growth, and
 * build their outlines from these without a render.
 */
import { useEffect } from 'react';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import type { Size } from '@/charts/line/corners';
import type { Candle } from '@/charts/model/points';
import { useTheme } from '@/design-system/theme/useTheme';
import { outlineOf } from './view';

interface CandleLayerProps {
  candles: readonly Candle[];
  size: Size;
  start: SharedValue<number>;
  span: SharedValue<number>;
  min: SharedValue<number>;
  max: SharedValue<number>;
}

/** The candles, and nothing else: a phone draws this surface anew with every frame in which they move. */
export function CandleLayer({ size, ...candles }: CandleLayerProps) {
  const { card } = useTheme();
  const grown = useSharedValue(0);
  // The candles unfold from the middle of their bodies within half a second: at 0.5, the ends of a
  // wick are half as far from that middle as they will be.
  useEffect(() => grown.set(withTiming(1, { duration: 500 })), [grown]);
  return (
    <Svg {...size} pointerEvents="none">
      <Candles {...candles} size={size} grown={grown} isRising colour={card.market_up} />
      <Candles {...candles} size={size} grown={grown} isRising={false} colour={card.market_down} />
    </Svg>
  );
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface CandlesProps extends CandleLayerProps {
  grown: SharedValue<number>;
  isRising: boolean;
  colour: string;
}

function Candles({ candles, size, start, span, min, max, grown, isRising, colour }: CandlesProps) {
  // The shared values have to be read inside this function, because that is what makes the path
  // follow them from frame to frame.
  const outline = useAnimatedProps(() => ({
    d: outlineOf(
      candles,
      isRising,
      { start: start.get(), span: span.get() },
      { min: min.get(), max: max.get() },
      size,
      grown.get(),
    ),
  }));
  return <AnimatedPath animatedProps={outline} fill={colour} />;
}
