/*
 * Builds the page of one asset from its symbol: a traded coin, a coin that is only announced, a US
 * stock, or nothing known. For a traded coin, small builders each give one part of the page, from
 * the user's holding to the news, and `assetPage` puts them in order. The other cases replace that
 * content but keep the same frame, with the follow-up actions first and the button for the bottom
 * last. The remaining entries serve the open page with the number of waiting orders, the market
 * depth, the user's state and warnings about suspended coins.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { byAmount, line, notice, open, section, strong, tile } from '../../parts';
import { type Area, type Caller, signedIn } from '../../server/area';
import { changeOver, figuresOf, historyOf } from '../../world/history';
import { identityOf } from '../../world/identity';
import {
  announced,
  type Coin,
  coinBySymbol,
  coins,
  DAY,
  inWords,
  marketCap,
  rankOf,
  roughly,
  rupees,
} from '../../world/market';
import { ordersOf } from '../../world/orders';
import { chance } from '../../world/random';
import { toNextStep } from '../kyc/missing';
import { usStockPage } from '../stocks/usStock';
import { earnStrip, toSending } from '../trading/ways';
import { depth, depthFeed } from './depth';
import { news } from './news';

/**
 * The parameters that open the order form for buying this coin. `nextSteps` uses them twice, the
 * second time with `skipRiskometer` added, so that the notice about the risk is not shown again.
 */
const pad = (symbol: string) => ({
  page: 'TRADE_FORM_V2',
  pageName: 'TRADE_FORM_V2',
  pageTenant: 'CRYPTO',
  mode: 'BUY',
  symbol,
});

/** How the app goes on after it has told of the risk, and after the user has told where they live. */
const nextSteps = (symbol: string) =>
  node('pageCallBackActions', {
    callAPI: { action: 'push', params: { page: 'DYNAMIC', params: pad(symbol) } },
    callAPIBottomSheet: {
      action: 'goToPagePostValidation',
      params: { page: 'DYNAMIC', params: { ...pad(symbol), skipRiskometer: true } },
    },
  });

/**
 * The card holds no figures of its own. It is marked as REALTIME, and only the strip about earning
 * is worked out here for the caller.
 */
const holding = (coin: Coin, caller: Caller): TypedNode => ({
  type: 'portfolioInfoCard',
  attributes: { type: 'CRYPTO', noCtaMode: true, ...earnStrip(coin, caller) },
  componentIdentifier: 'portfolioInfoCard_main',
  dataFetchType: 'REALTIME',
});

/** Under what the user has of the coin. For a user who has none of it, the app itself shows a link to the orders. */
const ways = (coin: Coin): TypedNode => {
  const { symbol } = coin;
  // Two of these with `flex: 1` share the row equally.
  const half = (title: string, onClick: ActionRequest) =>
    box({ flex: 1 }, button(title, onClick, { variant: 'tertiary' }));
  // The row starts hidden and is shown by the condition on the balance. Text that is no number
  // parses to NaN, and NaN >= 0 is false, so the buttons stay hidden until a balance is there.
  return byAmount(
    `portfolioData.portfolio_balance.${symbol}.main_balance`,
    box(
      { isVisible: false, flexDirection: 'row', gap: 12, pt: 'sm' },
      half('Orders', open('ASSET_ORDERS', { symbol, assetType: 'CRYPTO' })),
      half(`Send ${symbol.toUpperCase()}`, toSending(coin)),
    ),
    '',
    { isVisible: 'parseFloat(amount) >= 0' },
  );
};

function today(coin: Coin): TypedNode {
  // The same prices are used for the opening price and passed on to `figuresOf`, so the opening,
  // the high and the low describe one and the same day. The first entry is taken as the opening,
  // so the history must not be empty.
  const prices = historyOf(coin, '1day');
  const { max_price, min_price } = figuresOf(coin, '1day', prices);
  const price = (amount: number) => rupees(amount, coin.rateDecimals);
  // The volume is made up as a share of the market cap. The key names the coin, so each coin has
  // its own draw: a chance of 0.5 gives 0.02 + 0.025, or 4.5 percent of the cap.
  return section(
    'Today',
    node('assetStatistics', {
      data: {
        open: price(prices[0]!.price),
        high: price(max_price),
        low: price(min_price),
        vol: roughly(marketCap(coin) * (0.02 + 0.05 * chance(`volume ${coin.symbol}`))),
      },
    }),
  );
}

/**
 * Each key has its label and its length in days. The calculator takes its choices from here in
 * this order, and no period may be longer than the one year of history that `returns` loads.
 */
const PERIODS = { '1Y': ['1 year', 365], '6M': ['6 months', 182], '1M': ['1 month', 30] } as const;

