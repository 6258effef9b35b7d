import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { ServerPage } from '@/sdui/page/ServerPage';
import type { HoldingData } from './fundHoldings';

interface AllHoldingsParams {
  /** The fund's symbol. It is all that is left of the parameters when a browser loads the page again. */
  symbol?: string;
  holdingDataSet?: HoldingData;
  /** The button on a fund's page sends `holdingDataSet` under this name. */
  holdingsData?: HoldingData;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    ASSET_HOLDINGS: AllHoldingsParams & AnyRecord;
  }
}

const body = { stickyHeaderIndex: 1, shimmerType: 'portfolio_transaction_history' } as const;

/** Everything in which a fund has invested. */
export function AllHoldings({ route: { params = {} } }: ScreenProps<'ASSET_HOLDINGS'>) {
  const { symbol, holdingsData, holdingDataSet: holdingData = holdingsData } = params;
  const request = {
    document: GET_LAYOUT,
    variables: { pageName: 'assetHoldings', params: { holdingData, symbol } },
    tenant: 'MUTUAL_FUNDS',
  };
  return <ServerPage request={request} body={body} />;
}
