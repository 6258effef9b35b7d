import { handleError } from './errors';

/** Runs work whose failure is reported and stops nobody else. Until its first `await` it runs at once. */
export async function attempt<T>(work: () => T | Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    handleError(error);
    return undefined;
  }
}
