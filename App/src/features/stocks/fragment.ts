import { fragment } from '@/core/layout';
import { CREATE_USSTOCK_TRADE } from '@/data/catalogue/stocks';
import { put } from '@/data/store/put';
import { useExpressionHook } from '@/sdui/hooks/expressions';
import { account } from './account/fragment';
import { downloadContractNote } from './contractNote';
import { indian } from './indian/fragment';
import { options } from './options/fragment';
import { usMoney } from './usMoney/fragment';
import { usOrders } from './usOrders/fragment';
import { useUsStocksRealtime } from './usStockRows';

const common = fragment({
  actions: {
    downloadFile: { run: downloadContractNote, logs: false },
  },
  hooks: {
    ie_trade_assetCard_main: useExpressionHook,
    listContainer_us_stock_popular: useUsStocksRealtime,
    listContainer_us_stock_top_gainers: useUsStocksRealtime,
  },
  orders: {
    createUSStockTrade: CREATE_USSTOCK_TRADE,
  },
  changes: {
    setIePasswordStatus: (status) => put('user', { iePasswordStatus: status }),
  },
  pages: {
    'IE_*': { tenant: 'INDIAN_STOCKS' },
  },
});

export const stocks = [common, account, indian, options, usMoney, usOrders] as const;
