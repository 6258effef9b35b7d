import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Animation, type AnimationProps } from '@/core/platform/Animation';

/** An animation that cannot be fetched has no end. */
const LONGEST = 10_000;

/** Plays an animation over the whole screen, before the page. */
export function Intro({ source, onEnd }: Pick<AnimationProps, 'source'> & { onEnd: () => void }) {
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
      resizeMode="cover"
      onEnd={onEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}
