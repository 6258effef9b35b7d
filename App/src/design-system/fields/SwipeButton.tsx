import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useWidth } from '@/core/react/useWidth';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Label } from '@/design-system/basics/Label';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { widget } from '@/design-system/frame/widget';
import { labelStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import { useNudge } from './useNudge';
import { useSwipe } from './useSwipe';

export interface SwipeButtonProps extends Pick<IconProps, 'size' | 'src' | 'sameForLight'> {
  title?: string;
  /** Runs once for each swipe. The button is busy until its promise settles. */
  onClick?: () => unknown;
  disabled?: boolean;
  /** Anything but 0 keeps the button busy. */
  progressBarPercentage?: number;
  /** Share of the width after which a swipe counts. */
  minSliderLength?: number;
  /** Pixels beside the button, both sides together. */
  externalPadding?: number;
  buttonHeight?: number;
  /** Pixels between the knob and the edge. */
  buttonPadding?: number;
  /** This colour and the next ones are colour values, not names. */
  backgroundColor?: string;
  /** The background of a disabled button, in the dark theme only. */
  disabledBackgroundColor?: string;
  /** Colours of the trail behind the knob, from left to right. */
  sliderStartBackgroundColor?: string;
  sliderEndBackgroundColor?: string;
  sliderIconStartColor?: string;
  sliderIconEndColor?: string;
  sliderIconDisabledColor?: string;
  loadingColor?: string;
}

/** A button that must be swiped, for actions that must not happen by accident: an order, a payment. */
export const SwipeButton = widget<SwipeButtonProps>(
  'SwipeButton',
  { kinds: { progressBarPercentage: 'number' } },
  ({ title, onClick, disabled = false, minSliderLength: share = 0.75, ...props }) => {
    const { theme, tokens } = useTheme();
    const lime = tokens['brand03.01'];
    const height = props.buttonHeight || 54;
    const gap = props.buttonPadding || 4;
    const size = height - 2 * gap;
    const widest = useWidth() - (props.externalPadding || 32);

    const way = useSharedValue(widest - height);
    const { place, drag, isBusy, confirm } = useSwipe({
      onSwipe: onClick,
      isDisabled: disabled,
      isUnderWay: !!props.progressBarPercentage,
      way,
      enough: (way) => {
        'worklet';
        return Math.max(size, Math.min(way, (way + height) * share - size / 2));
      },
    });
    const nudge = useNudge(!disabled);

    const wave = useAnimatedStyle(() => ({
      width: height + place.get() * way.get(),
      opacity: place.get(),
    }));
    const words = useAnimatedStyle(() => ({ opacity: 0.7 - place.get() / 2 }));
    const off = props.sliderIconDisabledColor || tokens['typography05.09'];
    const ends = [props.sliderIconStartColor || '#FFFFFF', props.sliderIconEndColor || '#FFFFFF'];
    const knob = useAnimatedStyle(() => ({
      backgroundColor: disabled ? off : interpolateColor(place.get(), [0, 1], ends),
      transform: [{ translateX: place.get() * way.get() }],
    }));

    const { backgroundColor, disabledBackgroundColor, src } = props;
    const offGround = (theme === 'dark' && disabledBackgroundColor) || tokens['brand04.02'];
    return (
      <View
        testID={props.testId}
        onLayout={({ nativeEvent: { layout } }) => {
          // while its screen is hidden it has no width
          if (layout.width > 0) way.set(layout.width - height);
        }}
        style={{
          alignSelf: 'center',
          width: '100%',
          maxWidth: widest,
          height,
          borderRadius: height / 2,
          backgroundColor: disabled ? offGround : (backgroundColor ?? lime),
        }}
      >
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, nudge]}>
          <Animated.View style={[{ height, borderRadius: height / 2, overflow: 'hidden' }, wave]}>
            <Gradient
              colours={[
                props.sliderStartBackgroundColor || backgroundColor || lime,
                props.sliderEndBackgroundColor || backgroundColor || lime,
              ]}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
            />
          </Animated.View>
          <Animated.View
            style={[StyleSheet.absoluteFill, { justifyContent: 'center', paddingHorizontal: height }, words]}
          >
            <Label
              size={labelStyles.md}
              weight={800}
              color={disabled ? tokens['typography05.14'] : '#000000'}
              numberOfLines={2}
              style={{ textAlign: 'center' }}
            >
              {title}
            </Label>
          </Animated.View>
          <GestureDetector gesture={drag} touchAction="pan-y">
            <Animated.View
              style={[
                {
                  position: 'absolute',
                  top: gap,
                  left: gap,
                  width: size,
                  height: size,
                  borderRadius: size / 2,
                  alignItems: 'center',
                  justifyContent: 'center',
                },
                knob,
              ]}
            >
              <TouchArea />
              {isBusy ? (
                <ActivityIndicator size="small" color={props.loadingColor || lime} />
              ) : (
                // otherwise a mouse would drag the picture itself
                <View style={{ pointerEvents: 'none' }}>
                  <Icon
                    name="arrow_circle_grey_right"
                    src={src}
                    size={props.size || 'md'}
                    sameForLight={props.sameForLight || !src || !disabled}
                  />
                </View>
              )}
            </Animated.View>
          </GestureDetector>
        </Animated.View>
        {/* no finger and no mouse gets here: a press comes from the keyboard or a screen reader, and counts as a swipe */}
        <Pressable
          role="button"
          accessibilityLabel={props.accessibilityLabel ?? title}
          aria-busy={isBusy}
          // not disabled while it is busy, because it would lose the keyboard focus
          disabled={disabled}
          onPress={confirm}
          onAccessibilityTap={() => confirm()}
          style={[StyleSheet.absoluteFill, { borderRadius: height / 2, pointerEvents: 'none' }]}
        />
      </View>
    );
  },
);
