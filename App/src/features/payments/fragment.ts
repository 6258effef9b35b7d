import { fragment } from '@/core/layout';
import { DEPOSIT_MUTATION } from '@/data/catalogue/payments';
import { CompleteBankDetails } from './CompleteBankDetails';
import { onConfirmWithdraw } from './confirmWithdrawal';
import { onRefundShow } from './refund';
import { handleIEUPIPaymentIntent, initRazorPayment } from './stockDeposit';
import { showTransactionBottomSheet } from './transactionSheet';
import { navigateAndOpenUpiApp } from './upi';
import {
  onBottomSheetClose,
  onPillClickWithdrawal,
  onWithdrawalInputChange,
  onWithdrawClick,
} from './withdrawal';

export const payments = fragment({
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
