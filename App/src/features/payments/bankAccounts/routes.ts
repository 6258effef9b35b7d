import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'BANK_DETAILS', title: 'Bank accounts', getComponent: screen('BankDetailsPage') },
  { name: 'BANK_FEEDBACK', title: 'Bank account', getComponent: screen('BankFeedback'), isClosedToLinks: true, reopensAs: 'BANK_DETAILS' },
];
