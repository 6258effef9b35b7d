import { useEffect, useEffectEvent } from 'react';
import { useFocused } from '@/core/react/focus';
import { useSingleFlight } from '@/core/react/requests';
import { setAuthPin, setIsAuthPinLoading } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { useAppSelector } from '@/data/store/useAppSelector';

const clear = () => void store.dispatch(setAuthPin(''));

/** The dots of the PIN dance until it has settled. The entry is empty before, for the page that it may open, and after. */
export async function whileChecking(check: () => unknown): Promise<void> {
  clear();
  store.dispatch(setIsAuthPinLoading(true));
  try {
    await check();
  } finally {
    clear();
    store.dispatch(setIsAuthPinLoading(false));
  }
}

/**
 * Hands over the PIN that is typed on the keypad of a layout as soon as it has four digits. All PIN pages share that
 * entry, and one may lie above another: only the page in front takes the PIN.
 */
export function usePinEntry(check: (pin: string) => unknown): void {
  const isFocused = useFocused();
  const pin = useAppSelector(({ authReducer }) => authReducer.authPin);
  const { run } = useSingleFlight(() => whileChecking(() => check(pin)));
  const submit = useEffectEvent(run);
  useEffect(() => {
    if (isFocused && pin.length === 4) void submit();
  }, [isFocused, pin]);
  useEffect(() => (isFocused ? clear : undefined), [isFocused]);
}
