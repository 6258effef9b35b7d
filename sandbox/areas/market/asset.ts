import type { TypedNode } from '@/core/layout';
import { abbreviate } from '@/core/money/format';
import { box, button, node, note, text } from '@/core/nodes';
import { line, notice, open, pictureAt, pills, section, strong, tile } from '../../parts';
import { type Area, type Caller, signedIn, webPage } from '../../server/area';
import { figuresOf, historyOf } from '../../world/history';
import {
  announced,
  type Coin,
  coinBySymbol,
  coins,
  DAY,
  grouped,
  marketCap,
  rateAt,
} from '../../world/market';
import { ordersOf } from '../../world/orders';
import { chance } from '../../world/random';
import { residenceOf } from '../../world/residence';
import { type UsStock, usPriceOf, usStocks } from '../../world/usStocks';
import { stockHolding } from '../stocks/holding';
import { earnStrip, send } from '../trading/ways';

const pad = (symbol: string) => ({
  page: 'TRADE_FORM_V2',
  pageName: 'TRADE_FORM_V2',
  pageTenant: 'CRYPTO',
  mode: 'BUY',
  symbol,
});

/** How the app goes on after it has told of the risk, and after the user has told where he lives. */
const nextSteps = (symbol: string) =>
  node('pageCallBackActions', {
    callAPI: { action: 'push', params: { page: 'DYNAMIC', params: pad(symbol) } },
    callAPIBottomSheet: {
      action: 'goToPagePostValidation',
      params: { page: 'DYNAMIC', params: { ...pad(symbol), skipRiskometer: true } },
    },
  });

const holding = (coin: Coin): TypedNode => ({
  type: 'portfolioInfoCard',
  attributes: { type: 'CRYPTO', ...earnStrip(coin) },
  componentIdentifier: 'portfolioInfoCard_main',
  dataFetchType: 'REALTIME',
});

function today(coin: Coin): TypedNode {
  const prices = historyOf(coin, '1day');
  const { max_price, min_price } = figuresOf(coin, '1day', prices);
  const price = (amount: number) => grouped(amount, coin.rateDecimals);
  return section(
    'Today',
    node('assetStatistics', {
      data: {
        open: price(prices[0]!.price),
        high: price(max_price),
        low: price(min_price),
        vol: Math.round(marketCap(coin) * (0.02 + 0.05 * chance(`volume ${coin.symbol}`))),
      },
    }),
  );
}

/** Five steps away from the price on one side, with what is offered at each. */
function side(coin: Coin, direction: 1 | -1) {
  const levels = [1, 2, 3, 4, 5].map((step) => {
    const price = rateAt(coin) * (1 + direction * step * 0.0006);
    const qty = ((2 + 8 * chance(`${coin.symbol} ${direction * step}`)) * 100_000) / price;
    return { price: grouped(price, coin.rateDecimals), qty };
  });
  const decimals = Math.min(4, coin.quantityDecimals);
  return {
    levels: levels.map((level) => ({ ...level, qty: grouped(level.qty, decimals) })),
    total: grouped(
      levels.reduce((sum, { qty }) => sum + qty, 0),
      decimals,
    ),
  };
}

function depth(coin: Coin): TypedNode {
  const [bid, ask] = [side(coin, -1), side(coin, 1)];
  return section(
    'Market depth',
    node('marketDepth', {
      bid: bid.levels,
      ask: ask.levels,
      totBuyQty: bid.total,
      totSellQty: ask.total,
    }),
  );
}

const PERIODS = { '1Y': ['1 year', 365], '6M': ['6 months', 182], '1M': ['1 month', 30] } as const;

const returns = (coin: Coin): TypedNode =>
  section(
    'What if?',
    node('cryptoReturnsCalculator', {
      pillTypeList: [],
      sortKeyList: Object.entries(PERIODS).map(([key, [label]]) => ({ key, label })),
      returns: Object.fromEntries(
        Object.entries(PERIODS).map(([key, [, days]]) => [
          key,
          (100 * (rateAt(coin) / rateAt(coin, Date.now() - days * DAY) - 1)).toFixed(2),
        ]),
      ),
      currency: '₹',
      inputLabel: 'Had you invested',
      pillLabel: 'Over the past',
      returnsLabel: 'It would be worth',
      footer: { title: 'It would be worth' },
      coinSymbol: coin.symbol,
    }),
  );

const about = (coin: Coin): TypedNode =>
  section(
    `About ${coin.name}`,
    tile(
      line('Place in the market', `${coins.indexOf(coin) + 1} of ${coins.length}`),
      line('Worth of all coins', abbreviate(marketCap(coin), { currency: 'INR' })),
      line('Coins in use', grouped(coin.supply, 0)),
    ),
  );

/** The app itself says of which coin. */
const news: TypedNode = {
  ...node('listContainer'),
  dataFetchType: 'DYNAMIC',
  dataFetchDetails: { query: 'getAssetCryptoBytes', params: {} },
};

const HEADLINES = ['What moved % this week', '% for beginners', 'Five questions about %, answered'];

