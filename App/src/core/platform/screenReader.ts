import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { attempt } from '@/core/telemetry/attempt';

/** Whether a screen reader has taken over the user's gestures: it scrolls what the system knows as a scroll view. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    void attempt(async () => setOn(await AccessibilityInfo.isScreenReaderEnabled()));
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => changes.remove();
  }, []);
  return isOn;
}
