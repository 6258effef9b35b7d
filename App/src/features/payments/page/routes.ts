import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'GENERIC_PAYMENT_GATEWAY', title: 'Payment', isClosedToLinks: true },
  { name: 'generic_payment_gateway', title: 'Payment', isClosedToLinks: true },
  { name: 'PG', title: 'Payment', isClosedToLinks: true, reopensAs: 'FD_HOME' },
];
