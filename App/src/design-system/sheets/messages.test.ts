import { expect, test } from 'vitest';
import { showErrorToast, showMessageToastNew, showNotificationToast } from './messages';
import { addToastHost, hideToast, type ToastOptions } from './toasts';

test('a server answer without a message still shows one', () => {
  let shown: ToastOptions | undefined;
  const remove = addToastHost((toast) => {
    shown = toast;
  });
  const see = (show: () => void) => {
    hideToast();
    show();
    return [shown?.type, shown?.props?.title, shown?.props?.isDismissible];
  };
  const title = 'Something went wrong! Please try again.';
  expect(see(() => showNotificationToast('error'))).toEqual(['error', title, false]);
  expect(see(() => showErrorToast({ message: '' }))).toEqual(['action', title, false]);
  expect(see(() => showMessageToastNew({ type: 'positive', message: 'Paid' }))).toEqual([
    'positive',
    'Paid',
    true,
  ]);
  remove();
});
