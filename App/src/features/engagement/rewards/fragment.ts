import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { routes } from './routes';

export const rewards = fragment({
  routes,
  components: later(() => import('./widgets'), ['redeemVoucher']),
});
