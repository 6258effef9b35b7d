import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'BUY_FD', title: 'Open a deposit' },
  { name: 'FD_TNC', title: 'Terms and conditions' },
  { name: 'BUY_FD_PREVIEW', title: 'Check your deposit', isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_PAYMENT', title: 'Pay for your deposit', isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_FEEDBACK', title: 'Your deposit', isClosedToLinks: true, reopensAs: 'FD_HOME' },
];
