/*
 * Gathers the nine payment areas of this folder into one read-only list. An area takes part in the
 * list only if it is imported and named here.
 */
import type { Area } from '../../server/area';
import { bankAccounts } from './bankAccounts';
import { bankTransfer } from './bankTransfer';
import { deposit } from './deposit';
import { gateway } from './gateway';
import { result } from './result';
import { shareDeposit } from './shareDeposit';
import { upi } from './upi';
import { wallet } from './wallet';
import { withdrawal } from './withdrawal';

export const payments: readonly Area[] = [
  bankAccounts,
  bankTransfer,
  deposit,
  gateway,
  result,
  shareDeposit,
  upi,
  wallet,
  withdrawal,
];
