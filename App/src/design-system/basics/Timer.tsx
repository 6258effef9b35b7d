import { useState } from 'react';
import { useCountdown } from '@/core/react/useCountdown';
import { widget } from '@/design-system/frame/widget';
import { Text, type TextProps } from './Text';

export interface TimerProps extends TextProps {
  /** Seconds to count down from. */
  duration: number;
}

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** Counts down: 04:59. It keeps the time while the app is in the background. */
export const Timer = widget<TimerProps>('Timer', { required: ['duration'] }, ({ duration, ...look }) => {
  const [start] = useState(Date.now);
  const left = useCountdown(start + duration * 1000);
  return (
    <Text weight={700} {...look}>
      {`${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`}
    </Text>
  );
});
