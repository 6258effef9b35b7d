import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useTheme } from '@/design-system/theme/useTheme';

interface SlideMarkProps {
  /** The place of the slide that this mark stands for, and the place of the visible slide. */
  index: number;
  current: number;
  /** How many milliseconds each slide is shown, if the slides change by themselves. The mark fills during this time. */
  interval?: number;
  /** A colour value. */
  colour: string;
  style: StyleProp<ViewStyle>;
}

const filling = {
  animationName: css.keyframes({ from: { width: '0%' }, to: { width: '100%' } }),
  animationTimingFunction: 'linear',
} as const;

/** A mark that stands for one of several slides. */
export function SlideMark({ index, current, interval, colour, style }: SlideMarkProps) {
  const { card } = useTheme();
  const isShown = index === current;
  const isFull = isShown || (interval !== undefined && index < current);
  return (
    <View style={[{ backgroundColor: card.black03, overflow: 'hidden' }, style]}>
      <Animated.View
        // with each slide it starts anew
        key={String(isShown)}
        style={[
          { height: '100%', backgroundColor: colour, width: isFull ? '100%' : 0 },
          interval !== undefined && isShown && { ...filling, animationDuration: interval },
        ]}
      />
    </View>
  );
}
