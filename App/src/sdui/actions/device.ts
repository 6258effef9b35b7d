import { AppState } from 'react-native';
import { sleep } from '@/core/async';
import type { Action } from '@/core/layout';
import { findUpdate } from '@/core/platform/appUpdate';
import { openSettings } from '@/core/platform/browser';
import { askForNotifications, notificationsAllowed } from '@/core/platform/notifications';
import { askForReview } from '@/core/platform/review';
import { setEntries } from '@/data/store/entries';
import { storeNotifications } from '@/data/store/mirrored';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** Starts the update if the store has a newer version, and the user is still here when it answers. */
async function update(isImmediate: boolean) {
  const screen = thisScreen();
  const start = await findUpdate(isImmediate);
  if (screen.isInFront()) await start?.();
}

export const checkForUpdate = () => update(true);

interface UpdateParams {
  bottomsheetParams?: { key?: string; isVisible?: boolean };
}

export const handleInappUpdate: Action<UpdateParams, { isImmediateUpdate?: boolean }> = async (request) => {
  const { key, isVisible } = request.params.bottomsheetParams ?? {};
  if (key) setEntries({ [key]: isVisible });
  await update(!!request.isImmediateUpdate);
};

/**
 * Asks for a review in the app and then in the store, because the system does not tell whether the first one was given.
 */
export async function openInAppReview() {
  const screen = thisScreen();
  setEntries({ show_rating_description_bottomsheet: false, suggestionBtnActiveIndex: -1 });
  void askForReview();
  await sleep(300);
  if (screen.isInFront()) setEntries({ show_visit_playstore_bottomsheet: true });
}

/** Sends the user to the system's settings, and takes over what they have chosen there when they return. */
export async function enableNotification() {
  const returned = AppState.addEventListener('change', async (state) => {
    if (state !== 'active') return;
    returned.remove();
    storeNotifications(await notificationsAllowed());
  });
  if (await openSettings()) return;
  // a browser has no such page, but asks by itself
  returned.remove();
  storeNotifications(await askForNotifications());
}
