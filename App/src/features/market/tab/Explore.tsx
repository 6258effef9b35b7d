import { useEffect, useEffectEvent } from 'react';
import { readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_HOME_LAYOUT } from '@/data/catalogue/home';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { HomeTab } from '@/features/shared/assets/HomeTab';
import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { useServerPage } from '@/sdui/page/useServerPage';

export interface ExploreProps {
  route: { params?: { asset?: string; from?: string } };
  /** The user is on the tab whose page this is. */
  isFocused?: boolean;
}

const useProgress = () =>
  useStore(({ user, usStockKyc }, entry) => ({
    asked: {
      riskProfileStatus: user.riskProfileMutualFunds,
      is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? false,
      mf_workflow_status: user.MFKYCData.mf_workflow_status,
      disableMFRiskProfile: entry('disableMFRiskProfile'),
    },
    fundStatus: user.MFKYCData.mfStatusValues,
    usStockStatus: usStockKyc.kycData.kycStatus,
  }));

const versions = { version: 'v901', mfVersion: 'v3', stakingVersion: 'v4', paymentVersion: 'v2' };

/** Logs the state of the user's account for US stocks, as the app and as the backend know it. */
function useStatusEvent(status: unknown) {
  const tell = useEffectEvent(() =>
    logService({
      name: 'US Stocks KYC Status',
      allProperties: {
        status_within_app: store.getState().usStockKyc.kycData.kycStatus,
        status_from_ts: status,
      },
    }),
  );
  useEffect(() => {
    if (status) tell();
  }, [status]);
}

/** The page for exploring an asset class, as a tab of its home. */
export const Explore = widget<ExploreProps>(
  'Explore',
  { required: ['route'] },
  ({ route: { params = {} }, isFocused = true }) => {
    const { asset, from = '' } = params;
    const { asked, ...progress } = useProgress();
    const identity = useIdentityProgress();
    const page = useServerPage({
      document: GET_HOME_LAYOUT,
      variables: { params: { ...versions, ...asked, asset, from } },
      dependsOn: [progress, identity],
      tenant: asset === 'MF' ? 'MUTUAL_FUNDS' : 'CRYPTO',
    });
    useStatusEvent(readPath(page.answer, 'pageLayout.kycStatus'));
    return <HomeTab page={page} isFocused={isFocused} />;
  },
);
