import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [{ name: 'WITHDRAW', title: 'Withdraw money', getComponent: screen('WithdrawalPage'), followsParams: true }];
