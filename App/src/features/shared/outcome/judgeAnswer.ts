import { StillWaiting } from '@/core/async';
import { Unconfirmed } from '@/data/graphql/outcomes';

/**
 * What was sent, for a service that tells its refusals in a way of its own: `judge` throws when an answer is one, also
 * when it comes late.
 */
export async function judgeAnswer<T>(outcome: Promise<unknown>, judge: (answer: unknown) => T): Promise<T> {
  try {
    return judge(await outcome);
  } catch (error) {
    if (!(error instanceof Unconfirmed && error.late)) throw error;
    throw new Unconfirmed(new StillWaiting(error.late.then(judge)));
  }
}
