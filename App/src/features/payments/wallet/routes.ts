import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'WALLET', title: 'Wallet', getComponent: screen('WalletPage') },
  { name: 'TRANSACTION_HISTORY', title: 'Transactions', getComponent: screen('HistoryPage') },
];
