import type { TypedNode } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { type Area, Refusal } from '../../server/area';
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

interface Asked {
  params?: { symObj?: { symbol?: string }; expiryDate?: string };
}
function chain({ params: { symObj, expiryDate = '' } = {} }: Asked) {
  const share = shares.find(({ symbol }) => symbol === symObj?.symbol);
  if (!share) throw new Refusal(404, 'We could not find this stock');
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
};
