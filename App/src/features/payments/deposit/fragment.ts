import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { handleOnDepositClick } from './depositClick';
import { useDepositBalance, useDepositFooter } from './depositHooks';
import { routes } from './routes';

export const deposit = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['bankDetails', 'depositForm', 'usDepositForm']),
  },
  actions: {
    handleOnDepositClick: { run: handleOnDepositClick, logs: false },
  },
  hooks: {
    depositCurrentBalanceCard_main: useDepositBalance,
    deposit_cardContainer_main: useDepositFooter,
  },
});
