import { crypto, layout, query } from './operation';

export const TRADE_PAGE = {
  pageName: 'String!',
  symbol: 'String!',
  mode: 'String!',
  orderType: 'String',
  selectedOrderType: 'String',
  depositCoin: 'String',
  destinationCoin: 'String',
  depositCoinAmount: 'Float',
  destinationCoinAmount: 'Float',
  limitPrice: 'Float',
  currentPrice: 'Float',
  expiryPeriod: 'Int',
  startDate: 'Int',
  disclaimerData: 'JSON',
  offerReferenceId: 'String',
  apiData: 'JSON',
  feeObj: 'fees',
  tdsFeeText: 'String',
  feeText: 'String',
  maxValue: 'Float',
  minValue: 'Float',
  icon: 'String',
  totalTradeCount: 'Int',
  availableAmount: 'Float',
  redeemableAmount: 'String',
  params: 'JSON',
} as const;
const ORDER = {
  depositCoin: 'String!',
  offerReferenceId: 'String!',
  destinationCoin: 'String!',
  depositCoinAmount: 'Float!',
} as const;
/**
 * An order also carries what the page with its result asks for. These are names, not the fields of `ORDER`: the app has
 * to warn if one kind of order does not declare a new field.
 */
const besides = [
  'depositCoin',
  'depositCoinAmount',
  'destinationCoin',
  'destinationCoinAmount',
  'mode',
  'orderType',
  'pageName',
  'symbol',
];

export const GET_STAKING_ONBOARDING_LAYOUT = layout('getStakingOnboardingLayoutV2', { params: 'JSON' });
export const LOADER_LAYOUT = crypto.layout('getTradeLoaderLayout');
export const STAKING_BUY_LAYOUT = crypto.layout('getStakingBuyLayout');
// takes the stake that the user confirmed: sent twice, it could lock the amount twice
export const STAKING_FEEDBACK = crypto.layout('getStakingFeedback', { data: 'JSON!' }, { writes: true });
export const STAKING_MANAGE = crypto.layout('getManageStakingLayout', { percentage: 'Int' });
export const STAKING_ONBOARDING = crypto.layout('getStakingOnBoardLayout');
export const STAKING_SELECTION = crypto.layout('getStakingSelectLayout');
export const TRADE_INPUT_LAYOUT = layout('getTradeInputData', TRADE_PAGE);
export const TRADE_LAYOUT = layout('getTradeLayout', TRADE_PAGE, {
  // the pages of an order hand over the parameters of their routes
  besides: ['details', 'eventDetails', 'pageQuery', 'stakingData', 'stateIdentifiers'],
});

export const FETCH_MIN_MAX_CONFIG = crypto.query('FetchMinMaxConfig', {
  coin: 'String!',
  isBuyType: 'Boolean!',
});
export const FIXED_RATE_OFFER_SIP = crypto.query(
  'fixedRateOfferSIP',
  {
    depositCoin: 'String!',
    destinationCoin: 'String!',
    depositCoinAmount: 'Float!',
    interval: 'String!',
    intervalUnit: 'Float!',
  },
  { as: { intervalUnit: 'interval_unit' } },
);
export const GET_CRYPTO_WALLET = crypto.query('getCryptoWalletDetails', { currency: 'String!' });
export const GET_MAX_TRADED_AMOUNT = query('getMaxTradedAmount', { params: 'JSON' });
export const GET_STAKING_DATA = crypto.query('getStakingData');
export const MANAGE_LIST = crypto.query('getManageList');
export const TRADE_POLLING = crypto.query('tradePollingV2', { params: 'JSON' });
export const VALIDATE_ADDRESS = crypto.query('validateAddress', { params: 'ValidateAddressInput' });

export const ADD_CRYPTO_WALLET = crypto.mutation('AddCryptoWalletAddress', {
  address: 'String!',
  addressTag: 'String',
  userLabel: 'String!',
  currency: 'String!',
});
export const CREATE_LIMIT_ORDER = crypto.mutation(
  'createLimitOrder',
  { offerReferenceId: 'String!' },
  { besides },
);
export const CREATE_ORDER_V2 = crypto.mutation('CreateOrderV2', ORDER, { besides });
export const CREATE_SIP_ORDER = crypto.mutation(
  'CreateSIPOrder',
  {
    offerReferenceId: 'String!',
    depositCoin: 'String',
    destinationCoin: 'String',
    depositCoinAmount: 'Float',
  },
  { besides },
);
export const CREATE_TRADE = crypto.mutation('CreateTrade', ORDER, {
  select: 'success data { status } code msg mType',
  besides,
});
export const DELETE_CRYPTO_WALLET = crypto.mutation('DeleteCryptoAddress', {
  user_label: 'String!',
  user_crypto_withdrawal_address_uuid: 'String!',
});
export const FETCH_OFFER_DETAILS = crypto.mutation(
  'FixedRateOffer',
  { depositCoin: 'String!', destinationCoin: 'String!', depositCoinAmount: 'Float!' },
  {
    select: `data {
      offerReferenceId rate depositCoin depositCoinAmount destinationCoinAmount
      ovd_actual_fee fee_discount_percentage fee_after_discount forceRefreshAfterInSec
    }`,
  },
);
export const PREVIEW_STAKING = crypto.mutation('GetStakingPreview', { data: 'JSON!' });
export const UNLOCK_STAKING = crypto.mutation('UnLockStakingItem', { data: 'JSON!' });
export const WITHDRAW_CRYPTO = crypto.mutation(
  'WithdrawCrypto',
  {
    currency: 'String!',
    amount: 'Float!',
    expectedWithdrawalFee: 'Float!',
    userCryptoWithdrawalAddressUuid: 'String!',
    purposeOfWithdrawal: 'String!',
    userBankAccountUUID: 'String!',
  },
  {
    root: 'withdrawCryptoV1',
    as: {
      expectedWithdrawalFee: 'expected_withdrawal_fee',
      userCryptoWithdrawalAddressUuid: 'user_crypto_withdrawal_address_uuid',
      purposeOfWithdrawal: 'purpose_of_withdrawal',
      userBankAccountUUID: 'bank_account_uuid',
    },
  },
);
