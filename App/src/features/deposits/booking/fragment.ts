import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { goToPagePostFDValidation } from './goOn';
import { handleFDOrderSuccess } from './payOrder';
import { routes } from './routes';

export const booking = fragment({
  routes,
  components: { ...later(() => import('./widgets'), ['buyFDForm']) },
  actions: {
    goToPagePostFDValidation,
    handleFDOrderSuccess: { run: handleFDOrderSuccess, logs: false, outlasts: true },
  },
});
