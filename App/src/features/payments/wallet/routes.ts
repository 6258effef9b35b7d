import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'WALLET', title: 'Wallet', getComponent: screen('WalletPage') },
  { name: 'TRANSACTION_HISTORY', title: 'Transactions', getComponent: screen('HistoryPage') },
];
