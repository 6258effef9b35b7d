/*
 * Shows the ring with the rest of the current clock minute. An interval writes two shared values,
 * the share that is left and its text, and the ring receives both as props, so a tick needs no
 * React state.
 */
import { createElement, useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { fromCode, type Samples } from '@/design-system/frame/samples';
import { CircularTimer } from './CircularTimer';

const SIZE = 72;

/** Counts the time, because the ring does not do that itself. */
function Minute() {
  const progress = useSharedValue(1);
  const progressText = useSharedValue('60');
  useEffect(() => {
    const timer = setInterval(() => {
      // Runs from 60 at the full minute down to 1 and does not reach 0. At second 45 it gives 15,
      // and progress becomes 0.25.
      const left = 60 - (Math.floor(Date.now() / 1000) % 60);
      progress.set(left / 60);
      progressText.set(String(left));
    }, 1000);
    return () => clearInterval(timer);
  }, [progress, progressText]);
  return createElement(CircularTimer, {
    width: SIZE,
    height: SIZE,
    strokeWidth: 4,
    r: 32,
    cx: SIZE / 2 + 2,
    cy: SIZE / 2 + 2,
    progress,
    progressText,
    value: '60',
    textAlign: 'center',
    weight: 700,
  });
}

export const samples: Samples = {
  title: 'Countdown ring',
  about: 'What is left of this minute.',
  nodes: [fromCode(Minute, {})],
};
