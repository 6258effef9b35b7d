import { useInsertionEffect, useRef } from 'react';
import { type Haptic, hapticFeedback } from '@/core/platform/haptics';
import { isRecord } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';

interface PressOptions {
  disabled?: boolean;
  /** Felt with each press that counts. */
  haptic?: Haptic;
  /** Milliseconds after a press in which further ones do nothing. */
  throttle?: number;
}

/**
 * Lets one press through at a time: none while the control is disabled, none within `throttle` of the last one,
 * and none before the promise of the last one settles. A failure is reported.
 */
export function usePress<A extends unknown[]>(
  handler: ((...args: A) => unknown) | undefined,
  options: PressOptions = {},
): (...args: A) => void {
  // the platform may still hold the function of an earlier drawing when a press arrives
  const newest = useRef({ handler, ...options });
  useInsertionEffect(() => {
    newest.current = { handler, ...options };
  });
  const last = useRef(Number.NEGATIVE_INFINITY);
  const running = useRef(false);

  return (...args) => {
    const { handler, disabled, haptic, throttle = 0 } = newest.current;
    const now = performance.now();
    if (!handler || disabled || running.current || now - last.current < throttle) return;
    last.current = now;
    if (haptic) hapticFeedback(haptic);
    try {
      const answer = handler(...args);
      if (!isRecord(answer) || !('then' in answer)) return;
      running.current = true;
      Promise.resolve(answer)
        .catch(handleError)
        .finally(() => {
          running.current = false;
        });
    } catch (error) {
      handleError(error);
    }
  };
}
