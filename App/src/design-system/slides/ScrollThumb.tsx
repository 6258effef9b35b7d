import { View } from 'react-native';
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

interface ScrollThumbProps {
  /** Widths of the track and of the thumb in it, in pixels. */
  width: number;
  thumb: number;
  /** 0 at the start, 1 at the end. */
  place: SharedValue<number>;
}

/** Shows below a row how far it has been scrolled. */
export function ScrollThumb({ width, thumb, place }: ScrollThumbProps) {
  const { card } = useTheme();
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(place.get(), 0, 1) * (width - thumb) }],
  }));
  return (
    <View
      style={{
        alignSelf: 'center',
        marginTop: space(3),
        width,
        height: space(1),
        borderRadius: 8,
        backgroundColor: card.black02,
      }}
    >
      <Animated.View
        style={[{ width: thumb, height: '100%', borderRadius: 8, backgroundColor: card.white }, moved]}
      />
    </View>
  );
}
