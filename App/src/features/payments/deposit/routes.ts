import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'DEPOSIT', title: 'Deposit', getComponent: screen('DepositPage') },
  { name: 'GATEWAY', title: 'How to pay', getComponent: screen('PaymentWaysPage') },
  { name: 'BANK_VA', title: 'Bank transfer', getComponent: screen('BankTransferPage') },
];
