/*
 * Builds one text from a label and the points of its lines: each line becomes its first and last
 * price, its change and its extremes, joined by commas, and the lines are joined by semicolons.
 */
import { changeOver, type Point } from '@/charts/model/points';
import { extremesOf } from '@/charts/model/scale';
import { momentText, type PriceLook, priceText } from '@/charts/model/texts';
import { readChange, spokenChange } from '@/core/money/change';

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
    const change = readChange(changeOver(points));
    // One missing value is enough to replace the whole text of this line; the other lines are
    // still told in full.
    if (!first || !last || !extremes || !change) return 'no prices';
    const at = ({ price, time }: Point) => `${priceText(price, look)} on ${momentText(time, hasClock)}`;
    return [
      `${name ? `${name} ` : ''}from ${at(first)} to ${at(last)}`,
      spokenChange(change).toLowerCase(),
      `lowest ${priceText(extremes.min, look)}`,
      `highest ${priceText(extremes.max, look)}`,
    ].join(', ');
  });
  return `${label}: ${told.join('; ')}`;
}
