/*
 * Builds one text from a label and the points of its lines, working out the percentage and the
 * extremes from the bare prices.
 */
import type { Point } from '@/charts/model/points';
import { momentText, type PriceLook, priceText } from '@/charts/model/texts';

export interface Told {
  label: string;
  lines: readonly { points: readonly Point[]; name?: string }[];
  look: PriceLook;
  hasClock: boolean;
}

/** What a chart shows, for those who cannot see it. */
export function inWords({ label, lines, look, hasClock }: Told): string {
  const told = lines.map(({ points, name }) => {
    const [first, last] = [points[0], points.at(-1)];
    if (!first || !last) return 'no prices';
    // A first price of 0 gives 0 instead of a division by zero. Dividing by the absolute value
    // keeps the direction right for negative prices: from -50 to -25 is up 50.00%.
    const change = first.price && (100 * (last.price - first.price)) / Math.abs(first.price);
    const prices = points.map(({ price }) => price);
    // Without a starting value `reduce` throws on an empty list; the return above rules that out.
    const [lowest, highest] = [
      prices.reduce((a, b) => Math.min(a, b)),
      prices.reduce((a, b) => Math.max(a, b)),
    ];
    const at = ({ price, time }: Point) => `${priceText(price, look)} on ${momentText(time, hasClock)}`;
    return [
      `${name ? `${name} ` : ''}from ${at(first)} to ${at(last)}`,
      `${change < 0 ? 'down' : 'up'} ${Math.abs(change).toFixed(2)}%`,
      `lowest ${priceText(lowest, look)}`,
      `highest ${priceText(highest, look)}`,
    ].join(', ');
  });
  return `${label}: ${told.join('; ')}`;
}
