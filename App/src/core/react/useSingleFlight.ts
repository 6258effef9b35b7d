import { useRef, useState } from 'react';
import { handleError } from '@/core/telemetry/errors';

/**
 * For everything that must not happen twice: an order, a payment, a code that is sent.
 * While one run is under way, further calls do nothing.
 */
export function useSingleFlight<A extends unknown[]>(work: (...args: A) => unknown) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const run = async (...args: A) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await work(...args);
    } catch (error) {
      handleError(error);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return { busy, run };
}
