import LottieView from 'lottie-react-native';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSeen } from '@/core/react/focus';
import { handleError } from '@/core/telemetry/errors';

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
  /** Called when the animation has ended, or cannot be played at all. A loop never ends. */
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AnimationHandle>;
}

/**
 * Plays a vector animation. It has no size of its own: `style` gives it one. It rests while its screen is covered or
 * the app in the background.
 */
export function Animation({ source, onEnd, ref, ...settings }: AnimationProps) {
  const view = useRef<LottieView>(null);
  const isPlaying = useRef(settings.autoPlay === true);
  const isSeen = useSeen();
  useEffect(() => {
    if (isSeen) return undefined;
    view.current?.pause();
    return () => {
      if (isPlaying.current) view.current?.resume();
    };
  }, [isSeen]);
  useImperativeHandle(ref, () => ({
    play: () => {
      isPlaying.current = true;
      view.current?.play();
      if (!isSeen) view.current?.pause();
    },
  }));
  const end = () => {
    isPlaying.current = false;
    onEnd?.();
  };
  return (
    <LottieView
      {...settings}
      ref={view}
      source={source as { uri: string }}
      onAnimationFinish={(isCancelled) => isCancelled || end()}
      onAnimationFailure={(reason) => {
        const address = 'uri' in source ? ` ${source.uri}` : '';
        handleError(new Error(`Unable to fetch lottie file${address}: ${reason}`));
        end();
      }}
    />
  );
}
