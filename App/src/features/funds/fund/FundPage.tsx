import { useMemo } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { box, node } from '@/core/nodes';
import { useOnReturn } from '@/core/react/focus';
import { type AnyRecord, readPath } from '@/core/records';
import { MF_ASSET_LAYOUT } from '@/data/catalogue/funds';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { mayInvest } from '@/features/funds/account/investor';
import { getMFKycStatus } from '@/features/funds/account/kycStatus';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { FollowedScroll, PageScrollContext, usePageScroll } from './pageScroll';

interface FundParams {
  symbol?: string;
  /** The page that the user comes from. */
  path?: string;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    ASSET_MUTUAL_FUND: FundParams & AnyRecord;
  }
}

/** The status of the express check. Some answers have it inside a JSON text with the status of several steps. */
function expressStatus({ mfStatusValues, express_kyc_status }: AnyRecord): unknown {
  if (typeof mfStatusValues !== 'string' || !mfStatusValues) return express_kyc_status;
  try {
    return readPath(JSON.parse(mfStatusValues), 'express_kyc_status');
  } catch {
    return undefined;
  }
}

/** Vertical lines behind the figures and the chart. */
const grid = box(
  { position: 'absolute', top: -100, left: -16, right: -16 },
  node(
    'backgroundGrid',
    { color: 'black03', opacity: '50b', onlyVertical: true, isFluid: true },
    box({ height: 832 }),
  ),
);

/** The sheets of the page, which actions open by the store, and the chart, which follows how the page is scrolled. */
function usePatches(scrollAniValues: ReturnType<typeof usePageScroll>) {
  const isOpen = useStore(({ assets, bottomSheet }, entry) => ({
    account: entry('openMutualFundsKycBottomsheet') === true,
    exitLoad: assets.exitLoadBottomSheet,
    profile: entry('openMutualFundsRiskProfileAssetPage') === true,
    missingProfile: bottomSheet.currentBottomSheet === 'pendingRiskProfileProfileBottomSheet',
  }));
  return useMemo(() => {
    const sheet = (isVisible: boolean, onClose: () => void) => (node: LayoutNode) =>
      withAttributes(node, { isVisible, onClose });
    return {
      assetGraph: (node: LayoutNode) => withAttributes(node, { scrollAniValues }),
      backgroundGrid: () => grid,
      bottomSheetMutualFundExitLoad_main: sheet(isOpen.exitLoad, () =>
        put('assets', { exitLoadBottomSheet: false }),
      ),
      bottomSheetMutualFundKYCStatus_main: sheet(isOpen.account, () =>
        setEntries({ openMutualFundsKycBottomsheet: false }),
      ),
      bottomSheetMutualFundRiskProfileStatus_main: sheet(isOpen.profile, () =>
        setEntries({ openMutualFundsRiskProfileAssetPage: false }),
      ),
      riskProfilePendingBottomSheet: sheet(isOpen.missingProfile, closeBottomSheet),
    };
  }, [isOpen, scrollAniValues]);
}

const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  shimmerType: 'asset',
  scroller: FollowedScroll,
} as const;

/** A mutual fund: how it has fared, in what it invests, and the way to an order. */
export function FundPage({ route: { params = {} } }: ScreenProps<'ASSET_MUTUAL_FUND'>) {
  const { symbol = '', path } = params;
  const user = useStore((state) => {
    const { mfHome, MFKYCData, riskProfileMutualFunds } = state.user;
    return {
      riskProfileMutualFunds,
      is_kyc_complete: mfHome?.is_kyc_complete,
      express_kyc_status: expressStatus(MFKYCData),
      // left out until the account is known: an investor must not read that they have none
      mf_kyc_status: mayInvest(state) === undefined ? undefined : getMFKycStatus(mfHome, MFKYCData),
    };
  });
  const page = useServerPage({
    document: MF_ASSET_LAYOUT,
    variables: { params: { symbol, path, ...user, mfVersion: 'v2', layoutVersion: 'v2' } },
    remembered: `fund ${symbol}`,
  });
  // the user may have placed an order meanwhile
  useOnReturn(() => page.refresh('changed'));
  // a layout with only a header and a footer has no content, and counts as a failure
  const isBare = page.layout !== undefined && page.layout.nodes.length < 3;
  const scroll = usePageScroll();
  const patches = usePatches(scroll);
  return (
    <PageScrollContext value={scroll}>
      <PageView
        page={isBare ? { ...page, layout: undefined, hasFailed: true } : page}
        patches={patches}
        body={body}
      />
    </PageScrollContext>
  );
}
