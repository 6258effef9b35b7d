import { crypto, deposits, funds, indianStocks, layout, mutation, query } from './operation';

const FUND_ORDERS = {
  view: 'String!',
  transactionPeriod: 'String!',
  orderStatus: 'JSON',
  pageNumber: 'Int',
  mfVersion: 'String',
  params: 'JSON',
} as const;

export const ORDER_LAYOUT = crypto.layout('getOrderAndHistoryLayout');
export const PORTFOLIO_ANALYSIS_LAYOUT = layout('fetchPortfolioAnalysis', { params: 'JSON' });

export const BOOST_ORDER_HISTORY = crypto.query('getBoostOrderHistory', { type: 'String', symbol: 'String' });
export const CLOSED_ORDER = crypto.query('fetchClosedOrdersV2', { params: 'JSON' });
export const DOWNLOAD_INVOICE = crypto.query(
  'downloadInvoice',
  { downloadInvoiceId: 'Int!' },
  { as: { downloadInvoiceId: 'id' } },
);
export const FETCH_FD_PORTFOLIO = deposits.query('FetchFDPortfolio');
export const FETCH_IE_PORTFOLIO = indianStocks.query('fetchIEPortfolioAPIv2');
export const FETCH_MUTUAL_FUND_PORTFOLIO = funds.query('fetchMutualFundPortfolioAPI', { params: 'JSON' });
export const FETCH_PORTFOLIO = crypto.query('fetchPortfolioAPIv2');
export const FETCH_US_PORTFOLIO = crypto.query('fetchUSStocksPortfolioAPI');
// has the statement sent to the user
export const GET_CRYPTO_REPORT = crypto.query(
  'getCryptoReport',
  { startDate: 'Float!', endDate: 'Float!', fileType: 'String!' },
  { writes: true },
);
export const GET_FD_ORDERS = deposits.query('GetFDOrders', { params: 'JSON' });
export const GET_PORTFOLIO_ANALYSIS_GRAPH_DATA = query('getPortfolioAnalysisGraphData', { params: 'JSON' });
export const GET_PORTFOLIO_ANALYSIS_PIE_DATA = query('getPortfolioAnalysisPieDataV2', { params: 'JSON' });
export const GET_PORTFOLIO_COINS = crypto.query('fetchPortfolioCoinList', { params: 'JSON' });
export const GET_TRADE_PENDING_ORDER_COUNT = crypto.query('getTradePendingOrderCount', { symbol: 'String!' });
export const GET_US_STOCK_TX_REPORT = crypto.query('getUSStockTxReport', { payload: 'JSON!' });
export const GET_USER_DATA_US_STOCK = crypto.query('getUserDataUSStock');
export const OPEN_ORDER = crypto.query('fetchOpenOrdersV2', { params: 'JSON!' });
export const PORTFOLIO_ANALYSIS_GRAPH_DATA = query('fetchPortfolioGraph', { params: 'JSON' });
export const PORTFOLIO_MARKET_CAP_CARD = crypto.query('getPortfolioMarketCapCard', { params: 'JSON' });
export const PORTFOLIO_MARKET_CAP_GROWTH = crypto.query('getPortfolioMarketCapGrowth', { params: 'JSON' });

export const DELETE_OPEN_ORDER = crypto.mutation('DeleteOpenOrder', {
  order_id: 'String!',
  action: 'String!',
});
export const DOWNLOAD_MF_REPORT = funds.mutation(
  'Mutation',
  { params: 'JSON!' },
  { root: 'downloadMFReport' },
);
export const DOWNLOAD_TDS_REPORT = crypto.mutation(
  'Mutation',
  { year: 'String!', quarter: 'String!' },
  { root: 'downloadTDSReport' },
);
export const MF_HISTORY_ORDER = funds.mutation('getMutualFundsHistoryOrders', FUND_ORDERS, { writes: false });
export const MF_OPEN_ORDER = funds.mutation('getMutualFundsOpenOrders', FUND_ORDERS, { writes: false });
export const MODIFY_SIP_ORDER = crypto.mutation('ModifySipOrder', {
  user_sip_uuid: 'String!',
  status: 'String!',
});
export const SEND_PL_REPORT = mutation(
  'Mutation',
  { year: 'String!', quarter: 'String!' },
  { root: 'sendPLStatement' },
);
