import { useEffect, useEffectEvent, useState } from 'react';
import { useCountdown } from '@/core/react/useCountdown';
import { type FrameProps, widget } from '@/design-system/frame/widget';
import { Text, type TextProps } from './Text';

export interface CountdownTimerProps {
  /** Seconds to count down from. A changed value applies from the next start on. */
  startVal?: number;
  /** It starts again at the end, and never completes. */
  isLooped?: boolean;
  /** Stops the countdown and shows its first value. */
  stopTimer?: boolean;
  onCompletion?: () => void;
}

/** Counts seconds down. It draws the bare number, so that it can stand inside a sentence. */
export function CountdownTimer({ stopTimer, ...running }: CountdownTimerProps) {
  return stopTimer ? (running.startVal ?? 60) : <Running {...running} />;
}

let restartNewest = () => {};

/** Lets the countdown that was drawn last begin anew, and then calls back. */
export function resetTimer(callback?: () => void) {
  restartNewest();
  callback?.();
}

function Running({ startVal = 60, isLooped, onCompletion }: Omit<CountdownTimerProps, 'stopTimer'>) {
  const deadline = () => Date.now() + startVal * 1000;
  const [end, setEnd] = useState(deadline);
  const complete = () => (isLooped ? setEnd(deadline) : onCompletion?.());
  useEffect(() => {
    restartNewest = () => setEnd(deadline);
  });
  const seconds = useCountdown(end, complete);

  const isOverAtOnce = useEffectEvent(() => startVal <= 0 && !isLooped && complete());
  useEffect(() => {
    isOverAtOnce();
  }, []);
  return seconds;
}

/** A countdown as a text of its own. */
export const CountdownTimerText = widget<CountdownTimerProps & TextProps & FrameProps>(
  'CountdownTimerText',
  { kinds: { startVal: 'number' } },
  ({ startVal, stopTimer, onCompletion, isLooped: _, fail: __, ...text }) => (
    <Text {...text}>
      <CountdownTimer startVal={startVal} stopTimer={stopTimer} onCompletion={onCompletion} />
    </Text>
  ),
);
