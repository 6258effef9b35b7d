import { useInsertionEffect, useLayoutEffect, useRef, useState } from 'react';
import { type Haptic, hapticFeedback } from '@/core/platform/haptics';
import { lastInFront, lastMissForKeys } from '@/core/react/inFront';
import { isRecord } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';

interface PressOptions {
  /** The text of the control. With other words the user has to read it anew; figures may change. */
  says?: unknown;
  disabled?: boolean;
  /** The vibration for each press that counts. */
  haptic?: Haptic;
  /** Milliseconds after a press in which further ones do nothing. */
  throttle?: number;
}

interface PressState<A extends unknown[]> {
  press: (...args: A) => void;
  /** The work of a press takes long. */
  isBusy: boolean;
  /** A press has not counted, because the user could not have read the control. It looks disabled until they can. */
  isHeldBack: boolean;
}

/** Milliseconds after which a user wonders whether the press has counted. */
const PATIENCE = 300;
/** The two halves of a double tap are fewer milliseconds apart than this. */
const DOUBLE_TAP = 500;
/** Milliseconds for which a user must have seen a button before they can have read it. */
const READING = 700;
let latestPress = Number.NEGATIVE_INFINITY;

interface Touching {
  detail?: unknown;
  changedTouches?: unknown;
}
interface Pressing extends Touching {
  /** In a browser, a key that is pressed on anything but a button comes without it. */
  nativeEvent?: Touching;
}

/** Whether a press is the second half of a double tap. A browser counts them; on a phone the time between them tells. */
export function isSecondTap(event: unknown, now = performance.now()): boolean {
  const { nativeEvent } = (event ?? {}) as Pressing;
  if (!nativeEvent) return false;
  const count = nativeEvent.detail;
  return typeof count === 'number' ? count > 1 : now - latestPress < DOUBLE_TAP;
}

/** Since when the press can only have been meant for the control, which says the same `since` then. */
function knownSince(since: number, event: unknown): number {
  // a swipe has no event, and is never meant for anything else
  if (!isRecord(event)) return Number.NEGATIVE_INFINITY;
  const { detail, changedTouches } = (event as Pressing).nativeEvent ?? (event as Pressing);
  const isByFinger = typeof detail === 'number' ? detail > 0 : changedTouches;
  return Math.max(since, lastInFront(), isByFinger ? since : lastMissForKeys());
}

let isRead = true;
let isTurnedAway = false;
/**
 * Whether the user can have read the button whose press is being handled. If not, the press was meant for what stood
 * there before. Ask this before anything happens.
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

const withoutFigures = (says: unknown) =>
  typeof says === 'string' ? says.replace(/\d[\d.,]*/g, '') : undefined;

/**
 * Lets one press through at a time: none while the control is disabled, none within `throttle` of the last one, and
 * none before the promise of the last one settles. It also ignores the second half of a double tap if the first half
 * has opened the control: a double tap on the button that leads to an order must not place the order as well. A failure
 * is reported.
 */
export function usePress<A extends unknown[]>(
  handler: ((...args: A) => unknown) | undefined,
  { says, ...options }: PressOptions = {},
): PressState<A> {
  const [isBusy, setBusy] = useState(false);
  const [isHeldBack, setHeldBack] = useState(false);
  // a press may still call the function of an earlier render, so that function reads the newest handler from here
  const newest = useRef({ handler, ...options });
  useInsertionEffect(() => {
    newest.current = { handler, ...options };
  });
  const last = useRef(Number.NEGATIVE_INFINITY);
  const running = useRef(false);
  // two quick taps on a control whose words follow each tap are two taps, so this differs from the next moment
  const appeared = useRef(Number.NEGATIVE_INFINITY);
  useLayoutEffect(() => {
    appeared.current = performance.now();
  }, []);
  const worded = useRef(Number.NEGATIVE_INFINITY);
  const words = withoutFigures(says);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other words are what it notes
  useLayoutEffect(() => {
    worded.current = performance.now();
  }, [words]);

  const holdBack = (ms: number) => {
    setHeldBack(true);
    setTimeout(setHeldBack, ms, false);
  };
  const press = (...args: A) => {
    const { handler, disabled, haptic, throttle = 0 } = newest.current;
    const now = performance.now();
    const isMeant = now - appeared.current >= DOUBLE_TAP || !isSecondTap(args[0], now);
    latestPress = now;
    if (!handler || disabled || running.current || now - last.current < throttle) return;
    if (!isMeant) return holdBack(appeared.current + DOUBLE_TAP - now);
    last.current = now;
    if (haptic) hapticFeedback(haptic);
    const unread = knownSince(worded.current, args[0]) + READING - now;
    isRead = unread <= 0;
    isTurnedAway = false;
    try {
      const answer = handler(...args);
      if (!isRecord(answer) || !('then' in answer)) return;
      running.current = true;
      const timer = setTimeout(setBusy, PATIENCE, true);
      Promise.resolve(answer)
        .catch(handleError)
        .finally(() => {
          clearTimeout(timer);
          running.current = false;
          setBusy(false);
        });
    } catch (error) {
      handleError(error);
    } finally {
      if (isTurnedAway) {
        // such a press must not hold back the one that is meant
        last.current = Number.NEGATIVE_INFINITY;
        holdBack(unread);
      }
      isRead = true;
    }
  };
  return { press, isBusy, isHeldBack };
}
