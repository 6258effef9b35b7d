import type { ActionParams, TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { feedInto, initialState, line, link, open, page, section, tile, withFooter } from '../../parts';
import { type Caller, type PageAnswer, Refusal, signedIn } from '../../server/area';
import { heldIn } from '../../world/ledger';
import { DAY } from '../../world/market';
import { cardOfOption, optionByStream } from '../../world/options';
import { paperOf } from '../../world/papers';
import { type Share, sharePriceAt, streamOf } from '../../world/shares';
import { RANGES } from './charts';
import { stockHolding } from './holding';
import { optionChain, statsNow } from './options';

export const SHARE_PAGE = 'IE_ASSET';

const STATS = 'state_ie_asset_stats';
const SYMBOLS = 'state_ie_asset_symbols';

const ranges = [
  { key: 'one_day', graphKey: '1D', graphLabel: '1D' },
  { key: 'one_month', graphKey: '1M', graphLabel: '1M' },
  { key: 'one_year', graphKey: '1Y', graphLabel: '1Y' },
  { key: 'five_year', graphKey: '5Y', graphLabel: '5Y' },
] as const;

/** By how much it has changed over each range that is longer than a day, in percent. */
const returnsOf = (share: Share, now = Date.now()) =>
  Object.fromEntries(
    ranges.slice(1).map(({ key, graphKey }) => {
      const before = sharePriceAt(share, now - RANGES[graphKey] * DAY);
      return [key, (100 * (sharePriceAt(share, now) / before - 1)).toFixed(2)];
    }),
  );

/** Its price and its change, which go with the range of the chart below. */
function price(share: Share): TypedNode {
  const path = `localState.componentState.${STATS}.${streamOf(share)}`;
  const percentageStateKey = `${path}.chngPer`;
  return box(
    { alignItems: 'center', gap: 8, pb: 'sm' },
    text(`${share.name} Price`, { variant: 'title3', weight: 700 }),
    node('ieassetHeaderPrice', {
      stateKey: `${path}.ltp`,
      percentageStateKey,
      prefix: '₹',
      variant: 'header1',
      weight: 800,
    }),
    node('ieAssetHeaderChip', { displayText: share.symbol, percentageStateKey, isLogoHidden: true }),
  );
}

const chart = (share: Share) =>
  node('assetIEGraph', {
    category: 'INDIAN_EQUITIES',
    symbol: share.symbol,
    symObj: { streamSym: streamOf(share), compName: share.name, sectorName: share.sector },
    graphDataSet: ranges,
    returnsData: returnsOf(share),
    precisionTypeDetails: { price: 2 },
  });

export const CLOSED = 'The market is closed. Orders are placed when it opens.';
export const WATCHED =
  'The exchange has put this stock under surveillance: its price has moved without news.';

/** The share of this symbol, or the one that a contract is about. */
export function shareNamed(symbol: string | undefined): Share {
  const share = paperOf(symbol)?.share;
  if (!share) throw new Refusal(404, 'We could not find this stock');
  return share;
}

export const toPage = (pageName: string, params?: ActionParams) => open('DYNAMIC', { pageName, ...params });

/** The user's contracts on a share, each with the way to sell it. */
function ownContracts(share: Share, caller: Caller): readonly TypedNode[] {
  const contracts = Object.keys(heldIn(signedIn(caller), 'INDIAN_STOCKS')).flatMap((symbol) => {
    const option = optionByStream(symbol);
    if (option?.share !== share) return [];
    const { title, inst_name: lastDay } = cardOfOption(option);
    return [
      tile(
        line(title, `until ${lastDay}`),
        link('rupee', `Sell ${title}`, toPage('IE_TRADE', { symbol, tradeType: 'Sell' })),
      ),
    ];
  });
  return contracts.length ? [section('Your options', ...contracts)] : [];
}

/** The page of a share: its chart, the user's holding, and the contracts on it. */
export function sharePage(
  { params: { symbol } = {} }: { params?: { symbol?: string } },
  caller: Caller,
): PageAnswer {
  const share = shareNamed(symbol);
  const stream = streamOf(share);
  const holding = stockHolding(share.symbol, caller);
  const half = (tradeType: 'Buy' | 'Sell', variant?: 'quaternary') =>
    box(
      { flex: 1 },
      button(`${tradeType} ${share.name}`, toPage('IE_TRADE', { symbol: share.symbol, tradeType }), {
        variant,
      }),
    );
  const warning = share.isClosed ? CLOSED : share.isWatched ? WATCHED : '';
  return {
    pageName: SHARE_PAGE,
    ...withFooter(
      page(
        share.name,
        initialState({ [STATS]: statsNow([stream]), [SYMBOLS]: [stream], state_ie_asset_info: {} }),
        feedInto(STATS, 'fetchIEAssetStats', SYMBOLS),
        feedInto('state_ie_asset_prices', 'fetchIESharePrices', SYMBOLS),
        price(share),
        chart(share),
        ...(warning ? [box({ pt: 'xl' }, tile(note(warning)))] : []),
        ...(holding ? [holding] : [box({ height: 32 })]),
        ...ownContracts(share, caller),
        section(
          `About ${share.name}`,
          tile(line('Business', share.sector), link('history', 'Orders', toPage('IE_ORDERS'))),
        ),
        optionChain(share),
      ),
      box({ flexDirection: 'row', gap: 12 }, half('Buy'), ...(holding ? [half('Sell', 'quaternary')] : [])),
    ),
  };
}
