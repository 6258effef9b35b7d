import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { mutualFundPaymentCardClick } from './payByCard';
import { useRiskBox } from './riskBox';
import { routes } from './routes';

export const orders = fragment({
  routes,
  components: { ...later(() => import('./widgets'), ['mutualFundTradeForm']) },
  actions: { mutualFundPaymentCardClick: { run: mutualFundPaymentCardClick, logs: false } },
  hooks: { mfTradeRiskCheckBox: useRiskBox },
});
