import { useEffect, useEffectEvent } from 'react';
import { useFocused } from '@/core/react/focus';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

const clear = () => put('authReducer', { authPin: '' });

/**
 * Animates the dots of the PIN while `check` runs. The typed PIN is cleared first, because a page that `check` opens
 * may share the entry, and again at the end.
 */
export async function whileChecking(check: () => unknown): Promise<void> {
  clear();
  put('authReducer', { isAuthPinLoading: true });
  try {
    await check();
  } finally {
    clear();
    put('authReducer', { isAuthPinLoading: false });
  }
}

/**
 * Hands over the PIN that is typed on the keypad of a layout as soon as it has four digits. All PIN pages share that
 * entry, and one may lie above another: only the page in front takes the PIN. While that page is not ready, the digits
 * stay.
 */
export function usePinEntry(check: (pin: string) => unknown, isReady = true): void {
  const isFocused = useFocused();
  const pin = useStore(({ authReducer }) => authReducer.authPin);
  const { run } = useSingleFlight(() => whileChecking(() => check(pin)));
  const submit = useEffectEvent(run);
  useEffect(() => {
    if (isFocused && isReady && pin.length === 4) void submit();
  }, [isFocused, isReady, pin]);
  useEffect(() => (isFocused ? clear : undefined), [isFocused]);
}
