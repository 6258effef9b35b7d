import type { RouteRow } from '@/core/navigation/routes';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));
const { dollars, fundOrders, transactions } = placesToLook;
const reopensByAsset = { MUTUAL_FUNDS: fundOrders, USST: dollars };

export const routes: readonly RouteRow[] = [{ name: 'SUCCESS', title: 'Done', getComponent: screen('ResultPage'), isClosedToLinks: true, reopensAs: transactions.page, reopensByAsset }];
