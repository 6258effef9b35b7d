import type { PageOptions } from '@/sdui/page/ServerPage';

/** In place of each page of an order until it is there. */
export const outline: PageOptions['body'] = { shimmerType: 'trade_preview' };

/** Of mutual funds, which share the screens of coins. Everything else about an order is of the coins' backend. */
const fundPages = ['MutualFundTradeInputV2', 'MutualFundTradeFeedbackV2'];
export const orderTenant = (page = '') => (fundPages.includes(page) ? 'MUTUAL_FUNDS' : 'CRYPTO');
