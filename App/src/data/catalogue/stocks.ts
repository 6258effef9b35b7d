import { crypto, layout, query } from './operation';

export const GET_IE_STWT_HOME_LAYOUT = layout('GetIESTWTCombinedHome', { params: 'JSON' });
export const GET_OPTIONS_SECTIONS = query('GetOptionsSections', { params: 'JSON!' });

export const USS_KYC_DATA = crypto.query('getUSSKycData');
export const US_FEEDBACK_LOOP_STATUS = crypto.query('fetchFeedbackLoopStatus', { userID: 'String!' });

export const CREATE_USSTOCK_TRADE = crypto.mutation(
  'CreateUSStockTrade',
  {
    stockTicker: 'String!',
    depositCoinAmount: 'Float!',
    operation: 'String!',
    amount: 'Float!',
    orderType: 'String!',
    limitPrice: 'Float',
  },
  { as: { depositCoinAmount: 'quantity' }, besides: ['mode', 'pageName', 'symbol'] },
);
export const ORDERS_AND_HISTORY = crypto.mutation(
  'GetUsStockOrdersHistory',
  {
    view: 'String!',
    transactionPeriod: 'String!',
    orderStatus: 'JSON',
    pageNumber: 'Int',
    operation: 'String',
    stockTicker: 'String',
  },
  { writes: false },
);
export const SAVE_FEEDBACK_STATUS = crypto.mutation('saveFeedbackLoop', { flag: 'Boolean!' });
export const SAVE_TRANSACTION_STARTED = crypto.mutation('saveTransactionStarted', { amount: 'Int!' });
export const SUBMIT_USS_KYC = crypto.mutation('SubmitUSSKyc', { data: 'JSON!' });
export const US_STOCK_CANCEL_ORDER = crypto.mutation('CancelUSStockOrder', { orderId: 'String!' });
