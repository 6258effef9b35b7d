import LottieView from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationHandle {
  /** Plays from the start. */
  play: () => void;
}

export interface AnimationProps {
  /** A Lottie document, or where to fetch one. */
  source: object | { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover' | 'center';
  /** It came to its end; a loop has none. */
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AnimationHandle>;
}

/** Plays a vector animation. It has no size of its own: `style` gives it one. */
export function Animation({ source, onEnd, ref, ...settings }: AnimationProps) {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({ play: () => view.current?.play() }));
  return (
    <LottieView
      {...settings}
      ref={view}
      source={source as { uri: string }}
      onAnimationFinish={(cancelled) => cancelled || onEnd?.()}
    />
  );
}
