import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { type AnyRecord, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { GET_HOME_LAYOUT } from '@/data/catalogue/home';
import { setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

export interface ExploreProps {
  route: { params?: { asset?: string; from?: string } };
  /** The user is on the tab whose page this is. */
  isFocused?: boolean;
}

const useProgress = () =>
  useStore(({ user }, entry) => ({
    asked: {
      riskProfileStatus: user.riskProfileMutualFunds,
      is_ready_for_trade: user.mfHome?.is_ready_for_trade ?? false,
      mf_workflow_status: user.MFKYCData.mf_workflow_status,
      disableMFRiskProfile: entry('disableMFRiskProfile'),
    },
    fundStatus: user.MFKYCData.mfStatusValues,
    isVerified: user.userInfo.is_kyc_complete,
    isExpired: user.userInfo.is_kyc_expired,
    hasBankAccount: user.isBankAccountVerified,
  }));

const versions = { version: 'v901', mfVersion: 'v3', stakingVersion: 'v4', paymentVersion: 'v2' };
const complete = ({ params }: AnyRecord) => ({ params });
const steps = { size: 4, wait: 50, first: 400 };

/** Tells where the user stands with US stocks, here and at the backend. */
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

/** What there is to discover in one asset class, as a page of its home. */
export const Explore = widget<ExploreProps>(
  'Explore',
  { required: ['route'] },
  ({ route: { params = {} }, isFocused = true }) => {
    const { asset, from = '' } = params;
    const { asked, ...progress } = useProgress();
    const page = useServerPage({
      document: GET_HOME_LAYOUT,
      variables: { params: { ...versions, ...asked, asset, from }, progress },
      complete,
      tenant: asset === 'MF' ? 'MUTUAL_FUNDS' : 'CRYPTO',
    });
    useStatusEvent(readPath(page.answer, 'pageLayout.kycStatus'));

    const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
    const refresh = useEffectEvent(async () => {
      await page.refresh();
      setEntries({ tabularScreenOnRefreshLoading: false });
    });
    useEffect(() => {
      if (isPulled && isFocused) void refresh();
    }, [isPulled, isFocused]);

    return (
      <View style={{ marginTop: 20 }}>
        {page.isLoading ? (
          <Skeleton type="crypto_home" />
        ) : (
          <PageView page={page} steps={steps} isFocused={isFocused} isWhole isPart />
        )}
      </View>
    );
  },
);
