import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { TRADE_LAYOUT } from '@/data/catalogue/trading';
import { useTradeFlow } from '@/features/trading/flow';
import { ServerPage } from '@/sdui/page/ServerPage';
import { orderVariables, outline } from './pages';

declare module '@/core/navigation/routes' {
  interface Routes {
    TRADELIMIT: AnyRecord;
  }
}

/** A further page on the way of an order, which the route names, such as that for the price of a limit order. */
export function TradeLimit({ route }: ScreenProps<'TRADELIMIT'>) {
  useTradeFlow();
  const { params = {} } = route;
  // without a price in the request, the page brings the current one, which must not come from the cache
  const isCached = params.currentPrice !== undefined;
  const request = { document: TRADE_LAYOUT, variables: orderVariables(params), tenant: 'CRYPTO', isCached };
  return <ServerPage request={request} isWhole body={outline} />;
}
