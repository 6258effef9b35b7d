import { fragment } from '@/core/layout';
import { handleBuySellOrderPadNavigation } from './orderPad';

export const trading = fragment({
  actions: {
    handleBuySellOrderPadNavigation,
  },
});
