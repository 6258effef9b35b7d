import type { Point } from '@/charts/model/points';
import { extremesOf } from '@/charts/model/scale';
import { momentText, type PriceLook, priceText } from '@/charts/model/texts';

export interface Told {
  label: string;
  lines: readonly { points: readonly Point[]; name?: string }[];
  look: PriceLook;
  hasClock: boolean;
}

/** What a chart shows, for those who cannot see it. */
export function describeChart({ label, lines, look, hasClock }: Told): string {
  const told = lines.map(({ points, name }) => {
    const [first, last] = [points[0], points.at(-1)];
    const extremes = extremesOf(points);
    if (!first || !last || !extremes) return 'no prices';
    const change = first.price && (100 * (last.price - first.price)) / Math.abs(first.price);
    const at = ({ price, time }: Point) => `${priceText(price, look)} on ${momentText(time, hasClock)}`;
    return [
      `${name ? `${name} ` : ''}from ${at(first)} to ${at(last)}`,
      `${change < 0 ? 'down' : 'up'} ${Math.abs(change).toFixed(2)}%`,
      `lowest ${priceText(extremes.min, look)}`,
      `highest ${priceText(extremes.max, look)}`,
    ].join(', ');
  });
  return `${label}: ${told.join('; ')}`;
}
