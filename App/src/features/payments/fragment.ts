import { fragment } from '@/core/layout';
import { onConfirmWithdraw } from './confirmWithdrawal';
import { onRefundShow } from './refund';
import { handleIEUPIPaymentIntent, initRazorPayment } from './stockDeposit';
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
  },
});
