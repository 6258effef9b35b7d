import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks the store to show its rating dialog, which it may decline without a word. False: there is none here. */
export async function askForReview(): Promise<boolean> {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
}
