import { copyText } from '@/core/platform/clipboard';
import { showToast, type ToastOptions } from './toasts';

/** Copies a text, and says so only when it is on the clipboard. */
export async function copyAndTell(text: unknown, copied: ToastOptions) {
  const isCopied = (typeof text === 'string' || typeof text === 'number') && (await copyText(String(text)));
  showToast(
    isCopied ? copied : { type: 'error', props: { title: 'Something went wrong. Please try again later' } },
  );
}
