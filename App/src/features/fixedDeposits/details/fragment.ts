import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { routes } from './routes';

export const details = fragment({
  routes,
  components: { ...later(() => import('./widgets'), ['additionalDetailsFDForm', 'nomineeDetailsForm']) },
});
