import type { AppRoute } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly AppRoute[] = [{ name: 'BANK_DETAILS', title: 'Bank accounts', getComponent: screen('BankDetailsPage') }];
