import { AppState } from 'react-native';
import { sleep } from '@/core/async';
import type { ActionDescriptor, ActionParams, EventDetails } from '@/core/layout';
import { openSettings } from '@/core/platform/browser';
import { askForNotifications, notificationsAllowed } from '@/core/platform/notifications';
import { askForReview } from '@/core/platform/review';
import { openStorePage } from '@/core/platform/update';
import { logEvent } from '@/core/telemetry/log';
import { handleLogout } from '@/data/session/session';
import { modifyMultipleLocalState, updateLocalState } from '@/sdui/kit/componentState';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** The store offers the update itself. */
export const checkForUpdate = () => openStorePage();

type UpdateParams = ActionParams & { bottomsheetParams?: { key?: string; isVisible?: boolean } };

export async function handleInappUpdate({ params = {} }: ActionDescriptor) {
  const { key, isVisible } = (params as UpdateParams).bottomsheetParams ?? {};
  logEvent(params.eventDetails);
  if (key) updateLocalState(key, isVisible);
  await openStorePage();
}

/** Asks for a review here, and then for one in the store: nobody tells whether the first was given. */
export async function openInAppReview() {
  const screen = thisScreen();
  modifyMultipleLocalState({ show_rating_description_bottomsheet: false, suggestionBtnActiveIndex: -1 });
  void askForReview();
  await sleep(300);
  if (screen.isInFront()) updateLocalState('show_visit_playstore_bottomsheet', true);
}

export async function handleLogoutAction({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  await handleLogout();
}

const noteNotifications = (isAllowed: boolean) => updateLocalState('isNotificationEnabled', isAllowed);

/** Sends the user to the system's settings, and takes over what he has chosen there when he returns. */
export async function enableNotification({ eventDetails }: ActionDescriptor) {
  logEvent(eventDetails as EventDetails | undefined);
  const returned = AppState.addEventListener('change', async (state) => {
    if (state !== 'active') return;
    returned.remove();
    noteNotifications(await notificationsAllowed());
  });
  if (await openSettings()) return;
  // a browser has no such page, but asks by itself
  returned.remove();
  noteNotifications(await askForNotifications());
}
