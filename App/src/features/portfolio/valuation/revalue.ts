import { type AnyRecord, equalShare, isRecord, own } from '@/core/records';
import {
  appendComponentStateObject,
  setBoostPortfolioBalance,
  setBoostPortfolioSummary,
  setPortfolioBalance,
  setPortfolioSummary,
} from '@/data/store/localState';
import { store } from '@/data/store/store';
import { componentState } from '@/sdui/kit/componentState';
import {
  calculateBoostSummary,
  calculateForBoostAsset,
  calculateForBoostFuturesAsset,
  type FuturesPrice,
  isFutures,
} from './boost';
import { type CoinPrice, calculateForAssetV2, calculateSummary, isValued } from './holdings';

type Entry = Readonly<AnyRecord>;

const holdings = {
  key: 'portfolioData',
  summarise: calculateSummary,
  setBalance: setPortfolioBalance,
  setSummary: setPortfolioSummary,
};
const positions = {
  key: 'portfolioBoostData',
  summarise: calculateBoostSummary,
  setBalance: setBoostPortfolioBalance,
  setSummary: setBoostPortfolioSummary,
};

const recordOf = (value: unknown): AnyRecord => (isRecord(value) ? value : {});

/**
 * Values what the store holds at this moment, never a copy from before: the server may have answered since.
 * An entry whose value stays the same stays identical, so that nobody draws it again.
 */
function revalue(
  { key, summarise, setBalance, setSummary }: typeof holdings,
  atNewPrice: (entry: Entry, symbol: string) => Entry,
) {
  const { portfolio_balance, portfolio_summary } = recordOf(componentState()[key]);
  const changed: Record<string, Entry> = {};
  const all: Entry[] = [];
  for (const [symbol, entry] of Object.entries(recordOf(portfolio_balance))) {
    if (!isRecord(entry)) continue;
    const valued = equalShare(entry, atNewPrice(entry, symbol));
    if (valued !== entry) changed[symbol] = valued;
    all.push(valued);
  }
  if (!Object.keys(changed).length) return;
  store.dispatch(setBalance(changed));
  store.dispatch(setSummary(summarise(all, recordOf(portfolio_summary))));
}

/** Takes over what the feed tells of some coins, and values what the user has of them. */
export function applyCoinPrices(news: Readonly<AnyRecord>): void {
  store.dispatch(appendComponentStateObject({ key: 'allCoins', value: news }));
  const prices = componentState().allCoins as Record<string, CoinPrice>;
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
