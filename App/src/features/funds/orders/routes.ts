import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN', title: 'How to pay', isClosedToLinks: true },
  { name: 'GENERIC_LOADING_SCREEN', title: 'One moment', isClosedToLinks: true },
];
