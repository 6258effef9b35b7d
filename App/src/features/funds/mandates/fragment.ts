import { fragment } from '@/core/layout';
import { useMandateBadge, useRiskBadge } from './badges';
import { routes } from './routes';

export const mandates = fragment({
  routes,
  hooks: {
    autopayMandates_main: useMandateBadge,
    riskProfile_main: useRiskBadge,
  },
});
