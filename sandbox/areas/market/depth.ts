import type { TypedNode } from '@/core/layout';
import { add } from '@/core/money/decimal';
import { abbreviate } from '@/core/money/format';
import { fed, node } from '@/core/nodes';
import { section } from '../../parts';
import type { Feed } from '../../server/area';
import { changes } from '../../world/feed';
import { type Coin, coinBySymbol, grouped } from '../../world/market';
import { rateFor } from '../../world/orders';
import { chance } from '../../world/random';

const LEVELS = [0, 1, 2, 3, 4];
/** The distance between two levels, as a part of the price. */
const STEP = 0.0006;

/** The offers on one side. The user can trade at the best one. */
function side(coin: Coin, isAsk: boolean) {
  const best = rateFor(coin, !isAsk);
  const moment = Math.floor(Date.now() / 2000);
  const levels = LEVELS.map((level) => {
    const price = best * (1 + (isAsk ? 1 : -1) * level * STEP);
    const place = `${coin.symbol} ${isAsk} ${level}`;
    const worth = (2 + 8 * chance(place)) * (0.8 + 0.4 * chance(`${place} ${moment}`)) * 100_000;
    return { price: grouped(price, coin.rateDecimals), quantity: worth / price };
  });
  // from 1,00,000 coins on, decimals do not matter
  const short = (quantity: number) =>
    quantity < 100_000 ? grouped(quantity, Math.min(4, coin.quantityDecimals)) : abbreviate(quantity);
  return {
    levels: levels.map(({ price, quantity }) => ({ price, qty: short(quantity) })),
    total: short(Number(add(...levels.map(({ quantity }) => quantity)))),
  };
}
const book = (coin: Coin) => ({ bid: side(coin, false), ask: side(coin, true) });

const BOOKS = 'coin_depth';

/** The best offers for a coin, which change while the user looks. */
export function depth(coin: Coin): TypedNode {
  const { bid, ask } = book(coin);
  const path = `localState.componentState.${BOOKS}.${coin.symbol}`;
  const table = node('realtimeMarketDepth', {
    bid: bid.levels,
    ask: ask.levels,
    totBuyQty: bid.total,
    totSellQty: ask.total,
    bidValueStateKey: `${path}.bid.levels`,
    askValueStateKey: `${path}.ask.levels`,
    totBuyQtyStateKey: `${path}.bid.total`,
    totSellQtyStateKey: `${path}.ask.total`,
    leftTitleTwo: 'Quantity',
    rightTitleTwo: 'Quantity',
    disbaleBottomBorder: true,
  });
  return section(
    'Market depth',
    fed('attachDynamicSubscriptionV2_main', table, {
      subscriptionQuery: 'fetchMarketDepth',
      subscriptionParams: { identifiers: { stateKey: BOOKS, assetSymbols: [coin.symbol] } },
    }),
  );
}

export const depthFeed: Feed = (
  { params = {} }: { params?: { assetSymbols?: readonly string[] } },
  _,
  ended,
) =>
  changes(
    () =>
      Object.fromEntries(
        (params.assetSymbols ?? []).flatMap((symbol) => {
          const coin = coinBySymbol.get(symbol);
          return coin ? [[symbol, book(coin)]] : [];
        }),
      ),
    ended,
  );
