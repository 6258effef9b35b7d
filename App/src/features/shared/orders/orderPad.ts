import { entryAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { JsonRecord } from '@/core/layout';
import { Storage } from '@/core/storage/storage';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { ask } from '@/data/graphql/ask';
import { store } from '@/data/store/store';
import { currentState } from '@/sdui/kit/actionValues';
import { fetchWidgets } from '@/sdui/kit/registries';
import { type DynamicParams, dynamicRequest, symbolIn, userFacts } from '@/sdui/page/dynamicRequest';
import { readPage } from '@/sdui/page/readPage';

export type Side = 'BUY' | 'SELL';

const PAGE = 'TRADE_FORM_V2';

/** The route parameters of the form for buying or selling a coin. */
export const orderPadOf = (symbol: string, mode: Side) => ({
  mode,
  symbol,
  assetCoinSymbol: symbol,
  page: PAGE,
  pageName: PAGE,
  pageQuery: 'TradeInput',
  pageMapper: 'tradeForm',
  pageTenant: 'CRYPTO',
  version: 'v5',
  stateIdentifiers: { userInfo: 'kycProgressStatus', portfolioBoostData: 'portfolioBoostData' },
});

/**
 * The key under which the form is stored. It contains the coin and the side, so that no button can open the form of
 * another coin.
 */
export const padKey = (params: DynamicParams): string =>
  `${params.mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout'}_${textOf(symbolIn(params) ?? '')}`;

/** The variables of the query that the form's page sends. */
function padVariables(params: DynamicParams) {
  const facts = userFacts(store.getState(), (path) => entryAt(currentState, path), params);
  const { variables, complete } = dynamicRequest(PAGE, params, facts);
  const asked = complete(variables, 'open') as object as PadVariables;
  if (params.mode !== 'SELL') return asked;
  const { userInfo, portfolioBoostData } = asked.params ?? {};
  return { ...asked, params: { ...asked.params, details: { userInfo, portfolioBoostData } } };
}
interface PadVariables {
  page: string;
  params?: JsonRecord;
}

/** Loads the form and the code that draws it, and stores the form for its page. */
export async function fetchPad(
  params: DynamicParams,
  { variables = padVariables(params), signal }: { variables?: PadVariables; signal?: AbortSignal } = {},
): Promise<void> {
  const layout = await ask(FETCH_DYNAMIC_LAYOUT, variables, { tenant: 'CRYPTO', signal });
  await fetchWidgets(readPage(layout)?.nodes ?? []);
  if (layout && !signal?.aborted) Storage.writeJson(padKey(params), layout);
}
