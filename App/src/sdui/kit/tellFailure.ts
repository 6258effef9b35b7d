import { readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { NotSent, Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { showToast } from '@/design-system/sheets/toasts';

const UNCONFIRMED = 'We could not confirm this. Please check before you try again';

const general = { refused: UNCONFIRMED, unconfirmed: UNCONFIRMED, done: 'It has worked after all' };

const show = (type: 'positive' | 'error', title: string) =>
  showToast({ type, topOffset: 50, visibilityTime: 6000, props: { title, isDismissible: true } });

/** Tells that it was done, in the server's own words where it has any. */
export const tellDone = (answer: unknown, words = general) =>
  show('positive', String(readPath(answer, 'msg') || words.done));

/** Tells how it ended after the user has heard that nobody knows. */
export function tellLateOutcome(error: unknown, words = general) {
  if (!(error instanceof Unconfirmed)) return;
  error.late?.then(
    (answer) => tellDone(answer, words),
    (end: unknown) => tellFailure(end, words),
  );
}

/** Tells the user that what he has asked for was not done, or that nobody knows; the server's own words go first. */
export function tellFailure(error: unknown, words = general) {
  if (isOver(error)) return;
  if (error instanceof NotSent) show('error', 'Nothing was sent. Please try again');
  else if (error instanceof Refused) show('error', error.message || words.refused);
  else show('error', words.unconfirmed);
  tellLateOutcome(error, words);
}
