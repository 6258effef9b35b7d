import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Animation, type AnimationProps } from '@/core/platform/Animation';

/** Nobody waits longer than this for the page behind it, however slowly the animation comes. */
const LONGEST = 10_000;

export interface IntroProps extends Pick<AnimationProps, 'source' | 'resizeMode' | 'style'> {
  onEnd: () => void;
}

/** Plays an animation over the whole screen, before the page. It plays once: a loop would keep the page away. */
export function Intro({ source, resizeMode = 'cover', style, onEnd }: IntroProps) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => end(), LONGEST);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Animation
      source={source}
      autoPlay
      loop={false}
      resizeMode={resizeMode}
      onEnd={onEnd}
      style={style ?? StyleSheet.absoluteFill}
    />
  );
}
