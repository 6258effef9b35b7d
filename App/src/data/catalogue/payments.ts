import { crypto, funds, layout, mutation, query } from './operation';

const DEPOSIT = {
  currency: 'String!',
  gatewayName: 'String!',
  gatewayAccountType: 'String!',
  amount: 'Float!',
  generateAccount: 'Boolean',
} as const;
const DEPOSIT_ARGUMENTS = {
  as: {
    gatewayName: 'gateway_name',
    gatewayAccountType: 'gateway_account_type',
    generateAccount: 'generate_account',
  },
};

export const ADD_MONEY_LAYOUT = crypto.layout('getAddMoneyLayout', { params: 'JSON' });
export const BANK_LAYOUT_V2 = crypto.layout('getBankDetailsV2Layout', {
  additionalData: 'JSON',
  asset: 'String',
});
export const GET_UPI_DEPOSIT_STATUS = crypto.layout('getUpiDepositStatus', {
  depositStatus: 'String!',
  amount: 'String!',
});
export const GET_UPI_LOADER_TIME = crypto.layout('getLoadingTime', { depositAmount: 'String!' });
export const GET_UPI_PAYMENTS_LAYOUT = crypto.layout('getUpiPaymentLayoutV2', { params: 'JSON' });
export const GET_WEB_VIEW_PAYMENT_LAYOUT = funds.layout('getWebViewPaymentLayout', { params: 'JSON' });
export const IE_PAYMENT_LOADING = layout('getIEPaymentLoadingScreen', { params: 'JSON' });
export const PAYMENT_GATEWAY_LAYOUT = crypto.layout('getPaymentGatewayLayout', { params: 'JSON' });
export const WALLET_LAYOUT = crypto.layout('getWalletPageLayoutV4', { params: 'WalletPageLayoutV4Params' });
export const WALLET_PAGE_LAYOUT = crypto.layout('getWalletLayout', { isUSStockEnabled: 'Boolean' });
export const WITHDRAWAL_LAYOUT = crypto.layout('getWithdrawalLayout');

export const GET_LM_USER_DETAILS = query('getLmUserDetails');
export const GET_MUTUAL_FUND_BANK_DETAILS_DATA = funds.query('getMutualFundsBankDetailsData', {
  params: 'JSON',
});
export const GET_USER_BANK_DETAILS = crypto.query('getUserBankDetails');
export const IE_DEPOSIT_STATUS = query('fetchIEDepositStatus', { params: 'JSON' });

export const DEPOSIT_MUTATION = crypto.mutation('AmountDepositPost', DEPOSIT, DEPOSIT_ARGUMENTS);
export const DEPOSIT_MUTATION_V2 = mutation('AmountDepositPostV2', DEPOSIT, DEPOSIT_ARGUMENTS);
export const GET_DEPOSIT_STATUS = crypto.mutation(
  'getUpiDepositStatus',
  { depositId: 'String!' },
  { as: { depositId: 'DepositId' } },
);
export const GET_UPI_REDIRECTION_LINK = crypto.mutation(
  'getRedirectionLink',
  { amount: 'String!', upiId: 'String!', deviceOs: 'String!' },
  { as: { amount: 'Amount', upiId: 'UpiId', deviceOs: 'DeviceOs' } },
);
export const UPDATE_BANK_DETAILS = crypto.mutation('updateBankDetails', { params: 'JSON!' });
export const VERIFY_UPI_ID = crypto.mutation('verifyUpiId', { upiId: 'String!' });
export const WITHDRAW_MUTATION = crypto.mutation('AmountWithdrawPost', {
  currency: 'String!',
  bank_account_uuid: 'String!',
  amount: 'Float!',
});
