import { useEffect } from 'react';
import { Alert, BackHandler } from 'react-native';
import { getStackLength } from '@/core/navigation/navigation';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { openBottomSheetWith } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';

/** The home is the last page: going back from it would close the app without a word. */
export const useExitQuestion = () =>
  useHardwareBack(() => {
    if (getStackLength() !== 1) return false;
    Alert.alert('', 'Do you want to exit the app?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'EXIT', onPress: BackHandler.exitApp },
    ]);
    return true;
  });

/** Milliseconds for which the user sees the page before the question opens. */
const A_MOMENT = 2000;

/**
 * Users of mutual funds must agree to the terms of the company that keeps the funds. Each visit asks for that until
 * they have.
 */
export function useTermsQuestion() {
  const isFocused = useFocused();
  const isMissing = useStore(
    ({ authReducer }, entry) =>
      authReducer.authState.isMutualFundsEnabled && entry('lumethTos') === 'CONSENT_DOES_NOT_EXIST',
  );
  useEffect(() => {
    if (!isFocused || !isMissing) return undefined;
    const ask = () => openBottomSheetWith('tosBottomSheet', { payloadData: { consent: ['lumeth'] } });
    const timer = setTimeout(ask, A_MOMENT);
    return () => clearTimeout(timer);
  }, [isFocused, isMissing]);
}
