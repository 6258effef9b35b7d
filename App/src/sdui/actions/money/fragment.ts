import { type ActionHandler, fragment } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { handleDepositWithdrawPillClick } from './amountPills';
import { numPadChange } from './codeKeypad';
import { handleGlobalMutationCall } from './mutation';
import { netWorthType } from './netWorth';
import { onRefundShow } from './refund';
import { handleIEUPIPaymentIntent, initRazorPayment } from './stockDeposit';
import { handleWatchListClick } from './watchlist';
import {
  onBottomSheetClose,
  onPillClickWithdrawal,
  onWithdrawalInputChange,
  onWithdrawClick,
} from './withdrawal';

/** The actions of amounts, payments and watchlists. */
export const money = fragment({
  actions: {
    callMutation: handleGlobalMutationCall as ActionHandler,
    // an attribute that is computed gives its amount in place of the action's record
    formatCurrency: (amount) => formatCurrency(amount),
    handleDepositWithdrawPillClick,
    handleIEUPIPaymentIntent,
    handleWatchListClick,
    initRazorPayment,
    netWorthType,
    numPadChange,
    onBottomSheetClose,
    onPillClickWithdrawal,
    onRefundShow,
    onWithdrawClick,
    onWithdrawalInputChange,
  },
});
