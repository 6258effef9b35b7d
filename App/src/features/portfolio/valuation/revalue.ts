import { parseAmount } from '@/core/money/parse';
import { type AnyRecord, equalShare, isRecord, mapRecord, own } from '@/core/records';
import { appendEntry, entries, mergeEntry } from '@/data/store/entries';
import {
  calculateBoostSummary,
  calculateForBoostAsset,
  calculateForBoostFuturesAsset,
  type FuturesPrice,
  isFutures,
} from './boost';
import { type CoinPrice, calculateForAssetV2, calculateSummary, isValued } from './holdings';

type Entry = Readonly<AnyRecord>;

const holdings = { key: 'portfolioData', summarise: calculateSummary };
const positions = { key: 'portfolioBoostData', summarise: calculateBoostSummary };

const recordOf = (value: unknown): AnyRecord => (isRecord(value) ? value : {});

/**
 * Values the holdings or the positions that are in the store now, never an older copy: the server may have answered
 * since. Entries whose value stays the same stay identical, so that they are not drawn again.
 */
function revalue({ key, summarise }: typeof holdings, atNewPrice: (entry: Entry, symbol: string) => Entry) {
  const portfolio = recordOf(entries()[key]);
  const balance = recordOf(portfolio.portfolio_balance);
  const changed: Record<string, Entry> = {};
  const all: Entry[] = [];
  for (const [symbol, entry] of Object.entries(balance)) {
    if (!isRecord(entry)) continue;
    const valued = equalShare(entry, atNewPrice(entry, symbol));
    if (valued !== entry) changed[symbol] = valued;
    all.push(valued);
  }
  if (!Object.keys(changed).length) return;
  mergeEntry(key, {
    portfolio_balance: { ...balance, ...changed },
    portfolio_summary: summarise(all, recordOf(portfolio.portfolio_summary)),
  });
}

const isPrice = (value: unknown) => (parseAmount(value) ?? 0) > 0;

/** The news from the price feed, with an empty text in place of invalid prices. */
const readable = (news: Readonly<AnyRecord>) =>
  Object.fromEntries(
    Object.entries(news)
      .filter(([, coin]) => isRecord(coin))
      .map(([symbol, coin]) => [
        symbol,
        mapRecord(coin, (value, field) => (field.endsWith('_rate') && !isPrice(value) ? '' : value)),
      ]),
  );

/** Stores new prices of some coins, and values the user's holdings and leveraged positions in them. */
export function applyCoinPrices(told: Readonly<AnyRecord>): void {
  const news = readable(told);
  appendEntry('allCoins', news);
  const prices = entries().allCoins as Record<string, CoinPrice>;
  revalue(holdings, (holding, symbol) =>
    Object.hasOwn(news, symbol) || !isValued(holding)
      ? calculateForAssetV2(holding, own(prices, symbol), symbol)
      : holding,
  );
  revalue(positions, (position, symbol) =>
    isFutures(position) ? position : calculateForBoostAsset(position, own(prices, symbol), symbol),
  );
}

/** Values the positions in futures. The feed names markets in upper case. */
export function applyFuturesPrices(prices: Readonly<AnyRecord>): void {
  revalue(positions, (position, key) => {
    if (!isFutures(position)) return position;
    const market = String(position.rate_symbol ?? '').toUpperCase();
    return calculateForBoostFuturesAsset(position, own(prices, market) as FuturesPrice | undefined, key);
  });
}
