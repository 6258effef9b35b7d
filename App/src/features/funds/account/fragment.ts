import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { handleNavigationPostValidationMutualFund } from './checkedNavigation';
import { routes } from './routes';
import { useFunds } from './useFunds';

export const account = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['mfAddionalForm', 'mfbankForm']),
  },
  actions: {
    handleNavigationPostValidationMutualFund,
  },
  live: {
    useFunds,
  },
});
