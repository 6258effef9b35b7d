/*
 * Turns the parameters of a layout into toasts and clipboard copies, filling in defaults for what
 * the layout leaves out. Both copy actions hand the text and its toast to copyAndTell and wait for
 * it.
 */
import type { Action } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, isRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { copyAndTell } from '@/design-system/sheets/copyAndTell';
import { showToast } from '@/design-system/sheets/toasts';

interface ToastParams {
  toastType?: string;
  position?: string;
  message?: string;
  hasIcon?: boolean;
  isDismissible?: boolean;
}

export const handleShowToast: Action<ToastParams> = ({ params }) => {
  const { toastType, position, message, hasIcon = true, isDismissible = true } = params;
  // A type outside these three, or none, becomes 'action', so a layout cannot pass an unknown type
  // on to showToast.
  const type = (['error', 'pending', 'positive'] as const).find((known) => known === toastType) ?? 'action';
  showToast({
    type,
    position: position === 'bottom' ? 'bottom' : 'top',
    visibilityTime: 3000,
    props: { title: message, iconName: hasIcon ? 'circled_info_white' : undefined, isDismissible },
  });
};

export const copyToClipboard: Action<{ stateToUpdate?: AnyRecord }, { text?: unknown }> = async ({
  text,
  params,
}) => {
  // The entries are set before the text is looked at, so they change even when there is nothing to
  // copy.
  if (isRecord(params.stateToUpdate)) setEntries(params.stateToUpdate);
  if (text) await copyAndTell(text, { type: 'action', props: { title: 'Copied to clipboard' } });
};

interface CopyParams {
  value?: string | number;
  toastText?: string;
  toastTimer?: number | string;
}

export const copyTextToClipboard: Action<CopyParams> = async ({ params }) => {
  const { value, toastText = 'Copied to Clipboard', toastTimer = 3000 } = params;
  // An empty text or the number 0 gives no vibration, though copyAndTell is still called.
  if (value) hapticFeedback('soft');
  await copyAndTell(value, {
    type: 'action',
    topOffset: 50,
    visibilityTime: toastTimer,
    props: { title: toastText, iconName: 'info_white' },
  });
  // Comes after the wait, so a copy that rejects logs no event.
  logEvent(params.eventDetails);
};
