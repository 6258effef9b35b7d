import { useEffect, useEffectEvent } from 'react';
import { useFocused } from '@/core/react/focus';

type Receive = (text: string) => void;
const receivers = new Set<Receive>();

/** Hands in the text of a message that was sent to this app. */
export const receiveSms: Receive = (text) => {
  for (const receive of receivers) receive(text);
};
// until a service of the phone stands behind it, messages come from the developer's console
if (__DEV__) Object.assign(globalThis, { receiveSms });

/** Reads the OTP out of a message that arrives while the page is in front, on phones that hand it to the app. */
export function useSmsCode(received: (code: string) => void) {
  const take = useEffectEvent((text: string) => {
    const [code] = /\d{6}/.exec(text) ?? [];
    if (code) received(code);
  });
  const isFocused = useFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const receive: Receive = (text) => take(text);
    receivers.add(receive);
    return () => void receivers.delete(receive);
  }, [isFocused]);
}
