import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { routes } from './routes';
import { turnScratchCard } from './scratchCard';

export const rewards = fragment({
  routes,
  components: later(() => import('./widgets'), ['redeemVoucher']),
  changes: {
    scratchCard: turnScratchCard,
  },
});
