import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { rateUs } from './rateUs';
import { refreshUserData } from './refreshUserData';
import { routes } from './routes';

export const account = fragment({
  routes,
  components: {
    ...later(() => import('./widgets'), ['bioMetricCard', 'darkModeCard', 'enableAlertsCard', 'tab']),
  },
  actions: {
    handelRateUs: { run: rateUs, logs: false },
    refetchUserUnificationInitialData: refreshUserData,
  },
});
