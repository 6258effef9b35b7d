import { own } from '@/core/records';
import { asTexts, extremesOf, MINUTE, sampled } from '../../world/history';
import { DAY } from '../../world/market';
import { SESSION, sessionStart, sharePriceAt, shares } from '../../world/shares';

/** Days of each range, by what a layout calls it in the `graphKey` of its `graphDataSet`. */
export const RANGES = { '1D': 0, '1M': 30, '1Y': 365, '5Y': 5 * 365 };

interface GraphParams {
  scheme?: string;
  filter?: string;
}

/** The prices of a share: those of its day minute by minute, older ones day by day. */
export function shareGraph({ params: { scheme, filter = '' } = {} }: { params?: GraphParams }) {
  const share = shares.find(({ symbol }) => symbol === scheme);
  const days = own(RANGES, filter);
  if (!share || days === undefined) return { prices: [] };
  const now = Date.now();
  const first = days ? now - days * DAY : sessionStart(now);
  const step = days ? Math.max(DAY, (days * DAY) / 365) : MINUTE;
  const samples = [
    ...sampled(first, now, step, (time) => sharePriceAt(share, time)),
    { time: now, price: sharePriceAt(share, now) },
  ];
  return {
    prices: asTexts(samples, 1),
    ...extremesOf(samples.map(({ price }) => price)),
    ...(!days && { dataPointsCount: SESSION }),
  };
}
