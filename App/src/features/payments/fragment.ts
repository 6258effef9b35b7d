import { fragment } from '@/core/layout';
import { DEPOSIT_MUTATION } from '@/data/catalogue/payments';
import { CompleteBankDetails } from './bankAccounts/CompleteBankDetails';
import { bankAccounts } from './bankAccounts/fragment';
import { deposit } from './deposit/fragment';
import { page } from './page/fragment';
import { result } from './result/fragment';
import { upi } from './upi/fragment';
import { handleIEUPIPaymentIntent, initRazorPayment } from './upi/stockDeposit';
import { navigateAndOpenUpiApp } from './upi/upi';
import { wallet } from './wallet/fragment';
import { onRefundShow } from './wallet/refund';
import { showTransactionBottomSheet } from './wallet/transactionSheet';
import { onConfirmWithdraw } from './withdrawal/confirmWithdrawal';
import { withdrawal } from './withdrawal/fragment';
import {
  onBottomSheetClose,
  onPillClickWithdrawal,
  onWithdrawalInputChange,
  onWithdrawClick,
} from './withdrawal/withdrawal';

const common = fragment({
  actions: {
    handleIEUPIPaymentIntent: { run: handleIEUPIPaymentIntent, logs: false },
    initRazorPayment: { run: initRazorPayment, logs: false },
    navigateAndOpenUpiApp,
    onBottomSheetClose,
    onConfirmWithdraw,
    onPillClickWithdrawal,
    onRefundShow: { run: onRefundShow, logs: false },
    onWithdrawClick: { run: onWithdrawClick, logs: false },
    onWithdrawalInputChange: { run: onWithdrawalInputChange, logs: false },
    showTransactionBottomSheet: { run: showTransactionBottomSheet, logs: false },
  },
  sheets: {
    completeBankDetails: () => CompleteBankDetails,
  },
  mutations: {
    DepositApiCall: DEPOSIT_MUTATION,
  },
});

export const payments = [common, bankAccounts, deposit, page, result, upi, wallet, withdrawal] as const;
