/*
 * Ties three route names to components exported by `./screens`, which is handed over as a dynamic
 * import rather than loaded with this table.
 */
import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'ASSET_MUTUAL_FUND', title: 'Mutual fund', getComponent: screen('FundPage') },
  { name: 'ASSET_HOLDINGS', title: 'Holdings', getComponent: screen('AllHoldings') },
  { name: 'MF_PORTFOLIO_ORDER_DETAILS', title: 'Your fund', getComponent: screen('HoldingDetails') },
];
