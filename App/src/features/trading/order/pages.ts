import type { AnyRecord } from '@/core/records';
import type { PageOptions } from '@/sdui/page/ServerPage';

/** The outline of each page of an order while it loads. */
export const outline: PageOptions['body'] = { shimmerType: 'trade_preview' };

/**
 * The pages of orders for mutual funds, which use the same screens as coins. All other pages come from the coins'
 * backend.
 */
const fundPages = ['MutualFundTradeInputV2', 'MutualFundTradeFeedbackV2'];
export const orderTenant = (page = '') => (fundPages.includes(page) ? 'MUTUAL_FUNDS' : 'CRYPTO');

const text = (value: unknown) => String(value ?? '');

/**
 * The variables of an order's page, from the parameters of its route. The query demands a symbol and a mode, which the
 * routes of funds do not have.
 */
export const orderVariables = (params: AnyRecord) => ({
  ...params,
  pageName: text(params.pageName ?? params.pageQuery),
  symbol: text(params.symbol),
  mode: text(params.mode),
});
