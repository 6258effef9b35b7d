import { useCallback, useEffect, useEffectEvent, useState } from 'react';

/** Seconds until the deadline (a time in milliseconds); time spent in the background counts. */
export function useCountdown(deadline: number, ended?: () => void): number {
  const left = useCallback(() => Math.max(0, Math.ceil((deadline - Date.now()) / 1000)), [deadline]);
  const [seconds, setSeconds] = useState(left);
  const atEnd = useEffectEvent(() => ended?.());
  useEffect(() => {
    setSeconds(left());
    if (left() === 0) return undefined;
    const timer = setInterval(() => {
      setSeconds(left());
      if (left() > 0) return;
      clearInterval(timer);
      atEnd();
    }, 1000);
    return () => clearInterval(timer);
  }, [left]);
  return seconds;
}
