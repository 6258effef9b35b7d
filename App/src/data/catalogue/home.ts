import { crypto, json, layout, type PageLayout, query } from './operation';

export const ASSET_LAYOUT = crypto.layout('getAssetLayoutV6', { params: 'AssetLayoutV6Params' });
export const CREATE_PRICE_ALERTS_LAYOUT = crypto.layout('GetCreatePriceAlertsLayout');
export const GET_ASSET_CLASS_HOME_LAYOUT = layout('getAssetClassHomeLayout', { params: 'JSON' });
export const GET_HEADER_LAYOUT = crypto.query(
  'getHeaderLayout',
  { pageName: 'String!', params: 'JSON' },
  { answer: json<{ headerPageLayout?: PageLayout }>() },
);
export const GET_HOME_LAYOUT = layout('getHomeLayoutV2', { params: 'JSON' });
export const GET_MAIN_HOME_LAYOUT = layout(
  'getMainHomeLayoutV5',
  { pageName: 'String!', params: 'JSON' },
  { select: 'pageLayout' },
);
export const GET_MARKET_LAYOUT = crypto.layout('getMarketLayout');
export const PRICE_ALERTS_LAYOUT = crypto.layout('getPriceAlertsLayout');
export const SEARCH_DATA_LAYOUT = layout('getSearchDataLayout', { params: 'JSON!' });
export const SEARCH_LAYOUT = layout('getSearchLayout', { params: 'JSON!' });

export const FETCH_COIN_DATA = crypto.query('fetchCoinData', { params: 'JSON!' });
export const FETCH_SEARCHED_ASSET_DATA = query('getSearchedAssetsV2', {
  params: 'JSON!',
  offset: 'Int',
  limit: 'Int',
});
export const FETCH_SELECTED_COIN_DATA = crypto.query(
  'getSelectedCoinData',
  { params: 'JSON' },
  { select: 'name coin_rate_precision buy_rate logo symbol' },
);
export const GET_WATCHLIST = crypto.query('getWatchlist', { params: 'JSON!' });
export const HOME_STORY_BANNERS = crypto.query('getHomeStoryBanners', { params: 'JSON' });
export const LOAD_MARKET_STATUS_DATA = crypto.query('marketStatusData', { assetType: 'String!' });

export const CREATE_PRICE_ALERT = crypto.mutation(
  'CreatePriceAlert',
  { user_uuid: 'String!', symbol: 'String!', type: 'String!', value: 'Float!' },
  { select: 'success' },
);
export const DELETE_PRICE_ALERT = crypto.mutation('DeletePriceAlert', { id: 'Int!' }, { select: 'success' });
export const TOGGLE_WATCHLIST = crypto.mutation('ToggleWatchlist', {
  symbol: 'String!',
  isDisabled: 'Boolean!',
});
export const TOGGLE_WATCHLIST_V2 = crypto.mutation('ToggleWatchlistV2', {
  symbol: 'String!',
  isDisabled: 'Boolean!',
  coinData: 'JSON',
});
export const UPDATE_RECENT_SEARCH = crypto.mutation('updateRecentSearch', { params: 'JSON!' });
