import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';

export const home = fragment({
  components: { ...later(() => import('./widgets'), ['fdHome', 'fdInterestCalculator']) },
});
