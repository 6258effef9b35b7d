import { useEffect, useEffectEvent } from 'react';
import { attempt } from '@/core/telemetry/attempt';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { pauseOn, thisScreen } from '@/sdui/kit/thisScreen';
import { checkIsDigioAllowed } from './requests';

export const DOWN = 'Digilocker is Down Try after some time';

/** Long enough to read why the page goes. */
const PAUSE = 2000;

/** Asks whether the service outside works, while its page loads already. If not, the user hears so, and leaves. */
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
