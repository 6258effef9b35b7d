import { useEffect, useRef } from 'react';
import { useForeground } from '@/core/react/focus';
import { attempt } from '@/core/telemetry/attempt';
import { freshAccessToken } from '@/data/session/refresh';
import { useSignInState } from '@/data/session/signInState';
import { useAppSelector } from '@/data/store/useAppSelector';
import { hideToast } from '@/design-system/sheets/toasts';
import { useFunds } from '@/features/funds/useFunds';
import { loadAssetClasses, loadHomeData } from '@/features/home/initialData';
import {
  useBoostFuturesPricesSubscription,
  useCoinPricesSubscription,
} from '@/features/portfolio/livePrices';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { useUserTables } from './useUserTables';

/** Whoever comes back to the app finds it without yesterday's messages, and signed in if possible. */
function useReturn() {
  const isForeground = useForeground();
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isForeground) {
      hasLeft.current = true;
      hideToast();
    } else if (hasLeft.current) {
      void attempt(freshAccessToken);
      modifyMultipleLocalState({
        assetTosMf_bottomSheet_main: false,
        assetTos_bottomSheet_main: false,
        showCookie_main: false,
      });
    }
  }, [isForeground]);
}

function Unlocked() {
  const userId = useAppSelector(({ authReducer }) => authReducer.authState.userId);
  useUserTables(userId);
  useFunds(userId);
  useCoinPricesSubscription(userId);
  useBoostFuturesPricesSubscription(userId);
  useReturn();
  useEffect(() => {
    void attempt(loadAssetClasses);
  }, []);
  return null;
}

/** Keeps the signed-in user's data up to date for every screen. It draws nothing, so that no screen follows it. */
export function LiveData() {
  const state = useSignInState();
  useEffect(() => {
    if (state === 'locked' || state === 'signedIn') void attempt(loadHomeData);
  }, [state]);
  return state === 'signedIn' ? <Unlocked /> : null;
}
