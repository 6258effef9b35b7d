import { isOver } from '@/core/telemetry/errors';
import { Refused } from '@/data/graphql/outcomes';
import { showErrorToast } from '@/design-system/sheets/messages';

export const FAILED = 'Something went wrong';

/** Tells that a report did not come. Nothing is lost by that: the user may just ask again. */
export function tellNoReport(error: unknown) {
  if (isOver(error)) return;
  const words = error instanceof Refused ? error.message : '';
  showErrorToast({ type: 'error', message: words || FAILED });
}
