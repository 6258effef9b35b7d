import type { RouteRow } from '@/core/navigation/routes';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));
const { fundOrders, depositOrders } = placesToLook;

export const routes: readonly RouteRow[] = [
  { name: 'GENERIC_PAYMENT_GATEWAY', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'ORDERS', reopensWith: fundOrders.params },
  { name: 'generic_payment_gateway', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'ORDERS', reopensWith: fundOrders.params },
  { name: 'PG', title: 'Payment', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'ORDERS', reopensWith: depositOrders.params },
];
