import { useInsertionEffect, useLayoutEffect, useRef } from 'react';
import { type Haptic, hapticFeedback } from '@/core/platform/haptics';
import { lastInFront } from '@/core/react/inFront';
import { isRecord } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';

interface PressOptions {
  disabled?: boolean;
  /** The vibration for each press that counts. */
  haptic?: Haptic;
  /** Milliseconds after a press in which further ones do nothing. */
  throttle?: number;
  /** Called with true when the work of a press takes long, and with false when it is over. */
  onBusy?: (isBusy: boolean) => void;
}

/** Milliseconds after which a user wonders whether the press has counted. */
const PATIENCE = 300;
/** The two halves of a double tap are fewer milliseconds apart than this. */
const DOUBLE_TAP = 500;
/** Milliseconds for which a user must have seen a button before they can have read it. */
const READING = 700;
let latestPress = Number.NEGATIVE_INFINITY;

/** Whether a press is the second half of a double tap. A browser counts them; on a phone the time between them tells. */
export function isSecondTap(event: unknown, now = performance.now()): boolean {
  const { nativeEvent } = (event ?? {}) as { nativeEvent?: { detail?: unknown } };
  if (!nativeEvent) return false;
  const count = nativeEvent.detail;
  return typeof count === 'number' ? count > 1 : now - latestPress < DOUBLE_TAP;
}

/** Whether a finger or a mouse has pressed. Keyboards and screen readers name the button first, so that it is known. */
function isByPointer(event: unknown): boolean {
  const { nativeEvent } = (event ?? {}) as { nativeEvent?: { detail?: unknown; changedTouches?: unknown } };
  return typeof nativeEvent?.detail === 'number' ? nativeEvent.detail > 0 : !!nativeEvent?.changedTouches;
}

let isRead = true;
let isTurnedAway = false;
/**
 * Whether the user can have read the button whose press is being handled. If not, the press was meant for what stood
 * there before. Whatever places, sends or deletes something asks this before it waits for anything.
 */
export function wasRead(): boolean {
  isTurnedAway ||= !isRead;
  return isRead;
}

/** The handler of a button that deletes or ends something. */
export const ifRead =
  <A extends unknown[]>(handler: ((...args: A) => unknown) | undefined) =>
  (...args: A): unknown =>
    wasRead() ? handler?.(...args) : undefined;

/**
 * Lets one press through at a time: none while the control is disabled, none within `throttle` of the last one, and
 * none before the promise of the last one settles. It also ignores the second half of a double tap if the first half
 * has opened the control: a double tap on the button that leads to an order must not place the order as well. A failure
 * is reported.
 */
export function usePress<A extends unknown[]>(
  handler: ((...args: A) => unknown) | undefined,
  options: PressOptions = {},
): (...args: A) => void {
  // a press may still call the function of an earlier render, so that function reads the newest handler from here
  const newest = useRef({ handler, ...options });
  useInsertionEffect(() => {
    newest.current = { handler, ...options };
  });
  const last = useRef(Number.NEGATIVE_INFINITY);
  const running = useRef(false);
  const appeared = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(() => {
    appeared.current = performance.now();
  }, []);

  return (...args) => {
    const { handler, disabled, haptic, throttle = 0 } = newest.current;
    const now = performance.now();
    const isMeant = now - appeared.current >= DOUBLE_TAP || !isSecondTap(args[0], now);
    latestPress = now;
    if (!isMeant || !handler || disabled || running.current || now - last.current < throttle) return;
    last.current = now;
    if (haptic) hapticFeedback(haptic);
    const seenSince = Math.max(appeared.current, lastInFront());
    isRead = now - seenSince >= READING || !isByPointer(args[0]);
    isTurnedAway = false;
    try {
      const answer = handler(...args);
      if (!isRecord(answer) || !('then' in answer)) return;
      running.current = true;
      const timer = setTimeout(() => newest.current.onBusy?.(true), PATIENCE);
      Promise.resolve(answer)
        .catch(handleError)
        .finally(() => {
          clearTimeout(timer);
          running.current = false;
          newest.current.onBusy?.(false);
        });
    } catch (error) {
      handleError(error);
    } finally {
      // such a press must not hold back the one that is meant
      if (isTurnedAway) last.current = Number.NEGATIVE_INFINITY;
      isRead = true;
    }
  };
}
