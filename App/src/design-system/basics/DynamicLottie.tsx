/*
 * Plays a Lottie animation with the app's width and the window's height, unless the caller places
 * it with a style. The source may be a document or an address, and an address is wrapped as a uri
 * before it is passed on.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Animation, type AnimationProps } from '@/core/platform/Animation';
import { useWidth } from '@/core/react/useWidth';
import { widget } from '@/design-system/frame/widget';

export interface DynamicLottieProps {
  lottieParams: Pick<AnimationProps, 'autoPlay' | 'loop' | 'resizeMode' | 'style'> & {
    /** A Lottie document, or the address of one. */
    source?: AnimationProps['source'] | string;
  };
  /**
   * Applies only while lottieParams has no style: that style replaces the full-screen placement,
   * the measured size and these styles together.
   */
  lottieStyles?: StyleProp<ViewStyle>;
  onAnimationFinish?: () => void;
}

/** An animation over the whole screen. What lies under it can be used meanwhile. */
export const DynamicLottie = widget<DynamicLottieProps>(
  'DynamicLottie',
  { required: ['lottieParams'] },
  ({ lottieParams, lottieStyles, onAnimationFinish }) => {
    const width = useWidth();
    const { height } = useWindowDimensions();
    const { source, autoPlay, loop, resizeMode = 'cover', style } = lottieParams;
    // Stands after the hooks, because React needs the same hooks in each render, also when the
    // source comes later. An empty address counts as no source.
    if (!source) return null;
    return (
      <Animation
        source={typeof source === 'string' ? { uri: source } : source}
        {...{ autoPlay, loop, resizeMode }}
        onEnd={onAnimationFinish}
        style={[
          { pointerEvents: 'none' },
          style ?? [StyleSheet.absoluteFill, { width, height }, lottieStyles],
        ]}
      />
    );
  },
);