function returns(coin: Coin): TypedNode {
  // One year of prices is enough for all three periods, since `changeOver` is given the number of
  // days to look at. The keys of `returns` and of `sortKeyList` come from the same object and so
  // always match.
  const year = historyOf(coin, '1year');
  return section(
    'What if?',
    node('cryptoReturnsCalculator', {
      pillTypeList: [],
      sortKeyList: Object.entries(PERIODS).map(([key, [label]]) => ({ key, label })),
      returns: Object.fromEntries(
        Object.entries(PERIODS).map(([key, [, days]]) => [key, changeOver(year, days)]),
      ),
      currency: '₹',
      inputLabel: 'Had you invested',
      pillLabel: 'Over the past',
      returnsLabel: 'It would be worth',
      footer: { title: 'It would be worth' },
      coinSymbol: coin.symbol,
    }),
  );
}

const about = (coin: Coin): TypedNode =>
  section(
    `About ${coin.name}`,
    tile(
      line('Market rank', `${rankOf(coin)} of ${coins.length}`),
      line('Market cap', roughly(marketCap(coin))),
      line('Circulating supply', inWords(coin.supply)),
    ),
  );

/**
 * A sheet that is part of every asset page. It is found by its name, so whatever opens it must use
 * `ltpInfoBottomSheet`.
 */
const lastPrice: TypedNode = {
  type: 'bottomSheet',
  attributes: { name: 'ltpInfoBottomSheet' },
  subComponents: notice('Last traded price', 'The price at which this coin was last traded.', 'Got it'),
};

/**
 * The bottom button when the symbol is not known at all.
 */
const toMarket = button('See the market', open('MARKET'));

/**
 * `assetPage` sends this only for coins marked as risky; the others get an empty object.
 */
const risk = ({ name }: Coin) => ({
  coin_risk_status: 'high',
  pages: [
    {
      title: `${name} is very risky`,
      description: 'Few people trade it. Its price can halve in a day, and you may not find a buyer.',
    },
    {
      title: 'What can you do?',
      description: 'Invest only what you can afford to lose, and spread it across several coins.',
    },
  ],
});

interface AssetParams {
  /**
   * The symbol arrives as a list, of which only the first entry is used.
   */
  params?: { symbol?: readonly string[] };
}

function assetPage({ params = {} }: AssetParams, caller: Caller) {
  // An absent or empty list opens the page of btc.
  const [symbol = 'btc'] = params.symbol ?? [];
  const coin = coinBySymbol.get(symbol);
  // A traded coin wins over an announced one. `listing` is set for both, so it tells whether the
  // symbol is a coin at all, while `coin` tells whether it can be traded.
  const listing = coin ?? announced.find((each) => each.symbol === symbol);
  // The stock is looked up only when no traded coin has this symbol.
  const stock = coin ? undefined : usStockPage(symbol, caller);
  // The last node of a stock page is its bottom button, so it is cut off here and put back at the
  // end of the components. Of three nodes, the first two become content and the third comes after
  // the sheet. Without a stock, a short message stands in, worded by whether the coin is
  // announced.
  const content = coin
    ? [
        holding(coin, caller),
        ways(coin),
        box({ height: 32 }),
        today(coin),
        depth(coin),
        // no returns for a coin that was listed today
        ...(coin.since ? [] : [returns(coin)]),
        about(coin),
        text(`${coin.name} in the news`, { variant: 'header4', weight: 700, mb: 'sm' }),
        news,
      ]
    : (stock?.slice(0, -1) ?? [
        box(
          { alignItems: 'center', gap: 8, py: 'xl' },
          strong(listing ? `${listing.name} is coming soon` : 'We could not find this coin'),
          note(
            listing
              ? 'Set a price alert, and we will tell you when trading starts.'
              : 'Look for another coin in the market.',
            { textAlign: 'center' },
          ),
        ),
      ]);
  // `nextSteps` has to be among the components because it tells the app how to go on after the
  // risk and the questions. The last place belongs to the button: that of the stock, else the next
  // step to trade for a coin, else the way to the market.
  return {
    pageLayout: {
      exptag: 'default',
      components: [
        nextSteps(symbol),
        ...content,
        lastPrice,
        stock?.at(-1) ?? (listing ? toNextStep(signedIn(caller), ' to trade') : toMarket),
      ],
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
    getTradePendingOrderCount: ({ symbol = '' }: { symbol?: string }, caller) => {
      // Orders are matched by the name of the coin, as their title is compared here and not a
      // symbol. Closed orders do not count.
      const name = coinBySymbol.get(symbol)?.name;
      return {
        count: ordersOf(signedIn(caller)).filter(({ title, isOpen }) => isOpen && title === name).length,
      };
    },
  },
  feeds: { fetchMarketDepth: depthFeed },
  rest: {
    'PUT /api/v1/kyc/set_and_track_users_state': (
      { verified_state }: { verified_state?: string },
      caller,
    ) => {
      // The state is kept as it was sent, on the same identity that other areas read. If none is
      // sent, it becomes empty text.
      identityOf(signedIn(caller)).state = verified_state ?? '';
      return { success: true };
    },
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
              active_till: new Date(Date.now() + DAY),
              message: `${name} is not available for trading until further notice. Your coins are safe.`,
            },
          ]),
      ),
  },
};
