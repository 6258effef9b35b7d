import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { showNotificationToast } from '@/design-system/sheets/messages';

/** Shows what a layout has to say about an order, once, on the page that the user sees. */
export function useHeaderMessage() {
  const isFocused = useFocused();
  const message = useStore(({ user }) => user.toasterError);
  useEffect(() => {
    if (!message || !isFocused) return;
    showNotificationToast('error', message, true);
    put('user', { toasterError: '' });
  }, [message, isFocused]);
}
