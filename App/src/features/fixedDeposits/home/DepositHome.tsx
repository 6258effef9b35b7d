import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { GET_FD_HOME_LAYOUT } from '@/data/catalogue/fixedDeposits';
import { widget } from '@/design-system/frame/widget';
import { prepareBooking } from '@/features/fixedDeposits/details/knownDetails';
import { HomeTab } from '@/features/shared/assets/HomeTab';
import { useServerPage } from '@/sdui/page/useServerPage';

export interface DepositHomeProps {
  /** The route of the screen around it. With `refetch` the page is loaded again. */
  route?: { params?: { refetch?: unknown } };
  isFocused?: boolean;
}

const variables = { pageName: 'Home', params: { asset: 'FD', hasUpdatedTheme: true }, version: 'v2' };

/** The home of fixed deposits. Each visit loads what the next booking needs. */
export const DepositHome = widget<DepositHomeProps>('FDHome', {}, ({ route, isFocused = true }) => {
  const dependsOn = !!route?.params?.refetch;
  const page = useServerPage({ document: GET_FD_HOME_LAYOUT, variables, dependsOn });
  const isInFront = useFocused();
  useEffect(() => {
    if (isInFront) prepareBooking();
  }, [isInFront]);
  return <HomeTab page={page} isFocused={isFocused} />;
});
