import { fragment } from '@/core/layout';
import { CREATE_USSTOCK_TRADE } from '@/data/catalogue/stocks';
import { store } from '@/data/store/store';
import { setIePasswordStatus } from '@/data/store/user';
import { useExpressionHook } from '@/sdui/hooks/expressions';
import {
  AccountCreationFailedUsStock,
  AccountUnderReviewUsStock,
  StartTradingUsStock,
} from './accountPrompts';
import { downloadFile } from './contractNote';
import { onUSTransactionItemClick } from './transactionSheet';
import {
  handleNavigationPostUSKycValidation,
  handleOneClickKycDirect,
  oneClickBackNav,
} from './usStockAccount';
import { useUsStocksRealtime } from './usStockRows';

export const stocks = fragment({
  actions: {
    downloadFile,
    goToPagePostUSKycValidation: handleNavigationPostUSKycValidation,
    handleOneClickKyc: handleOneClickKycDirect,
    onUSTransactionItemClick,
    oneClickBackNav,
  },
  hooks: {
    ie_trade_assetCard_main: useExpressionHook,
    listContainer_us_stock_popular: useUsStocksRealtime,
    listContainer_us_stock_top_gainers: useUsStocksRealtime,
  },
  sheets: {
    accountCreationFailedUsStock: () => AccountCreationFailedUsStock,
    accountUnderReviewUsStock: () => AccountUnderReviewUsStock,
    startTradingUsStock: () => StartTradingUsStock,
  },
  orders: {
    createUSStockTrade: CREATE_USSTOCK_TRADE,
  },
  changes: {
    setIePasswordStatus: (status) => store.dispatch(setIePasswordStatus(status)),
  },
  pages: {
    'IE_*': { tenant: 'INDIAN_STOCKS' },
  },
});
