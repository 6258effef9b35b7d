/*
 * Builds a page that lists coins with their price and a star, for the signed-in user. The coins
 * the user follows come first, then the rest of the first sixty in `coins`. Each coin becomes one
 * row, keyed by its symbol.
 */
import type { TypedNode } from '@/core/layout';
import { box, node, note } from '@/core/nodes';
import { keyed, live, page, strong } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { type Coin, coinLogo, coins, priceOf } from '../../world/market';
import { watched, watchlistOf } from '../../world/watchlist';

/**
 * The middle box takes the spare width, so the price and the star stay at the end of the row, and
 * a long name is cut to one line.
 */
const starred = (coin: Coin, origin: string): TypedNode =>
  box(
    {
      color: 'black01',
      radius: 'md',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      px: 'sm',
      height: 72,
      mb: '1b',
    },
    node('coinIcon', { src: coinLogo(coin, origin), alt: coin.name, size: 'lg' }),
    box(
      { flex: 1, gap: 2 },
      strong(coin.symbol.toUpperCase(), { variant: 'value4' }),
      note(coin.name, { variant: 'value4', weight: 700, numberOfLines: 1 }),
    ),
    live(`allCoins.${coin.symbol}.buy_rate`, {
      value: priceOf(coin).buy_rate,
      prefix: '₹',
      variant: 'value4',
    }),
    node('watchlistStar', { symbol: coin.symbol, name: coin.name }),
  );

/** A list of coins, each with a star to follow it. The followed ones come first. */
export function watchlistPage(_: unknown, caller: Caller) {
  // The filter below compares objects, not symbols, so these must be the very objects of `coins`
  // or a followed coin would show twice.
  const followed = watched(watchlistOf(signedIn(caller)).symbols);
  // only the largest coins: the market lists them all
  const others = coins.slice(0, 60).filter((coin) => !followed.includes(coin));
  // With followed coins at positions 5 and 80, the page has 2 + 59 = 61 rows.
  return page(
    'Choose your coins',
    ...[...followed, ...others].map((coin) => keyed(coin.symbol, starred(coin, caller.origin))),
  );
}
