import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { onRefundShow } from './refund';
import { routes } from './routes';
import { showTransactionBottomSheet } from './showTransaction';

export const wallet = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['transactionHistory', 'walletPage']),
  },
  actions: {
    onRefundShow: { run: onRefundShow, logs: false },
    showTransactionBottomSheet: { run: showTransactionBottomSheet, logs: false },
  },
});
