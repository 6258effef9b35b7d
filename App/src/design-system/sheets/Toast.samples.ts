import { button } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

const toasts = {
  positive: 'Your order is placed.',
  pending: 'Your bank takes a little longer than usual.',
  error: 'The bank has refused the payment. Please try another one.',
  action: 'Copied to clipboard',
};

export const samples: Samples = {
  title: 'Toast',
  about: 'A short message over everything else.',
  isOverlay: true,
  nodes: Object.entries(toasts).map(([toastType, message]) =>
    button(
      `Toast: ${toastType}`,
      { name: 'handleShowToast', params: { toastType, message } },
      { size: 'medium', variant: 'tertiary' },
    ),
  ),
};
