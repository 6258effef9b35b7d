import { type Caller, signedIn } from '../../server/area';
import { asTexts, changeOf, extremesOf, type Sample, sampled } from '../../world/history';
import { coins, DAY, rateAt } from '../../world/market';
import { worthAt } from '../../world/wallet';

const RANGES = [
  { key: 'week', graphLabel: '1W', timeFormat: 'WEEK', days: 7 },
  { key: 'month', graphLabel: '1M', timeFormat: 'WEEK', days: 30 },
  { key: 'year', graphLabel: '1Y', timeFormat: 'YEAR', days: 365 },
] as const;
const POINTS = 60;

/** The line of the user's coins, and that of the market. */
export const LINES = { own: '#6B91FC', market: '#F99410' };

/** The worth of the ten largest coins, which stand for the whole market. */
const marketAt = (moment: number) =>
  coins.slice(0, 10).reduce((sum, coin) => sum + rateAt(coin, moment) * coin.supply, 0);

/** What the user's coins were worth, and what the same money would have been in the whole market. */
export function comparison({ params = {} }: { params?: { currentIndex?: number | string } }, caller: Caller) {
  const account = signedIn(caller);
  const { key, days } = RANGES[Number(params.currentIndex ?? 0)] ?? RANGES[0];
  const now = Date.now();
  const worth = (time: number) => worthAt(account, time);
  const own = [
    ...sampled(now - days * DAY, now, (days * DAY) / POINTS, worth),
    { time: now, price: worth(now) },
  ];
  const share = own[0]!.price / marketAt(own[0]!.time);
  const market = own.map(({ time }) => ({ time, price: share * marketAt(time) }));
  const lines = own[0]!.price ? [own, market] : [];
  const seriesOf = (samples: readonly Sample[]) => {
    const rounded = samples.map(({ time, price }) => ({ time, price: Number(price.toFixed(2)) }));
    const prices = rounded.map(({ price }) => price);
    return {
      prices: {
        [key]: { prices: asTexts(rounded), ...extremesOf(prices), change_percent: changeOf(prices) },
      },
    };
  };
  const { max_price, min_price } = extremesOf(lines.flat().map(({ price }) => price));
  return {
    comparisionDataTimeLine: RANGES.map(({ days, ...range }) => range),
    graphComparisonPoints: lines.map(seriesOf),
    comparisionGraphColor: [LINES.own, LINES.market],
    overAllMaxY: lines.length ? max_price : 0,
    overAllMinY: lines.length ? min_price : 0,
    max_days: 365,
    adjustedWidth: 40,
    mappingData: {},
  };
}
