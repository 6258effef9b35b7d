import type { Area } from '../../server/area';
import { changes } from '../../world/feed';
import { sharePrices } from '../../world/shares';
import { usPriceOf, usStocks } from '../../world/usStocks';
import { account } from './account';
import { shareGraph } from './charts';
import { indian } from './indian';
import { options } from './options';
import { usMoney } from './usMoney';
import { usOrders } from './usOrders';
import { usStockRow } from './usStock';

type Stocks = readonly string[];
const listed = (symbols: Stocks) => usStocks.filter(({ symbol }) => symbols.includes(symbol));

/** US stocks, and the sign-in at the broker of Indian shares, which the app renews in the background. */
const common: Area = {
  operations: {
    getIEAssetgraphData: shareGraph,
    getUsStocks: ({ params = {} }: { params?: { usStockSymbols?: Stocks } }, { origin }) =>
      listed(params.usStockSymbols ?? []).map((stock) => usStockRow(stock, origin)),
    fetchUsStockPriceData: ({ usStockSymbols = [] }: { usStockSymbols?: Stocks }) =>
      listed(usStockSymbols).map((stock) => usPriceOf(stock)),
  },
  feeds: {
    // keeps the entry "state_ie_asset_prices" up to date
    fetchIESharePrices: (_, __, ended) => changes(sharePrices, ended),
    fetchUSStockPrices: async function* ({ coinSymbols = [] }: { coinSymbols?: Stocks }, _, ended) {
      const prices = () =>
        Object.fromEntries(listed(coinSymbols).map((stock) => [stock.symbol, usPriceOf(stock)]));
      for await (const news of changes(prices, ended)) yield Object.values(news);
    },
  },
  rest: {
    'POST /ie/ovdservices-market/Init/Base/1.0.0': () => ({ response: { data: { appID: 'ie1' } } }),
    'POST /ie/auth/api/v1/Authenticate/1.0.0': () => ({
      value: 'success',
      message: { access_token: 'broker' },
    }),
    'POST /ie/auth/api/v1/UpdateAccessToken/1.0.0': () => ({}),
  },
};

export const stocks: readonly Area[] = [common, account, indian, options, usMoney, usOrders];
