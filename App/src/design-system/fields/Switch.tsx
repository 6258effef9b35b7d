import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { Choice } from './Choice';

export interface SwitchProps {
  isActive?: boolean;
  /**
   * The owner then changes `isActive`. Without it, the switch cannot be pressed and only shows the state of its row.
   */
  onClick?: (event?: unknown) => unknown;
  isDisabled?: boolean;
  ballTestId?: string;
}

const OFF = 2;
const ON = 18;

/** A switch for a setting that is on or off and takes effect at once. */
export const Switch = widget<SwitchProps>(
  'Switch',
  {},
  ({ isActive = false, onClick, isDisabled, testId, ballTestId, accessibilityLabel }) => {
    const { tokens } = useTheme();
    const colour = isDisabled ? 'typography05.09' : isActive ? 'brand02.01' : 'typography01.05';
    const left = useSharedValue(OFF);
    useEffect(() => {
      left.set(withTiming(isActive ? ON : OFF, { duration: 300 }));
    }, [isActive, left]);
    const slide = useAnimatedStyle(() => ({ transform: [{ translateX: left.get() }] }));
    const track = (
      <View style={{ width: 32, height: space(4), borderRadius: radii.md, backgroundColor: tokens[colour] }}>
        <Animated.View
          testID={ballTestId}
          style={[
            {
              position: 'absolute',
              top: space(0.5),
              width: space(3),
              height: space(3),
              borderRadius: radii.xxl,
              backgroundColor: tokens['typography03.05'],
            },
            slide,
          ]}
        />
      </View>
    );
    if (!onClick) return track;
    return (
      <Choice
        role="switch"
        isSelected={isActive}
        disabled={isDisabled}
        onClick={onClick}
        accessibilityLabel={accessibilityLabel}
        testId={testId}
        style={{ alignSelf: 'flex-start' }}
      >
        {track}
      </Choice>
    );
  },
);
