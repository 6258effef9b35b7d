import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'GENERIC_PAYMENT_GATEWAY', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'ORDERS' },
  { name: 'generic_payment_gateway', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'ORDERS' },
  { name: 'PG', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
];
