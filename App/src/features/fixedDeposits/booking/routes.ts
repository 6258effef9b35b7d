import type { RouteRow } from '@/core/navigation/routes';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'BUY_FD', title: 'Open a fixed deposit', getComponent: screen('BuyPage') },
  { name: 'FD_TNC', title: 'Terms and conditions', getComponent: screen('TermsPage') },
  { name: 'BUY_FD_PREVIEW', title: 'Check your deposit', getComponent: screen('PreviewPage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_PAYMENT', title: 'Pay for your deposit', getComponent: screen('PaymentPage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_FEEDBACK', title: 'Your deposit', getComponent: screen('ResultPage'), isClosedToLinks: true, reopensAs: 'ORDERS', reopensWith: placesToLook.depositOrders.params },
];
