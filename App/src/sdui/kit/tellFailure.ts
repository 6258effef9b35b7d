import { readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { NotSent, Refused, refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { onSession } from '@/data/session/events';
import { forgetOwed, showToast } from '@/design-system/sheets/toasts';
import type { ToastVariant } from '@/design-system/theme/vocabulary';

/** What the user reads when nobody knows how something has ended, with where they see it: "your orders". */
export const unconfirmed = (lookAt = '', what = 'this') =>
  `We could not confirm ${what}. Please check ${lookAt && `${lookAt} `}before you try again`;
const UNCONFIRMED = unconfirmed();

/** When the backend refuses without words of its own. */
export const REFUSED = 'Something went wrong. Please try again';

const general = { refused: REFUSED, unconfirmed: UNCONFIRMED, done: 'It went through after all' };

onSession('ended', forgetOwed);

/**
 * Tells the user how something ended that they have asked for. The message stays until they could read it, also on the
 * next page.
 */
export const tellEnd = (type: ToastVariant, title: string) =>
  showToast({
    type,
    topOffset: 50,
    visibilityTime: 6000,
    isOwed: true,
    props: { title, isDismissible: true },
  });

/** Tells that it was done, in the server's own words where it has any. */
export const tellDone = (answer: unknown, words = general) =>
  tellEnd('positive', String(readPath(answer, 'msg') || words.done));

/** Tells the late result of something whose end was unknown at first. */
export function tellLateOutcome(error: unknown, words = general) {
  if (!(error instanceof Unconfirmed)) return;
  error.late?.then(
    (answer) => {
      const refusal = refusalIn(answer);
      if (refusal) tellFailure(refusal, words);
      else tellDone(answer, words);
    },
    (end: unknown) => tellFailure(end, words),
  );
}

/** Tells the user that what they have asked for was not done, or that nobody knows; the server's own words go first. */
export function tellFailure(error: unknown, words = general) {
  if (isOver(error)) return;
  if (error instanceof NotSent) tellEnd('error', 'Nothing was sent. Please try again');
  else if (error instanceof Refused) tellEnd('error', error.message || words.refused);
  else tellEnd('error', words.unconfirmed);
  tellLateOutcome(error, words);
}

/** Does what the user has asked for. When it fails, it tells them and rejects, so that no further page opens. */
export async function orTell<T>(work: () => T | Promise<T>, words = general): Promise<T> {
  try {
    return await work();
  } catch (error) {
    tellFailure(error, words);
    throw error;
  }
}
