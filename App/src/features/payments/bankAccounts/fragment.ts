import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { CompleteBankDetails } from './CompleteBankDetails';
import { routes } from './routes';

export const bankAccounts = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['bankDetailsForm']),
  },
  sheets: {
    completeBankDetails: () => CompleteBankDetails,
  },
});
