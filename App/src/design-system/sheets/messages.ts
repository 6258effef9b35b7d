import type { ToastVariant } from '@/design-system/theme/vocabulary';
import { showToast } from './toasts';

interface Message {
  type?: ToastVariant;
  /** Often a message from the server, which may be missing. */
  message?: string;
  showIcon?: boolean;
}

const FAILED = 'Something went wrong! Please try again.';

const show = (
  { type = 'action', message, showIcon }: Message,
  visibilityTime: number,
  isDismissible = false,
) =>
  showToast({
    type,
    position: 'top',
    topOffset: 40,
    visibilityTime,
    props: { title: message || FAILED, iconName: showIcon ? 'info_white' : undefined, isDismissible },
  });

export const showNotificationToast = (type?: ToastVariant, message?: string, showIcon?: boolean) =>
  show({ type, message, showIcon }, 4000);

export const showErrorToast = (message: Message = {}) => show(message, 5000);

/** Shows a message that the user can close. */
export const showMessageToastNew = (message: Message = {}) => show(message, 5000, true);
