import { useEffect, useEffectEvent } from 'react';
import { getStackLength, goBack } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { showNotificationToast } from '@/design-system/sheets/messages';
import type { ServerPageState } from './useServerPage';

const FAILED = 'Something Went Wrong, please try again after some time.';

/** When a page cannot be shown, tells the user why and goes back. A refusal brings the backend's own words. */
export function useWayBack({ hasFailed }: ServerPageState, refusal?: { message?: string }) {
  const isOver = useFocused() && (!!refusal || hasFailed);
  const leave = useEffectEvent(() => {
    // with nothing beneath, the page itself offers another try
    if (!refusal && getStackLength() < 2) return;
    showNotificationToast('error', refusal ? refusal.message : FAILED, true);
    goBack();
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);
}
