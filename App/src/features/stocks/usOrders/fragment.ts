import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';

export const usOrders = fragment({
  components: {
    ...later(() => import('./widgets'), ['usStockTradeForm', 'usStockTradeFormLimit']),
  },
});
