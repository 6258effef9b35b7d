import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MF_PROCEED', title: 'Open your account', getComponent: screen('Proceed') },
  { name: 'MF_ADDITIONAL_DETAILS', title: 'More about you', getComponent: screen('AdditionalDetails') },
  { name: 'MF_BANK_DETAIL', title: 'Bank account', getComponent: screen('FundBankAccount') },
  { name: 'MF_SUCCESS_KYC', title: 'Account opened', getComponent: screen('AccountOpened'), isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
  { name: 'MF_ERROR', title: 'Account not opened', getComponent: screen('AccountNotOpened'), isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
];