function articles(
  { params = {} }: { params?: { symbol?: string } },
  { origin }: Caller,
): readonly TypedNode[] {
  const { name = 'Crypto' } = coinBySymbol.get(params.symbol ?? '') ?? {};
  return HEADLINES.map((headline, i) => {
    const title = headline.replace('%', name);
    const webURL = `${origin}/news?title=${encodeURIComponent(title)}`;
    return node('newsCard', {
      variant: 'horizontal',
      title,
      author: 'Orvanta Learn',
      passedTime: `${i + 2} hours ago`,
      image: pictureAt(origin, `news_${i + 1}`),
      borderRadiusTop: i === 0,
      borderRadiusBottom: i === HEADLINES.length - 1,
      actions: { onClick: open('GENERIC_WEBVIEW', { webURL, title: 'News' }) },
    });
  });
}

const lastPrice: TypedNode = {
  type: 'bottomSheet',
  attributes: { name: 'ltpInfoBottomSheet' },
  subComponents: notice('Last traded price', 'What somebody has just paid for this coin.', 'Got it'),
};

const toMarket = button('See the market', open('MARKET'));
const verify = button('Verify your identity to trade', open('KYC'));

const risk = ({ name }: Coin) => ({
  coin_risk_status: 'high',
  pages: [
    {
      title: `${name} is very risky`,
      description:
        'Few people trade it. Its price can halve within a day, and you may find nobody who buys it.',
    },
    {
      title: 'What can you do?',
      description: 'Invest only what you can spare, and spread it over several coins.',
    },
  ],
});

/** For who has no shares of it. */
const share = (stock: UsStock) =>
  box(
    { gap: 24, pt: 'xl' },
    node('assetGraphHeader', {
      title: stock.name,
      price: `$${usPriceOf(stock).asset_price.toFixed(2)}`,
      isHighLowVisible: false,
    }),
    note(`You have no shares of ${stock.name}.`, { textAlign: 'center' }),
  );

interface AssetParams {
  params?: { symbol?: readonly string[] };
}

function assetPage({ params = {} }: AssetParams, caller: Caller) {
  const [symbol = 'btc'] = params.symbol ?? [];
  const coin = coinBySymbol.get(symbol);
  const listing = coin ?? announced.find((each) => each.symbol === symbol);
  const company = usStocks.find((each) => each.symbol === symbol);
  const stock = coin ? undefined : (stockHolding(symbol, caller) ?? (company && share(company)));
  const content = coin
    ? [
        holding(coin),
        box({ py: 'lg' }, pills(send(coin))),
        today(coin),
        depth(coin),
        // a coin of today has gained nothing last year
        ...(coin.since ? [] : [returns(coin)]),
        about(coin),
        text(`${coin.name} in the news`, { variant: 'header4', weight: 700, mb: 'sm' }),
        news,
      ]
    : [
        stock ??
          box(
            { alignItems: 'center', gap: 8, py: 'xl' },
            strong(listing ? `${listing.name} comes soon` : 'We do not know this coin'),
            note('Set a price alert, and we tell you when it is traded.', { textAlign: 'center' }),
          ),
      ];
  return {
    pageLayout: {
      exptag: 'default',
      components: [nextSteps(symbol), ...content, lastPrice, stock ? toMarket : verify],
    },
    riskoMeter: coin?.isRisky ? risk(coin) : {},
    logServiceEvent: {
      assetHeader: { name: 'Watchlist Star Clicked' },
      assetPortfolio: { name: 'Holding Shown' },
    },
  };
}

/** The page of a coin, and what it asks for. */
export const asset: Area = {
  operations: {
    getAssetLayoutV6: assetPage,
    getAssetCryptoBytes: articles,
    getTradePendingOrderCount: ({ symbol = '' }: { symbol?: string }, caller) => {
      const name = coinBySymbol.get(symbol)?.name;
      return {
        count: ordersOf(signedIn(caller)).filter(({ title, isOpen }) => isOpen && title === name).length,
      };
    },
  },
  rest: {
    'PUT /api/v1/kyc/set_and_track_users_state': (
      { verified_state }: { verified_state?: string },
      caller,
    ) => {
      residenceOf(signedIn(caller)).state = verified_state ?? '';
      return { success: true };
    },
    'GET /news': ({ title = 'News' }: { title?: string }) =>
      webPage(
        'News',
        `<h1></h1><p>There is more to read here in the real app.</p>
<script>document.querySelector('h1').textContent=${JSON.stringify(title).replaceAll('<', '\\u003c')}</script>`,
      ),
  },
  documents: {
    'fe_warnings/TRADE': () =>
      Object.fromEntries(
        coins
          .filter(({ isSuspended }) => isSuspended)
          .map(({ symbol, name }) => [
            `${symbol.toUpperCase()}_INR`,
            {
              is_active: true,
              active_till: Date.now() + DAY,
              message: `${name} is not traded until further notice. Your coins are safe.`,
            },
          ]),
      ),
  },
};
