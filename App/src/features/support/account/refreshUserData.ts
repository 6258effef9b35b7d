import type { Action } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { setEntries } from '@/data/store/entries';
import { loadUserData } from '@/features/shared/user/userData';

interface Outcome {
  stateToUpdate?: AnyRecord;
}

interface Refresh {
  /**
   * Entries of the component state that are written before the request. Those below are written after its success or
   * failure.
   */
  value?: AnyRecord;
  onSuccess?: Outcome;
  onFailure?: Outcome;
}

/** Loads again all that the backend knows of the user. */
export const refreshUserData: Action<Refresh> = async ({ params: { value, onSuccess, onFailure } }) => {
  setEntries(value ?? {});
  try {
    await loadUserData();
    setEntries(onSuccess?.stateToUpdate ?? {});
  } catch (error) {
    if (!isOver(error)) setEntries(onFailure?.stateToUpdate ?? {});
    throw error;
  }
};
