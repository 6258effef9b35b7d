import type { PageOptions } from '@/sdui/page/ServerPage';

/** The outline of each page of an order while it loads. */
export const outline: PageOptions['body'] = { shimmerType: 'trade_preview' };

/** Of mutual funds, which share the screens of coins. Everything else about an order is of the coins' backend. */
const fundPages = ['MutualFundTradeInputV2', 'MutualFundTradeFeedbackV2'];
export const orderTenant = (page = '') => (fundPages.includes(page) ? 'MUTUAL_FUNDS' : 'CRYPTO');
