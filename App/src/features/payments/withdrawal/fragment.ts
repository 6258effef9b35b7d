import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { onConfirmWithdraw } from './confirmWithdrawal';
import { routes } from './routes';
import {
  onBottomSheetClose,
  onPillClickWithdrawal,
  onWithdrawalInputChange,
  onWithdrawClick,
} from './withdrawal';

export const withdrawal = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['processingTimeText', 'withdrawButton', 'withdrawalInput']),
  },
  actions: {
    onBottomSheetClose,
    onConfirmWithdraw,
    onPillClickWithdrawal,
    onWithdrawClick: { run: onWithdrawClick, logs: false },
    onWithdrawalInputChange: { run: onWithdrawalInputChange, logs: false },
  },
});
