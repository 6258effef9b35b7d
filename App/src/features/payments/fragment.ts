import { fragment } from '@/core/layout';
import { DEPOSIT_MUTATION } from '@/data/catalogue/payments';
import { bankAccounts } from './bankAccounts/fragment';
import { deposit } from './deposit/fragment';
import { gateway } from './gateway/fragment';
import { result } from './result/fragment';
import { upi } from './upi/fragment';
import { wallet } from './wallet/fragment';
import { withdrawal } from './withdrawal/fragment';

const common = fragment({
  mutations: {
    DepositApiCall: DEPOSIT_MUTATION,
  },
});

export const payments = [common, bankAccounts, deposit, gateway, result, upi, wallet, withdrawal] as const;
