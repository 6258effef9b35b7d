import { crypto, indianStocks, subscription } from './operation';

export const GET_GRAPH_DATA = crypto.query('getGraphData', {
  symbol: 'String',
  type: 'String',
  range: 'String',
  isLTP: 'Boolean',
});
export const FETCH_US_STOCK_PRICES = crypto.query('fetchUsStockPriceData', { usStockSymbols: '[String]' });
export const GET_IE_ASSET_GRAPH_DATA = indianStocks.query('getIEAssetgraphData', { params: 'JSON!' });

export const FETCH_ALL_COIN_PRICES = subscription('fetchAllCoinPrices', { params: 'JSON!' });
export const FETCH_BOOST_FUTURE_PRICES = subscription('fetchBoostFuturesPrices', { params: 'JSON!' });
export const LOAD_USSTOCK_REALTIME_DATA = subscription('FetchUSStockPrices', { coinSymbols: '[String]' });
