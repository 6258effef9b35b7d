import type { Page } from '@/core/layout';
import { box, note } from '@/core/nodes';
import { header, live, strong } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { coinLogo, coins, priceOf } from '../../world/market';
import { watched, watchlistOf } from '../../world/watchlist';

/** All coins with a star, those that the user follows first. */
export function watchlistPage(_: unknown, caller: Caller): PageAnswer {
  const followed = watched(watchlistOf(signedIn(caller)).symbols);
  return {
    components: [
      header('Choose your coins'),
      ...[...followed, ...coins.filter((coin) => !followed.includes(coin))].map(
        (coin): Page => ({
          ...box(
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
            {
              type: 'coinIcon',
              attributes: { src: coinLogo(coin, caller.origin), alt: coin.name, size: 'lg' },
            },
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
            { type: 'watchlistStar', attributes: { symbol: coin.symbol, name: coin.name } },
          ),
          uid: coin.symbol,
        }),
      ),
    ],
    pageAttributes: { stickyHeaderIndex: 1 },
  };
}
