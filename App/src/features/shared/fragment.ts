import { fragment } from '@/core/layout';
import { useOtherHoldings } from './balances/holdings';
import { initSecureActionWrapper } from './stepUp/initSecureActionWrapper';
import { routes } from './stepUp/routes';
import { useUserTables } from './user/useUserTables';

export const shared = fragment({
  routes,
  actions: {
    initSecureActionWrapper: { run: initSecureActionWrapper, logs: false },
  },
  live: { useOtherHoldings, useUserTables },
});
