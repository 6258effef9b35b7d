import { setTimeout as sleep } from 'node:timers/promises';
import type { TypedNode } from '@/core/layout';
import { box, fed, node, text } from '@/core/nodes';
import { initialState, live, page, row } from '../../parts';
import { type Area, type Caller, Refusal } from '../../server/area';
import type { Account } from '../../world/accounts';
import { changes } from '../../world/feed';
import { grouped } from '../../world/market';
import {
  expiries,
  type Option,
  optionByStream,
  optionStats,
  optionsOn,
  streamOfOption,
} from '../../world/options';
import { type Share, sharePriceAt, sharePrices, shares, streamOf } from '../../world/shares';
import { stockHolding } from './holding';

const SLOWNESS = 3000;

const worded = (day: string, look: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-GB', { ...look, timeZone: 'UTC' }).format(Date.parse(day));

/** The days on which contracts end, by month. Those of the last month cannot be traded yet. */
export function expiryMonths() {
  const days = expiries();
  const months = [...new Set(days.map((day) => day.slice(0, 7)))].slice(0, 4);
  return months.map((month, i) => ({
    month: worded(month, { month: 'short' }),
    list: days
      .filter((day) => day.startsWith(month))
      .map((day) => ({
        expiryDate: day,
        monthAndDay: worded(day, { day: 'numeric', month: 'short' }),
        isDisabled: i === 3,
      })),
  }));
}
/** In the second month the second day comes slowly, and the third one only when it is asked for again. */
export function oddExpiries() {
  const [, slow, failing] = expiryMonths()[1]!.list;
  return { slow: slow!, failing: failing! };
}

function contract(option: Option) {
  const { share, isCall, strike, expiry } = option;
  const day = worded(expiry, { day: 'numeric', month: 'short' });
  return {
    symObj: {
      compName: `${share.symbol} ${day} ${strike} ${isCall ? 'CE' : 'PE'}`,
      streamSym: streamOfOption(option),
      expiry: worded(expiry, { day: 'numeric', month: 'short', year: 'numeric' }),
      strike,
    },
  };
}

const statsOf = (options: readonly Option[]) =>
  Object.fromEntries(options.map((option) => [streamOfOption(option), optionStats(option)]));

/** Users who have asked for the failing day once. */
const refused = new WeakSet<Account>();

interface Asked {
  params?: { symObj?: { symbol?: string }; expiryDate?: string };
}
async function chain({ params: { symObj, expiryDate = '' } = {} }: Asked, { account }: Caller) {
  const share = shares.find(({ symbol }) => symbol === symObj?.symbol);
  if (!share) throw new Refusal(404, 'We do not know this share');
  const { slow, failing } = oddExpiries();
  if (expiryDate === slow.expiryDate) await sleep(SLOWNESS);
  if (expiryDate === failing.expiryDate && account && !refused.delete(account)) {
    refused.add(account);
    throw new Refusal(500, 'The exchange does not answer');
  }
  const options = optionsOn(share, expiryDate);
  return {
    optionsData: {
      call: options.filter(({ isCall }) => isCall).map(contract),
      put: options.filter(({ isCall }) => !isCall).map(contract),
    },
    assetStats: statsOf(options),
    streamSymbols: options.map(streamOfOption),
  };
}

/** The contracts on a share. They are live by the feed of their page. */
export function optionChain({ symbol, name }: Share): TypedNode {
  const months = expiryMonths();
  const params = {
    symObj: { symbol, compName: name },
    expiryDate: months,
    defaultMonthItem: months[0],
    defaultDateItem: months[0]!.list[0],
  };
  return box(
    { gap: 12, mb: 'lg' },
    text('Options', { variant: 'header3', weight: 800 }),
    node('ieAssetOptionsSection', { dataFetchDetails: { params } }),
  );
}

const STATS = 'state_ie_asset_stats';
const SYMBOLS = 'state_ie_asset_symbols';

const statsNow = (symbols: readonly string[]) => {
  const prices = sharePrices();
  return Object.fromEntries(
    symbols.flatMap((stream) => {
      const option = optionByStream(stream);
      if (option) return [[stream, optionStats(option)]];
      const share = shares.find((each) => streamOf(each) === stream);
      return share
        ? [[stream, { ltp: grouped(sharePriceAt(share), 2), chngPer: prices[stream]!.chngPer }]]
        : [];
    }),
  );
};

interface PageParams {
  params?: { symbol?: string };
}
function sharePage({ params: { symbol } = {} }: PageParams, caller: Caller) {
  const share = shares.find((each) => each.symbol === symbol);
  if (!share) throw new Refusal(404, 'We do not know this share');
  const stream = streamOf(share);
  const holding = stockHolding(share.symbol, caller);
  return page(
    share.name,
    initialState({ [STATS]: statsNow([stream]), [SYMBOLS]: [stream], state_ie_asset_info: {} }),
    fed('attachDynamicSubscriptionV2_main', node('fragment'), {
      subscriptionQuery: 'fetchIEAssetStats',
      subscriptionParams: { identifiers: { stateKey: STATS } },
    }),
    row(
      live(`${STATS}.${stream}.ltp`, { prefix: '₹', variant: 'header3' }),
      live(`${STATS}.${stream}.chngPer`, { isMarketPrice: true }),
    ),
    ...(holding ? [holding] : []),
    optionChain(share),
  );
}

export const options: Area = {
  operations: { getOptionsSections: chain },
  feeds: {
    fetchIEAssetStats: (
      { params: { assetSymbols = [] } = {} }: { params?: { assetSymbols?: readonly string[] } },
      _,
      ended,
    ) => changes(() => statsNow(assetSymbols), ended),
  },
  pages: { IE_ASSET: sharePage },
  endings: {
    'Options of the second month':
      'Those of its second day come slowly, and those of its third day when you try again.',
  },
};
