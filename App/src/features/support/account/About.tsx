import { type JsonRecord, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import type { Patches } from '@/sdui/page/patchNodes';
import { ServerPage } from '@/sdui/page/ServerPage';

interface AboutParams {
  /** "MF" opens the tab of the funds first. */
  asset?: string;
  /** Opens this page instead of the tabs, such as the page on complaints about funds. */
  subPageName?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ABOUT: AboutParams;
  }
}

const COMPLAINTS = 'MF_ABOUT_COMPLAINTS';
const body = { shimmerType: 'orderHistory' } as const;
const complaints = {
  ...body,
  isCenter: true,
  horizontalPadding: 'zero',
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
} as const;

const atFunds: Patches = { tab: (tabs) => withAttributes(tabs, { activeIndex: 1 }) };

/** Says which company is behind each asset class, and which rules apply. */
export function About({ route: { params = {} } }: ScreenProps<'ABOUT'>) {
  const { asset = '', subPageName } = params;
  const isMutualFundsEnabled = useStore(({ authReducer }) => authReducer.authState.isMutualFundsEnabled);
  const hasComplaints = subPageName === COMPLAINTS;
  const forAll = hasComplaints ? 'MUTUAL_FUNDS' : 'SUPER_APP';
  const request = {
    document: GET_LAYOUT,
    variables: {
      pageName: 'AboutMain',
      params: { isMutualFundsEnabled, subPageName, asset, version: 'v2' },
    },
    tenant: isMutualFundsEnabled ? forAll : 'CRYPTO',
  };
  return (
    <ServerPage
      request={request}
      route={params as JsonRecord}
      patches={asset === 'MF' ? atFunds : undefined}
      // each tab scrolls by itself
      isWhole={!subPageName}
      body={hasComplaints ? complaints : body}
    />
  );
}
