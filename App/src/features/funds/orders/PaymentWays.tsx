import { useEffect, useEffectEvent } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { autopayRoute, canMandateBeAttached } from '@/features/funds/mandates/mandates';
import { ServerPage } from '@/sdui/page/ServerPage';
import { PAYMENT_PAGE } from './buy';
import { logFundEvent } from './fundEvent';

interface PaymentParams extends AnyRecord {
  assetType?: string;
  assetCap?: string;
  assetName?: string;
  trade_type?: string;
  /** How many screens beneath this one close as well when the user goes back. */
  popStackCount?: number;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_PAYMENT_MODE_SCREEN: PaymentParams;
  }
}

const body = { stickyHeaderIndex: 1 };

/** The ways to pay for what the user wants to buy. A plan also needs a mandate for its later instalments. */
export function PaymentWays({ route: { params = {} } }: ScreenProps<'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN'>) {
  useFlow('trade');
  const { assetType: category, assetCap: subCategory, assetName: schemeName, trade_type = '' } = params;
  const log = useEffectEvent(() =>
    logFundEvent('Trade Payment Page opened', { category, subCategory, schemeName }, { trade_type }),
  );
  useEffect(() => log(), []);

  const mandate = useStore(({ user }) => ({
    autoNavigate: !canMandateBeAttached(user.bankMandateList),
    navigateToPageName: autopayRoute(),
    mandateRequestCardData: user.bankMandateList[0],
    version: user.mfPaymentRTARoute ? 'v2' : 'v1',
  }));
  const beneath = Number(params.popStackCount) || 0;
  return (
    <>
      {beneath > 0 && <BackGuard onBackHandler={() => navigatePop(beneath + 1)} isForPage />}
      <ServerPage
        request={{
          document: GET_LAYOUT,
          variables: {
            pageName: 'mutualFundPaymentModeScreen',
            params: { ...params, ...mandate, calledFrom: PAYMENT_PAGE },
          },
          tenant: 'MUTUAL_FUNDS',
        }}
        body={body}
      />
    </>
  );
}
