import { ApolloLink, type OperationVariables } from '@apollo/client';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { store } from '@/data/store/store';

/** Pages that several operations share. */
const pages: Record<string, string> = {
  CryptoReports: 'reportsCrypto',
  Profile: 'profile',
  Reports: 'reports',
  TDSCertificate: 'tDSCertificateCrypto',
  TradeFeedback: 'tradeFeedback',
  TradeInput: 'trade',
  TradeLimit: 'tradeLimit',
  TradePreview: 'tradePreview',
};

type PageKey = (params: AnyRecord, variables: OperationVariables) => unknown;

const byPage: PageKey = (_, { pageName }) => own(pages, pageName);
const byAsset: PageKey = ({ assetType }) => own({ CRYPTO: 'assetCrypto', USST: 'assetUSST' }, assetType);

/** The key under which the experiments for an operation's layout are found. */
const keys: Record<string, PageKey> = {
  fetchDynamicLayout: ({ pageMapper }) => pageMapper,
  getAllLayout: byPage,
  getAllRewards: () => 'rewards',
  getAssetLayoutV5: byAsset,
  getAssetLayoutV6: byAsset,
  getCryptoBytesLayoutV2: () => 'learnConfig',
  getHomeLayout: ({ asset }) => (asset === 'MF' ? 'MFHome' : 'homeCrypto'),
  getLayout: (params, variables) => {
    const { asset, isUSStockEnabled: all } = params;
    switch (variables.pageName) {
      case 'Home':
        return asset === 'USST' ? 'homeUSST' : all ? 'mainhome' : 'homeCrypto';
      case 'market':
        return all ? 'market' : 'marketCrypto';
      case 'Support':
        return all ? 'support' : 'supportWithCrypto';
      default:
        return byPage(params, variables);
    }
  },
  getMainHomeLayoutV5: ({ isUSStockEnabled, isMutualFundsEnabled, isFixedDepositEnabled }) =>
    isUSStockEnabled || isMutualFundsEnabled || isFixedDepositEnabled ? 'home' : 'homeCrypto',
  getPriceAlertsLayout: () => 'priceAlerts',
  getProfileLayoutV5: () => 'profile',
  getRewardList: () => 'rewards',
  getSearchDataLayout: () => 'search_data',
  getSearchLayout: () => 'search',
  getSupportArticles: () => 'supportArticles',
  getSupportSubTopics: () => 'supportSubTopics',
  getSupportTopics: (_, { topicsType }) => (topicsType ? 'supportTopicsWithSwitch' : 'supportTopics'),
  getTradeLayout: byPage,
  getTradeLoaderLayout: () => 'loaderTrade',
  PortfolioQuery: (_, { extraParams }) => (extraParams?.isUSStockEnabled ? 'portfolio' : 'portfolioCrypto'),
};

/** Adds the parameters of the experiments that the user takes part in. The caller's own parameters win. */
export const experiments = new ApolloLink((operation, forward) => {
  const { variables } = operation;
  const keyOf = own(keys, operation.operationName);
  if (keyOf) {
    const params = isRecord(variables.params) ? variables.params : {};
    const given = Object.entries(params).filter(([, value]) => value !== undefined);
    // the experiment service may have answered nothing
    const added = own(store.getState().user.xpData ?? {}, keyOf(params, variables));
    operation.variables = { ...variables, params: { ...added, ...Object.fromEntries(given) } };
  }
  return forward(operation);
});
