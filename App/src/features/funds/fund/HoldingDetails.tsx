import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/react/focus';
import type { AnyRecord } from '@/core/records';
import { GET_PORTFOLIO_DETAILS } from '@/data/catalogue/funds';
import { useStore } from '@/data/store/useStore';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

interface HoldingParams {
  symbol?: string;
  /** The holding, as the portfolio has it. */
  itemData?: AnyRecord;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    MF_PORTFOLIO_ORDER_DETAILS: HoldingParams & AnyRecord;
  }
}

const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  shimmerType: 'portfolio_transaction_history',
} as const;

/** What the user has in a fund. */
export function HoldingDetails({ route: { params = {} } }: ScreenProps<'MF_PORTFOLIO_ORDER_DETAILS'>) {
  const { symbol, itemData } = params;
  const riskProfileMutualFunds = useStore(({ user }) => user.riskProfileMutualFunds);
  const page = useServerPage({
    document: GET_PORTFOLIO_DETAILS,
    // when a browser loads the page again, only the symbol is left
    variables: { params: { itemData: { symbol, ...itemData, mfVersion: 'v2', riskProfileMutualFunds } } },
  });
  // the user may have sold some of it meanwhile
  useOnReturn(() => page.refresh('changed'));
  return <PageView page={page} body={body} />;
}
