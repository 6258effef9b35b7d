import { fragment } from '@/core/layout';
import { useUsStocksRealtime } from './usStockRows';

export const stocks = fragment({
  hooks: {
    listContainer_us_stock_popular: useUsStocksRealtime,
    listContainer_us_stock_top_gainers: useUsStocksRealtime,
  },
});
