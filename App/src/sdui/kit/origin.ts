import type { Sending } from './gated';
import type { ThisScreen } from './thisScreen';

/** Where an action comes from. This holds for everything that begins at once, without a wait before. */
interface Origin {
  /** The page runs it by itself. Nobody has asked for it, so nobody is told that it failed. */
  isByPage?: boolean;
  /** The name of the page that runs the action each time it has loaded. */
  beginning?: string;
  /** The screen whose answer asks for it, when the user does not see that screen any more. */
  unseen?: ThisScreen;
  /** The calls of the backend whose answers have led here, one after another. */
  calls?: readonly string[];
  /** What the press sends that has led here, as far as its gate has let it through. */
  passed?: readonly Sending[];
}

let current: Origin = {};
export const origin = () => current;

export function comingFrom<T>(next: Origin, work: () => T): T {
  const before = current;
  current = { ...before, ...next };
  try {
    return work();
  } finally {
    current = before;
  }
}

/**
 * Runs something that a page does by itself: when it opens, when its time is over, or when a data hook has its answer.
 * The user is not told when that fails.
 */
export const byPage = <T>(work: () => T): T => comingFrom({ isByPage: true }, work);
