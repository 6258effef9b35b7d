/*
 * Compares figures that the sandbox gives in different places: prices, changes, ranks, balances,
 * gains, rewards, holdings and the prices of past trades. The tests put queries to the GraphQL
 * layer or call the functions of the world directly, as one of its accounts. Answers are treated
 * as loose trees and searched for records or node types, so a figure may move within a page
 * without breaking a test. Each test gets a new world, and changes to the market are taken back
 * afterwards.
 */
import assert from 'node:assert/strict';
import { afterEach, beforeEach, mock, test } from 'node:test';
import { add, divide, multiply, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { isRecord } from '@/core/records';
import { calculateForAssetV2, calculateSummary } from '@/features/portfolio/valuation/holdings';
import { graphqlCall } from './server/graphql';
import { type Account, BEGINNER, INVESTOR, LAPSED, NOT_READY, REFUSED, RETURNING } from './world/accounts';
import { fundBySymbol, navAt } from './world/funds';
import { ledgerOf } from './world/ledger';
import { coinBySymbol, coins, forgetChanges, priceOf, rateAt, setChange } from './world/market';
import { MOMENT, place, quote, settle } from './world/orders';
import { paperOf } from './world/papers';
import { rewardsOf } from './world/rewards';
import { usPriceAt, usStocks } from './world/usStocks';
import { gainOfDay, portfolioOf } from './world/wallet';
import { World } from './world/world';

// What a user reads in two places has to be the same in both. The clock stands still, so all figures are of one moment.

let world: World;
beforeEach(() => {
  // Just Date is mocked, so promises and timers run as usual. It has to happen before the world is
  // made, so that the world's own times come from the stopped clock.
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  world = new World();
});
afterEach(() => {
  mock.timers.reset();
  // setChange works on the market and takes no world, so a new World alone would not take its
  // changes back.
  forgetChanges();
});

const people = [RETURNING, NOT_READY, INVESTOR, BEGINNER, LAPSED, REFUSED];
/**
 * The imported accounts serve as a key: the one to use is the account that the current world has
 * under the same phone number. As the world is replaced before each test, this has to be called
 * inside a test.
 */
const personOf = ({ phone }: Account) => world.accounts.ofPhone(phone)!;

// biome-ignore lint/suspicious/noExplicitAny: answers are read as they come
type Body = any;

/**
 * Meant for a single field: the tests read the result as the value of that field, not under its
 * name.
 */
const ask = async (account: Account, query: string): Promise<Body> =>
  graphqlCall({ query: `{ ${query} }` }, { world, account, headers: {}, origin: '' }).answer();
const page = (name: string, params = '') => `fetchDynamicLayout(page: "${name}", params: {${params}})`;

/**
 * Gives the outer record before those inside it, in the order of the answer, which matters where a
 * test takes the first match. { a: [{ b: 1 }] } gives two records, the whole and { b: 1 }; texts
 * and numbers give none.
 */
const recordsIn = (value: Body): readonly Body[] =>
  Array.isArray(value)
    ? value.flatMap(recordsIn)
    : isRecord(value)
      ? [value, ...Object.values(value).flatMap(recordsIn)]
      : [];
/** The attributes of all nodes of a type. */
const attributesOf = (answer: Body, type: string): readonly Body[] =>
  recordsIn(answer).flatMap((each) => (each.type === type ? [each.attributes] : []));

/** The lists that show assets with their prices. */
const LISTS = [
  'getMainHomeLayoutV5(pageName: "Home")',
  'getHomeLayoutV2(params: { asset: "CRYPTO" })',
  'getHomeLayoutV2(params: { asset: "USST" })',
  'getIESTWTCombinedHome',
  'getMarketRows(params: { category: "all" })',
  'getMarketRows(params: { category: "gainers" })',
  'getMarketRows(params: { category: "losers" })',
  'getMarketRows(params: { category: "watchlist" })',
  page('START_PLAN'),
];

test('an asset has one price and one change: in all lists, on its page and at the end of its chart', async () => {
  const meera = personOf(INVESTOR);
  const told = new Map<string, Set<string>>();
  // Collects the different pairs of price and change for each symbol. Both are turned into numbers
  // first, so that a formatted price and a bare one of the same value count as one entry in the
  // set.
  const tell = (symbol: string, price: unknown, change: unknown) =>
    told.set(symbol, (told.get(symbol) ?? new Set()).add(`${parseAmount(price)}, ${Number(change)}%`));

  // recordsIn also gives records that are not rows of an asset, so those without a price or a
  // symbol are passed over.
  for (const list of LISTS)
    for (const { coinSymbol, price, percentChange } of recordsIn(await ask(meera, list)))
      if (price !== undefined && coinSymbol) tell(coinSymbol, price, percentChange);
  // Without this, lists that came back empty would pass, since the last loop would have little or
  // nothing to compare.
  assert.ok(told.size > 200);

  for (const symbol of ['btc', 'doge', ...usStocks.map((each) => each.symbol)]) {
    const chart = await ask(meera, `getGraphData(symbol: "${symbol}", range: "1day")`);
    // The last point of the chart is a text with the price before its first comma.
    tell(symbol, chart.prices.at(-1).split(',')[0], chart.change_percentage);
    for (const { price, percentChange } of attributesOf(
      await ask(meera, `getAssetLayoutV6(params: { symbol: ["${symbol}"] })`),
      'assetGraphHeader',
    ))
      tell(symbol, price, percentChange);
  }
  // A set with two entries means that two places disagree, and the message then names all the
  // figures found.
  for (const [symbol, figures] of told) assert.equal(figures.size, 1, `${symbol}: ${[...figures]}`);
});

test('what an amount would have become goes with the chart of the same time', async () => {
  for (const symbol of ['btc', 'sol', 'ada']) {
    const asset = await ask(personOf(INVESTOR), `getAssetLayoutV6(params: { symbol: ["${symbol}"] })`);
    const [{ returns }] = attributesOf(asset, 'cryptoReturnsCalculator');
    // The calculator and the chart name the same period differently, so each pair says which two
    // belong together.
    for (const [period, range] of Object.entries({ '1Y': '1year', '1M': '1month' })) {
      const chart = await ask(personOf(INVESTOR), `getGraphData(symbol: "${symbol}", range: "${range}")`);
      assert.equal(Number(returns[period]), chart.change_percentage, `${symbol}: ${period}`);
    }
  }
});

test('the home and the market agree about whether prices rise, also when only the largest coin does', async () => {
  // Bitcoin rises by 8 and all others fall by 1. Counting the coins that rise would say that the
  // market falls, yet both answers have to say that it rises.
  for (const coin of coins) setChange(coin, coin.symbol === 'btc' ? 8 : -1);
  const [{ marketStatus }] = attributesOf(await ask(personOf(BEGINNER), LISTS[0]!), 'userInvestmentInfo');
  const { data } = await ask(personOf(BEGINNER), 'marketStatusData');
  assert.deepEqual([marketStatus, data.overall_market > 0], ['UP', true]);
});

test('a coin has the same place in the list of the market and on its page, also when it has overtaken others', async () => {
  // Such a rise is meant to move the coin past others, so a place that was fixed beforehand would
  // no longer fit.
  setChange(coinBySymbol.get('doge')!, 900);
  const rows = await ask(personOf(INVESTOR), 'getMarketRows(params: { category: "all" })');
  for (const symbol of ['btc', 'doge', 'dot', 'samo']) {
    // A coin that is not in the list gives 0, for which no page has a text, so the test fails as
    // it should. The quotes in the search keep "1 of" from being found within "11 of".
    const place = 1 + rows.findIndex(({ attributes }: Body) => attributes.coinSymbol === symbol);
    const about = await ask(personOf(INVESTOR), `getAssetLayoutV6(params: { symbol: ["${symbol}"] })`);
    assert.ok(JSON.stringify(about).includes(`"${place} of ${coins.length}"`), `${symbol}: ${place}`);
  }
});

/** The user's coins as the app values them. */
function valued(account: Account) {
  // Puts the sandbox's holdings through the app's own calculation, so the tests check what a user
  // would see and not a second version of the sums.
  const { portfolio_balance, portfolio_summary } = portfolioOf(account, '');
  const coins = Object.entries(portfolio_balance).map(([symbol, held]) =>
    calculateForAssetV2(held, priceOf(coinBySymbol.get(symbol)!), symbol),
  );
  return { coins, total: calculateSummary(coins, portfolio_summary) };
}

test('the card of each coin adds up, and all cards add up to the total', () => {
  for (const user of [RETURNING, INVESTOR]) {
    const { coins, total } = valued(personOf(user));
    for (const each of coins) {
      // Value less investment has to be the profit exactly, which is why decimal functions are
      // used instead of floating point. add with a single argument brings the profit into the same
      // form as the difference.
      const invested = each.invested_value_with_fee_rounded;
      assert.equal(subtract(each.current_value, invested), add(each.profit_loss), String(each.name));
      const average = multiply(each.buy_average_price, each.total_balance);
      // the app leaves out small fractions of a rupee
      assert.ok(Math.abs(Number(subtract(average, invested))) < 0.2, `${each.name}: ${average}, ${invested}`);
    }
    // The sum has to match to the last digit, so the total may not be rounded differently from the
    // cards.
    assert.equal(add(...coins.map(({ profit_loss }) => profit_loss)), add(total.profit_loss));
  }
});

/**
 * Placing an order does not finish it. The mocked clock is moved on by MOMENT before settle, so
 * that the order is due; whoever calls this should expect the time to have changed.
 */
function buyBitcoin(account: Account) {
  const terms = { coin: coinBySymbol.get('btc')!, isSale: false, type: 'INSTANT', amount: 500 } as const;
  const order = place(account, quote(account, terms).id);
  mock.timers.tick(MOMENT);
  settle(account);
  return order;
}

test('on the day of the first purchase, the gain of the day is the whole gain', () => {
  const kabir = personOf(BEGINNER);
  buyBitcoin(kabir);
  const gain = Number(valued(kabir).total.profit_loss);
  // Right after buying for 500 rupees, the user is down by 1 to 3 rupees, or 0.2 to 0.6 percent. A
  // gain of 0 would mean that the costs of the purchase are missing.
  assert.ok(gain < -1 && gain > -3, `${gain}`);
  assert.equal(gainOfDay(kabir).amount.toFixed(2), gain.toFixed(2));
});

test('a new user is rewarded for what they have done, and asked for a rating once, after the third trade', async () => {
  const kabir = personOf(BEGINNER);
  // A function, so that the rewards are read anew after the trades.
  const reasons = () => rewardsOf(kabir).map(({ reason }) => reason);
  assert.deepEqual(reasons(), ['Your first deposit']);
  const asked = [];
  // The fourth trade shows that the question does not come back. The result page is asked for
  // right after each purchase, while the count of trades still fits.
  for (let trade = 1; trade <= 4; trade++) {
    const { id } = buyBitcoin(kabir);
    const result = `getTradeLayout(pageName: "TradeFeedback", apiData: { order_id: "${id}" })`;
    asked.push(attributesOf((await ask(kabir, result)).components, 'showNps')[0].isVisible);
  }
  assert.deepEqual(asked, [false, false, true, false]);
  // Four trades bring one reward, because just the first of them counts.
  assert.deepEqual(reasons(), ['Your first deposit', 'Your first trade']);
});

test('everybody has the same balance on all pages about money', async () => {
  for (const user of people) {
    const account = personOf(user);
    // The portfolio's figures are the measure for the cards of the three other pages.
    const { inr_free_balance: free, inr_blocked_balance: aside } = (await ask(account, 'fetchPortfolioAPIv2'))
      .portfolio_summary;
    const cards = await Promise.all(
      ['getWalletPageLayoutV4', 'getAddMoneyLayout', 'getWithdrawalLayout'].map(async (each) =>
        attributesOf(await ask(account, each), 'currentBalanceCard'),
      ),
    );
    // Promise.all keeps the order of the queries, so the first card is that of the wallet page.
    // Its blocked balance is compared too; on the other pages, just the free one is.
    const [wallet] = cards.flat();
    assert.deepEqual([wallet.balance, wallet.lockedBalance], [free, aside], user.firstName);
    for (const { balance } of cards.flat()) assert.equal(balance, free, user.firstName);
  }
});

test('what the investor holds is told alike in the portfolio and on the page of the stock, share or fund', async () => {
  const meera = personOf(INVESTOR);
  // Each key is the query for a portfolio, and its value makes the query for the page of one
  // holding in it.
  const pages = {
    fetchUSStocksPortfolioAPI: (symbol: string) => `getAssetLayoutV6(params: { symbol: ["${symbol}"] })`,
    fetchIEPortfolioAPIv2: (symbol: string) => page('IE_ASSET', `symbol: "${symbol}"`),
    fetchMutualFundPortfolioAPI: (symbol: string) =>
      `getMutualFundsAssetLayout(params: { symbol: "${symbol}" })`,
  };
  for (const [portfolio, pageOf] of Object.entries(pages))
    for (const held of (await ask(meera, portfolio)).portfolio_balance) {
      // a contract leads to the page of its share, and the one of a symbol with a dot leads to the portfolio
      if (held.portfolio_type || held.symbol.includes('.')) continue;
      // The page is searched as text, wherever the figure stands. The quotes around it demand the
      // complete value, so "₹100" is not found within "₹1,100" or "₹100.50".
      const words = JSON.stringify(await ask(meera, pageOf(held.symbol)));
      assert.ok(words.includes(`"${held.current_value_formatted}"`), held.name);
      if (held.main_balance) assert.ok(words.includes(`"${held.main_balance}"`), held.name);
    }
});

test('each earlier trade had the price that the chart shows for its day', () => {
  // The keys are the asset classes of the ledger, so each trade finds the price function of its
  // own market.
  const priceThen = {
    CRYPTO: (symbol: string, at: number) => rateAt(coinBySymbol.get(symbol)!, at),
    USST: (symbol: string, at: number) => usPriceAt(usStocks.find((each) => each.symbol === symbol)!, at),
    INDIAN_STOCKS: (symbol: string, at: number) => paperOf(symbol)!.price(at),
    MUTUAL_FUNDS: (symbol: string, at: number) => navAt(fundBySymbol.get(symbol)!, at),
  };
  for (const user of [RETURNING, INVESTOR])
    for (const { assetClass, symbol, quantity, amount, at } of ledgerOf(personOf(user))) {
      // Amount divided by quantity is the price paid for one unit, which may differ from the chart
      // by less than 0.1 percent. 1,000 for 4 units is 250 each; against a chart price of 250.2
      // the ratio is 0.9992, which is near enough.
      const ratio = Number(divide(amount, quantity)) / priceThen[assetClass](symbol, at);
      assert.ok(Math.abs(ratio - 1) < 0.001, `${user.firstName}, ${symbol}: ${ratio}`);
    }
});
