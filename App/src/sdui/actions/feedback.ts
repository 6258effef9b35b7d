import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { copyText } from '@/core/platform/clipboard';
import { hapticFeedback } from '@/core/platform/haptics';
import { isRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { showToast, type ToastOptions } from '@/design-system/sheets/toasts';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';

type ToastParams = ActionParams & {
  toastType?: string;
  position?: string;
  message?: string;
  hasIcon?: boolean;
  isDismissible?: boolean;
};

export function handleShowToast({ params = {} }: ActionDescriptor) {
  const { toastType, position, message, hasIcon = true, isDismissible = true } = params as ToastParams;
  const type = (['error', 'pending', 'positive'] as const).find((known) => known === toastType) ?? 'action';
  logEvent(params.eventDetails);
  showToast({
    type,
    position: position === 'bottom' ? 'bottom' : 'top',
    visibilityTime: 3000,
    props: { title: message, iconName: hasIcon ? 'circled_info_white' : undefined, isDismissible },
  });
}

const FAILED = 'Something went wrong. Please try again later';

/** Copies a text, and says so only when it is on the clipboard. */
async function copy(text: unknown, copied: ToastOptions) {
  const isCopied = (typeof text === 'string' || typeof text === 'number') && (await copyText(String(text)));
  showToast(isCopied ? copied : { type: 'error', props: { title: FAILED } });
}

export async function copyToClipboard({ text, params = {} }: ActionDescriptor) {
  if (isRecord(params.stateToUpdate)) modifyMultipleLocalState(params.stateToUpdate);
  if (text) await copy(text, { type: 'action', props: { title: 'Copied to clipboard' } });
}

type CopyParams = ActionParams & { value?: string | number; toastText?: string; toastTimer?: number };

export async function copyTextToClipboard({ params = {} }: ActionDescriptor) {
  const { value, toastText = 'Copied to Clipboard', toastTimer = 3000 } = params as CopyParams;
  if (value) hapticFeedback('soft');
  await copy(value, {
    type: 'action',
    topOffset: 50,
    visibilityTime: toastTimer,
    props: { title: toastText, iconName: 'info_white' },
  });
  logEvent(params.eventDetails);
}
