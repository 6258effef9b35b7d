/*
 * Draws a progress ring around a logo or a short text. The percentage is turned into a share from
 * 0 to 1, and an effect then starts two animations on shared values: the whole widget pulses once,
 * and after that the ring fills. `Ring` receives the shared value itself, and the pulse reaches
 * the view through an animated style.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { CoinIcon, type CoinIconProps } from '@/design-system/basics/CoinIcon';
import { iconSize } from '@/design-system/basics/Icon';
import { Ring } from '@/design-system/basics/Ring';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, Size } from '@/design-system/theme/vocabulary';

export interface CircularProgressBarProps {
  /**
   * In percent, 100 by default. Values outside 0 to 100 are clamped.
   */
  progressPercentage?: number;
  /**
   * The size of the logo, from which the size of the ring follows, even when a text takes the
   * place of the logo.
   */
  size?: Size;
  /**
   * Added on both sides, so a thicker line makes the widget larger and leaves the logo as it is.
   */
  lineWidth?: number;
  barColor?: CardColour;
  /** Without it only the filled part is drawn. */
  backgroundBarColor?: CardColour;
  /** Milliseconds before the animation begins, and milliseconds in which the ring fills. */
  animationDelay?: number;
  progressDuration?: number;
  coinIcon?: CoinIconProps['name'];
  coinSrc?: string;
  /** In place of the logo. */
  textPercentage?: string;
  /**
   * Has an effect only together with `textPercentage`.
   */
  textProps?: TextRecord;
}

/**
 * Milliseconds for one half of the pulse: growing to 1.1 takes 300 and shrinking back another 300.
 */
const PULSE = 300;

/** A ring that fills around a logo or a short text. */
export const CircularProgressBar = widget<CircularProgressBarProps>(
  'CircularProgressBar',
  { fetched: { progressPercentage: 'number' } },
  ({ progressPercentage = 100, size = 'lg', lineWidth = 2, barColor = 'green04', ...props }) => {
    const { animationDelay = 500, progressDuration = 1500, backgroundBarColor, textPercentage } = props;
    const { card } = useTheme();
    // 45 gives 0.45, 150 gives 1 and -20 gives 0. `|| 0` catches NaN, which `Math.min` and
    // `Math.max` would pass on. Screen readers get this final share at once, rounded to whole
    // percent, and not the moving value.
    const share = Math.min(1, Math.max(0, progressPercentage / 100 || 0));
    // Starts empty. When the share changes later, the ring moves on from where it stands and does
    // not begin at 0 again.
    const filled = useSharedValue(0);
    const scale = useSharedValue(1);
    // Runs again when the share or a timing changes, and the pulse then repeats too. The fill
    // waits for both halves of the pulse: with the defaults the pulse runs from 500 to 1,100 ms
    // and the ring fills from 1,100 to 2,600 ms.
    useEffect(() => {
      const beat = withSequence(withTiming(1.1, { duration: PULSE }), withTiming(1, { duration: PULSE }));
      scale.set(withDelay(animationDelay, beat));
      filled.set(withDelay(animationDelay + 2 * PULSE, withTiming(share, { duration: progressDuration })));
    }, [share, animationDelay, progressDuration, filled, scale]);
    const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

    // Leaves room for the line around the logo. For a logo of 40 and a line of 2 the side is 44,
    // the centre 22 and the radius 22 - 1 = 21. The stroke then covers 20 to 22 from the centre:
    // it begins at the edge of the logo and ends at the edge of the box, without being cut off.
    const side = iconSize(size) + 2 * lineWidth;
    const centre = side / 2;
    return (
      <Animated.View
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(share * 100)}
        accessibilityLabel={props.accessibilityLabel}
        style={[{ width: side, height: side }, pulse]}
      >
        <Ring
          width={side}
          height={side}
          viewBox={`0 0 ${side} ${side}`}
          cx={centre}
          cy={centre}
          r={centre - lineWidth / 2}
          strokeWidth={lineWidth}
          colour={card[barColor]}
          track={backgroundBarColor && card[backgroundBarColor]}
          progress={filled}
        />
        <View style={styles.centre}>
          {textPercentage ? (
            <Text {...props.textProps}>{textPercentage}</Text>
          ) : (
            <CoinIcon name={props.coinIcon} src={props.coinSrc} size={size} />
          )}
        </View>
      </Animated.View>
    );
  },
);

/**
 * Lays logo or text over the ring, centred, without adding to the size of the widget.
 */
const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
