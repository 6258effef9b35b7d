import { StillWaiting } from '@/core/async';
import { Unconfirmed } from '@/data/graphql/outcomes';

/**
 * Reads the answer of a service that has its own way to refuse: `judge` throws when the answer is a refusal. This also
 * holds for an answer that comes late.
 */
export async function judgeAnswer<T>(outcome: Promise<unknown>, judge: (answer: unknown) => T): Promise<T> {
  try {
    return judge(await outcome);
  } catch (error) {
    if (!(error instanceof Unconfirmed && error.late)) throw error;
    throw new Unconfirmed(new StillWaiting(error.late.then(judge)));
  }
}
