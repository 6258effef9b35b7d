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
    handleIEUPIPaymentIntent,
    initRazorPayment,
    navigateAndOpenUpiApp,
    onBottomSheetClose,
    onConfirmWithdraw,
    onPillClickWithdrawal,
    onRefundShow,
    onWithdrawClick,
    onWithdrawalInputChange,
    showTransactionBottomSheet,
  },
  sheets: {
    completeBankDetails: () => CompleteBankDetails,
  },
  mutations: {
    DepositApiCall: DEPOSIT_MUTATION,
  },
});
