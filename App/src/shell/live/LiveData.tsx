import { useEffect, useRef } from 'react';
import { useForeground } from '@/core/react/focus';
import { insist } from '@/core/react/poll';
import { attempt } from '@/core/telemetry/attempt';
import { freshAccessToken } from '@/data/session/refresh';
import { useSignInState } from '@/data/session/signInState';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { hideToast, withholdOwed } from '@/design-system/sheets/toasts';
import { allLive, allPreloads } from '@/sdui/kit/registries';

/**
 * Hides messages when the user leaves the app. When they come back, it renews the access token if that is due, and
 * closes old sheets.
 */
function useReturn() {
  const isForeground = useForeground();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isForeground) {
      hasLeft.current = true;
      hideToast();
    } else if (hasLeft.current) {
      void attempt(freshAccessToken);
      setEntries({
        assetTosMf_bottomSheet_main: false,
        assetTos_bottomSheet_main: false,
        showCookie_main: false,
      });
    }
  }, [isForeground]);
}

function Live({ useData }: { useData: (userId: string | undefined) => void }) {
  useData(useStore(({ authReducer }) => authReducer.authState.userId));
  return null;
}

function Unlocked() {
  useReturn();
  return allLive().map(([name, useData]) => <Live key={name} useData={useData} />);
}

/** Keeps the signed-in user's data up to date for every screen. It draws nothing, so that no screen follows it. */
export function LiveData() {
  const state = useSignInState();
  useEffect(() => withholdOwed(state === 'locked'), [state]);
  useEffect(() => {
    // before the PIN this only saves time, so a failure is not repeated
    if (state === 'locked') for (const load of allPreloads()) void attempt(load);
    if (state !== 'signedIn') return undefined;
    const stops = allPreloads().map((load) => insist(async () => load()));
    return () => {
      for (const stop of stops) stop();
    };
  }, [state]);
  return state === 'signedIn' ? <Unlocked /> : null;
}
