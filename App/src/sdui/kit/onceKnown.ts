import { isOver } from '@/core/telemetry/errors';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { thisScreen } from './thisScreen';

/**
 * Goes on with a press that depends on what the backend knows of the user. While that `isKnown`, it does so at once;
 * otherwise it loads it first, and tells the user by `words` if it does not come.
 */
export async function onceKnown(
  isKnown: boolean,
  load: () => Promise<unknown>,
  goOn: () => unknown,
  words?: string,
) {
  if (!isKnown) {
    const screen = thisScreen();
    try {
      await load();
    } catch (error) {
      if (!isOver(error) && screen.isInFront()) showNotificationToast('error', words, true);
      throw error;
    }
    if (!screen.isInFront()) return undefined;
  }
  return goOn();
}
