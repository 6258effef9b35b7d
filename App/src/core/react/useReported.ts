import { useEffect } from 'react';
import { handleError } from '@/core/telemetry/errors';

/** Reports the error of a query that a component holds. */
export function useReported(error: unknown) {
  useEffect(() => {
    if (error) handleError(error);
  }, [error]);
}
