import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { useFocused, useForeground } from '@/core/react/focus';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { attempt } from '@/core/telemetry/attempt';
import { useStore } from '@/data/store/useStore';
import { loadBiometricChoice, unlockByBiometrics } from './biometrics';

const isIos = Platform.OS === 'ios';
/** Milliseconds to wait before asking for a finger or face: the system may still be busy starting the app. */
const PATIENCE = isIos ? 2000 : 500;

/** Offers to unlock by finger or face whenever the page is shown, to users who have chosen that. */
export function useBiometric(): void {
  useEffect(() => void attempt(loadBiometricChoice), []);
  const isChosen = useStore(({ authReducer }) => authReducer.authState.isBioFlagEnabled === 'TRUE');
  const isFocused = useFocused();
  const isForeground = useForeground();
  // a user who returns to the app is asked again, but not on an iPhone
  const isDue = isChosen && isFocused && (isForeground || isIos);

  const { run } = useSingleFlight(unlockByBiometrics);
  const offer = useEffectEvent(run);
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => offer(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isDue]);
}
