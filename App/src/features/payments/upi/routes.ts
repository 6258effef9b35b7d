import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'UPI', title: 'Pay by UPI', getComponent: screen('UpiPage'), isClosedToLinks: true, reopensAs: 'DEPOSIT' },
  { name: 'UPIDEPOSITLOADER', title: 'Waiting for your payment', getComponent: screen('WaitPage'), isClosedToLinks: true, reopensAs: 'WALLET' },
  { name: 'UPIDEPOSITSTATUS', title: 'Your payment', getComponent: screen('StatusPage'), isClosedToLinks: true, reopensAs: 'WALLET' },
  { name: 'IE_DEPOSIT_WEBVIEW', title: 'Payment', getComponent: screen('ShareDepositPage'), isClosedToLinks: true, reopensAs: 'TRANSACTION_HISTORY' },
  { name: 'IE_PAYMENT_LOADING_SCREEN', title: 'Waiting for your payment', getComponent: screen('ShareWaitPage'), isClosedToLinks: true, reopensAs: 'TRANSACTION_HISTORY' },
];
