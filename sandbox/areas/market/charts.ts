import { setTimeout as sleep } from 'node:timers/promises';
import { own } from '@/core/records';
import { type Caller, Refusal } from '../../server/area';
import { type Fund, fundBySymbol, navAt } from '../../world/funds';
import {
  asTexts,
  changeOf,
  extremesOf,
  figuresOf,
  historyOf,
  MINUTE,
  RANGES,
  type Range,
  type Sample,
  sampled,
} from '../../world/history';
import { coinBySymbol, DAY } from '../../world/market';
import { type UsStock, usPriceAt, usStocks } from '../../world/usStocks';

/** Candles of so many minutes, as a list for each of their parts. Each begins where the one before has ended. */
function candlesOf(samples: readonly Sample[], minutes: number) {
  const placeOf = ({ time }: Sample) => Math.floor(time / minutes / MINUTE);
  const starts = samples.flatMap((sample, i) =>
    i && placeOf(sample) === placeOf(samples[i - 1]!) ? [] : [i],
  );
  const candles = starts.map((start, i) => samples.slice(start, (starts[i + 1] ?? samples.length) + 1));
  const prices = candles.map((candle) => candle.map(({ price }) => price));
  return {
    x: candles.map(([first]) => first!.time),
    open: prices.map((each) => each[0]),
    close: prices.map((each) => each.at(-1)),
    shadowH: prices.map((each) => Math.max(...each)),
    shadowL: prices.map((each) => Math.min(...each)),
  };
}

function graphFrom(samples: readonly Sample[]) {
  const prices = samples.map(({ price }) => price);
  const change = changeOf(prices);
  return {
    prices: asTexts(samples),
    ...extremesOf(prices),
    change_percent: change,
    change_percentage: change,
  };
}

/** A fund has one price a day. */
const fundGraph = (fund: Fund, days: number) =>
  graphFrom(
    Array.from({ length: days + 1 }, (_, i) => {
      const time = Date.now() - (days - i) * DAY;
      return { time, price: navAt(fund, time) };
    }),
  );

function stockGraph(stock: UsStock, { days, line }: (typeof RANGES)[Range]) {
  const now = Date.now();
  const first = now - days * DAY;
  const priceAt = (time: number) => usPriceAt(stock, time);
  return graphFrom([
    // the change of a day stands beside the live price, too
    { time: first, price: priceAt(first) },
    ...sampled(first + 1, now, line * MINUTE, priceAt),
    { time: now, price: priceAt(now) },
  ]);
}

interface GraphArgs {
  symbol?: string;
  type?: string;
  range?: string;
  isLTP?: boolean;
}

/**
 * The prices of a coin, fund or US stock; nothing for one that has only just been listed. Gamblecoin shows what may go wrong: its month
 * fails at first, and its year takes its time.
 */
export async function graphOf({ symbol = '', type, range = '', isLTP }: GraphArgs, { world }: Caller) {
  const coin = coinBySymbol.get(symbol);
  const steps = own(RANGES, range);
  const fund = fundBySymbol.get(symbol);
  if (fund && steps) return fundGraph(fund, steps.days);
  const stock = usStocks.find((each) => each.symbol === symbol);
  if (stock && steps) return stockGraph(stock, steps);
  if (!coin || !steps) return null;
  if (symbol === 'gamble') {
    const asked = world.requests.filter(
      ({ name, args }) => name === 'getGraphData' && args.symbol === symbol && args.range === range,
    );
    if (range === '1month' && asked.length === 1) throw new Refusal(503, 'the prices are not there yet');
    if (range === '1year') await sleep(3000);
  }
  const samples = historyOf(coin, range as Range, isLTP);
  const points = samples.filter(
    ({ time }, i) => time % (steps.line * MINUTE) === 0 || i === samples.length - 1,
  );
  if (points.length < 2) return null;
  if (type === 'candle') return candlesOf(samples, steps.candle);
  const { change, ...extremes } = figuresOf(coin, range as Range, samples);
  return { prices: asTexts(points), ...extremes, change_percent: change, change_percentage: change };
}
