import type { LayoutNode } from '@/core/layout';
import { funds, json, mutation, superApp } from './operation';

export const FETCH_MUTUAL_FUND_MARKET_FILTER = funds.layout('fetchMutualFundMarketFilter', {
  params: 'JSON!',
});
export const FETCH_MUTUAL_FUND_MARKET_SEARCH_LIST = funds.layout('fetchMutualFundMarketSearchList', {
  params: 'JSON!',
});
export const FETCH_MUTUAL_FUND_MARKET_SUB_CATEGORY = funds.layout('fetchMutualFundMarketSubCategory', {
  params: 'JSON!',
});
export const GENERIC_LOADER_LAYOUT = funds.layout('getGenericLoaderLayout', { params: 'JSON!' });
export const GET_MANAGE_SIP = funds.layout('fetchManageSipAPI', { params: 'JSON' });
export const GET_MANDATE_LAYOUT = funds.layout('getMandateLayout', { pageName: 'String!', params: 'JSON' });
export const GET_MF_PENDING_ORDERS_CARD = funds.query(
  'fetchMFPendingOrders',
  { params: 'JSON' },
  { answer: json<readonly LayoutNode[]>() },
);
export const GET_NOMINEE_FORM_LAYOUT = funds.layout('getNomineeFormLayout', { params: 'JSON!' });
export const GET_NOMINEE_LIST_LAYOUT = funds.layout('getNomineeListLayout', { params: 'JSON!' });
export const GET_PORTFOLIO_DETAILS = funds.layout('fetchPortfolioDetailsAPI', { params: 'JSON!' });
export const GET_PROFILE_BOTTOMSHEET_MUTUAL_FUNDS = funds.layout('getMutualFundsProfileBottomSheet', {
  params: 'JSON',
});
export const MF_ADDITIONAL_FORM_LAYOUT = funds.layout('getMFAdditionDataPage', { params: 'JSON' });
export const MF_ASSET_LAYOUT = funds.layout('getMutualFundsAssetLayout', { params: 'AssetIdObj' });
export const MF_BANK_FORM_LAYOUT = superApp.layout('getMFBankPage');
export const MF_BOTTOMSHEET_LAYOUT = funds.layout('getMutualFundBottomSheetLayout', { params: 'JSON' });
export const MF_ERROR_LAYOUT = funds.layout('getMFErrorLayout', { params: 'JSON' });
export const MF_ORDER_DETAILS_BOTTOMSHEET = funds.layout('fetchMFOrderDetails', { params: 'JSON' });
export const MF_SUCCESS_LAYOUT = funds.layout('getMFSuccessLayout', { params: 'JSON' });
export const MF_WAITING_LAYOUT = funds.layout('getMFWaitingLayout', { params: 'JSON' });

export const CREATE_MUTUAL_FUNDS_ORDER = funds.query(
  'createMutualFundsTradeOrder',
  { params: 'JSON!' },
  { writes: true },
);
export const GET_MANDATE_LINK_READY_STATUS = funds.query('getMandateLinkReadyStatus', { params: 'JSON' });
export const IS_KRA_CHECK = funds.query('isKRADone');
export const LIST_MANDATES = funds.query('listMandates', { params: 'JSON' });
export const MF_EXPLORE_FUNDS = funds.query('getMFExploreFunds', { params: 'JSON' });
export const MF_KYC_INVESTOR_DETAILS = funds.query('getMFInvestorAndKYCData', { params: 'JSON' });
export const MF_KYC_STATES = funds.query('getMFKYCStatus');
export const MF_SIGNATURE_TOKEN = funds.query('getSignatureTokenForKyc');

export const CANCEL_SIP_ORDER = funds.mutation('CancelMutualfundSipOrder', {
  order_id: 'String!',
  consent_ids: 'JSON',
  params: 'JSON',
});
export const LOG_MF_WEBHOOK_EVENTS = funds.mutation('logMFWebhookEvents', { params: 'JSON!' });
export const MF_AUTHORIZE_MANDATE = funds.mutation(
  'Mutation',
  { mandate_id: 'Int!', params: 'JSON' },
  { root: 'authorizeMandate' },
);
export const MF_CREATE_MANDATE = funds.mutation(
  'Mutation',
  { bank_number: 'Int!', params: 'JSON' },
  { root: 'createMandate' },
);
export const MF_EXIT_LOAD = funds.mutation('GetExitLoadMF', {
  orderType: 'String!',
  operation: 'String!',
  scheme: 'String!',
  amount: 'Float!',
  params: 'JSON',
});
export const MUTUAL_FUND_CONSENT_SUBMISSION = mutation('submitMFUserConsent', { params: 'JSON!' });
export const RISK_PROFILE = mutation('Mutation', { params: 'JSON!' }, { root: 'saveRiskProfile' });
export const SAVE_USER_CONSENT_RISK_PROFILE = mutation(
  'Mutation',
  { params: 'JSON' },
  { root: 'saveUserConsentRiskProfile' },
);
export const SUBMIT_MF_KYC_DATA = funds.mutation('SubmitMFKycData', { data: 'JSON!' });
export const SUBMIT_MF_TOS = funds.mutation('Mutation', { params: 'JSON!' }, { root: 'saveMFTosData' });
export const UPDATE_MANDATE_CALLBACK = funds.mutation(
  'Mutation',
  { mandate_id: 'Int!', callback_status: 'String!', failure_reason: 'String!', params: 'JSON' },
  { root: 'updateMandateCallback' },
);
export const UPDATE_MF_KYC_DATA = funds.mutation('UpdateMFKycData', { data: 'JSON!' });
export const UPDATE_MF_KYC_EVENT = funds.mutation('updateMFKycWebhook', { params: 'JSON!' });
