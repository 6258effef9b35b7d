import { useEffect, useEffectEvent } from 'react';
import { attempt } from '@/core/telemetry/attempt';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { pauseOn, thisScreen } from '@/sdui/kit/thisScreen';
import { checkIsDigioAllowed } from './requests';

export const DOWN = 'Digilocker is Down Try after some time';

/** Milliseconds in which the user can read why the page closes. */
const PAUSE = 2000;

/**
 * Checks whether the outside service is working, while its page is already loading. If not, the user is told, and the
 * page closes.
 */
export function useHealthCheck(leave: () => unknown, isNeeded = true) {
  const check = useEffectEvent(async () => {
    const screen = thisScreen();
    if ((await checkIsDigioAllowed()) || !screen.isInFront()) return;
    showNotificationToast('error', DOWN);
    await pauseOn(screen, PAUSE);
    if (screen.isInFront()) leave();
  });
  useEffect(() => {
    if (isNeeded) void attempt(() => check());
  }, [isNeeded]);
}
