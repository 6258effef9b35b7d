import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animation, type AnimationHandle, type AnimationProps } from '@/core/platform/Animation';
import { widget } from '@/design-system/frame/widget';

export interface LottieProps
  extends Pick<AnimationProps, 'source' | 'autoPlay' | 'loop' | 'speed' | 'resizeMode'> {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  onAnimationFinish?: () => void;
  /** The animation disappears at its end but keeps its place, and `onAnimationFinish` is not called. */
  isHideOnEnd?: boolean;
}

/** An animation. It starts by itself: at once with `autoPlay`, else after a second. */
export const Lottie = widget<LottieProps>(
  'Lottie',
  { required: ['source'], fetched: { source: 'any' } },
  (props) => {
    const { source, width = 180, height = 180, autoPlay = false, loop, speed, resizeMode } = props;
    const player = useRef<AnimationHandle>(null);
    const [isOver, setOver] = useState(false);
    useEffect(() => {
      if (autoPlay) return undefined;
      const timer = setTimeout(() => player.current?.play(), 1000);
      return () => clearTimeout(timer);
    }, [autoPlay]);
    return (
      <Animation
        ref={player}
        {...{ source, autoPlay, loop, speed, resizeMode }}
        onEnd={props.isHideOnEnd ? () => setOver(true) : props.onAnimationFinish}
        style={[{ width, height }, props.style, { opacity: isOver ? 0 : 1 }]}
      />
    );
  },
);
