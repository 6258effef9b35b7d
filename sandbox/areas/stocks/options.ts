import { setTimeout as sleep } from 'node:timers/promises';
import type { TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { type Area, type Caller, Refusal } from '../../server/area';
import type { Account } from '../../world/accounts';
import { dateOf } from '../../world/clock';
import { changes } from '../../world/feed';
import { grouped } from '../../world/market';
import {
  dayInWords,
  expiries,
  type Option,
  optionByStream,
  optionName,
  optionStats,
  optionsOn,
  streamOfOption,
} from '../../world/options';
import { type Share, sharePriceAt, sharePrices, shares, streamOf } from '../../world/shares';

const SLOWNESS = 3000;

/** The days on which contracts end, by month. Those of the last month cannot be traded yet. */
export function expiryMonths() {
  const days = expiries();
  const months = [...new Set(days.map((day) => day.slice(0, 7)))].slice(0, 4);
  return months.map((month, i) => ({
    month: dayInWords(month, { month: 'short' }),
    list: days
      .filter((day) => day.startsWith(month))
      .map((day) => ({
        expiryDate: day,
        monthAndDay: dayInWords(day, { day: 'numeric', month: 'short' }),
        isDisabled: i === 3,
      })),
  }));
}
/** Two days on which the app can be tested: the first is answered late, the second fails at the first request. */
export function oddExpiries() {
  const [, slow, failing] = expiryMonths()[1]!.list;
  return { slow: slow!, failing: failing! };
}

const contract = (option: Option) => ({
  symObj: {
    compName: optionName(option),
    streamSym: streamOfOption(option),
    expiry: dateOf(Date.parse(option.expiry)),
    strike: option.strike,
  },
});

const statsOf = (options: readonly Option[]) =>
  Object.fromEntries(options.map((option) => [streamOfOption(option), optionStats(option)]));

/** Users who have asked for the failing day once. */
const refused = new WeakSet<Account>();

interface Asked {
  params?: { symObj?: { symbol?: string }; expiryDate?: string };
}
async function chain({ params: { symObj, expiryDate = '' } = {} }: Asked, { account }: Caller) {
  const share = shares.find(({ symbol }) => symbol === symObj?.symbol);
  if (!share) throw new Refusal(404, 'We could not find this stock');
  const { slow, failing } = oddExpiries();
  if (expiryDate === slow.expiryDate) await sleep(SLOWNESS);
  if (expiryDate === failing.expiryDate && account && !refused.delete(account)) {
    refused.add(account);
    throw new Refusal(500, 'The exchange is not responding');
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

/** The contracts on a share. The feed of the page keeps them live. */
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

/** The live figures of shares and contracts, by stream. */
export const statsNow = (symbols: readonly string[]) => {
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

export const options: Area = {
  operations: { getOptionsSections: chain },
  feeds: {
    fetchIEAssetStats: (
      { params: { assetSymbols = [] } = {} }: { params?: { assetSymbols?: readonly string[] } },
      _,
      ended,
    ) => changes(() => statsNow(assetSymbols), ended),
  },
  endings: {
    'Options of the second month':
      'Those of its second day come slowly, and those of its third day when you try again.',
  },
};
