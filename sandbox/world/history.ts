import { type Coin, DAY, priceOf, rateAt, SPREAD } from './market';

export interface Sample {
  time: number;
  price: number;
}

export const MINUTE = 60_000;

/** Prices at whole steps of the clock, so that whoever asks again gets the same ones. */
export function sampled(first: number, end: number, step: number, priceAt: (time: number) => number) {
  const samples: Sample[] = [];
  for (let time = Math.ceil(first / step) * step; time < end; time += step)
    samples.push({ time, price: priceAt(time) });
  return samples;
}

/** Prices with their times, as the chart services send them: most of them count in seconds. */
export const asTexts = (samples: readonly Sample[], unit = 1000) =>
  samples.map(({ time, price }) => `${price},${Math.floor(time / unit)}`);

export const extremesOf = (prices: readonly number[]) => ({
  max_price: Math.max(...prices),
  min_price: Math.min(...prices),
});
/** The change from the first to the last price, in percent. */
export const changeOf = (prices: readonly number[]) =>
  Number((100 * (prices.at(-1)! / prices[0]! - 1)).toFixed(2));

/** The days of each range, and the minutes between two points of its line and in one candle. */
export const RANGES = {
  '1day': { days: 1, line: 5, candle: 15 },
  '1week': { days: 7, line: 60, candle: 120 },
  '1month': { days: 30, line: 120, candle: 480 },
  '1year': { days: 365, line: 1440, candle: 5760 },
} as const;
export type Range = keyof typeof RANGES;
const names = Object.keys(RANGES) as Range[];

/** The number of prices for each step of the line, because the highest may lie between two points. */
const FINE = 3;

/**
 * The prices of a coin, up to the live one. All answers about a range come from here. Its last part is that of the
 * shorter ranges, so that no day has a higher price than its week.
 */
export function historyOf(
  coin: Coin,
  range: Range,
  isLastTrade = false,
  now = Date.now(),
): readonly Sample[] {
  const { days, line } = RANGES[range];
  const { ltp_rate, buy_rate } = priceOf(coin, now);
  const latest = { time: now, price: Number((isLastTrade ? ltp_rate : buy_rate).replaceAll(',', '')) };
  const shorter = names[names.indexOf(range) - 1];
  const recent = shorter ? historyOf(coin, shorter, isLastTrade, now) : [latest];
  const first = Math.max(now - days * DAY, coin.since);
  const asked = isLastTrade ? 1 : 1 + SPREAD;
  const older = sampled(first, recent[0]!.time, (line * MINUTE) / FINE, (time) =>
    Number((rateAt(coin, time) * asked).toFixed(coin.rateDecimals)),
  );
  return [...older, ...recent];
}

/** The change over the last days of a history, in percent: the same as on the chart of so many days. */
export function changeOver(samples: readonly Sample[], days: number): number {
  const first = samples.at(-1)!.time - days * DAY;
  return changeOf(samples.filter(({ time }) => time >= first).map(({ price }) => price));
}

/** The highest and the lowest price of a range, and its change in percent. */
export function figuresOf(coin: Coin, range: Range, samples = historyOf(coin, range)) {
  const prices = samples.map(({ price }) => price);
  // the change of a day stands beside the live price, too
  const change = range === '1day' ? priceOf(coin).change_day : changeOf(prices);
  return { ...extremesOf(prices), change };
}
