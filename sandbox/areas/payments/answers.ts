import type { Area } from '../../server/area';
import { bankAccounts } from './bankAccounts';
import { bankTransfer } from './bankTransfer';
import { deposit } from './deposit';
import { page } from './page';
import { result } from './result';
import { shareDeposit } from './shareDeposit';
import { upi } from './upi';
import { wallet } from './walletPages';
import { withdrawal } from './withdrawalPages';

export const payments: readonly Area[] = [
  bankAccounts,
  bankTransfer,
  deposit,
  page,
  result,
  shareDeposit,
  upi,
  wallet,
  withdrawal,
];
