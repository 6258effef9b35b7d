import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'UPI', title: 'Pay by UPI', isClosedToLinks: true, reopensAs: 'DEPOSIT' },
  { name: 'UPIDEPOSITLOADER', title: 'Waiting for your payment', isClosedToLinks: true, reopensAs: 'WALLET' },
  { name: 'UPIDEPOSITSTATUS', title: 'Your payment', isClosedToLinks: true, reopensAs: 'WALLET' },
  { name: 'IE_DEPOSIT_WEBVIEW', title: 'Payment', isClosedToLinks: true },
  { name: 'IE_PAYMENT_LOADING_SCREEN', title: 'Waiting for your payment', isClosedToLinks: true },
];
