import { handleError } from './errors';

/**
 * Runs the work and reports its failure, so that the caller goes on either way. The part before its first `await` runs
 * at once.
 */
export async function attempt<T>(work: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    handleError(error);
    return undefined;
  }
}
