import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'FD_ADD_DETAILS', title: 'More about you', getComponent: screen('ApplicantPage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_NOMINEE_SCREEN', title: 'Nominee', getComponent: screen('NomineePage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
  { name: 'FD_BANK_VERIFICATION', title: 'Bank account', getComponent: screen('BankPage'), isClosedToLinks: true, reopensAs: 'FD_HOME' },
];
