import type { RouteRow } from '@/core/navigation/routes';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN', title: 'How to pay', getComponent: screen('PaymentWays'), isClosedToLinks: true },
  { name: 'GENERIC_LOADING_SCREEN', title: 'One moment', getComponent: screen('LoadingPage'), isClosedToLinks: true, reopensAs: 'ORDERS', reopensWith: placesToLook.fundOrders.params },
];
