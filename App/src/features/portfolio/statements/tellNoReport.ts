import { isOver } from '@/core/telemetry/errors';
import { Refused } from '@/data/graphql/outcomes';
import { showErrorToast } from '@/design-system/sheets/messages';

export const FAILED = 'Something went wrong';

/**
 * Tells the user that a report could not be loaded. A lost answer needs no special message, because they can simply try
 * again.
 */
export function tellNoReport(error: unknown) {
  if (isOver(error)) return;
  const words = error instanceof Refused ? error.message : '';
  showErrorToast({ type: 'error', message: words || FAILED });
}
