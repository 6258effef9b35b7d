/*
 * Registers the booking's routes, form, actions and order mutation; `words` from `payOrder` serve
 * both the mutation and the handler of its answer, so both tell the user the same.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { INIT_FD_ORDER } from '@/data/catalogue/fixedDeposits';
import { goToPagePostFDValidation } from './openStep';
import { handleFDOrderSuccess, words } from './payOrder';
import { routes } from './routes';

export const booking = fragment({
  routes,
  components: { ...later(() => import('./widgets'), ['buyFDForm']) },
  actions: {
    goToPagePostFDValidation,
    handleFDOrderSuccess: { run: handleFDOrderSuccess, logs: false, outlasts: true },
  },
  mutations: {
    initFDOrder: INIT_FD_ORDER,
  },
  mutationWords: {
    initFDOrder: words,
  },
});
