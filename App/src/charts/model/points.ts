/** A price at a moment. */
export interface Point {
  /** In milliseconds. */
  time: number;
  price: number;
}

/** One candle: how a price moved in the stretch of time that begins at `time`. */
export interface Candle {
  /** In milliseconds. */
  time: number;
  open: number;
  high: number;
  low: number;
  close: number;
}

/** By how many percent the price has changed from the first point to the last. */
export const changeOver = (points: readonly Point[]) => {
  const [first, last] = [points[0]?.price, points.at(-1)?.price ?? 0];
  return first ? (100 * (last - first)) / Math.abs(first) : 0;
};

/**
 * Some backends send seconds. A smaller number than this is taken for seconds: as milliseconds it would lie before
 * 1973.
 */
const MILLISECONDS = 1e11;
export const milliseconds = (time: number) => (time < MILLISECONDS ? time * 1000 : time);

/** "12.5,1712345678": the price, and its time in seconds or in milliseconds. */
export function parsePoint(text: unknown): Point | undefined {
  const [price, time] = String(text ?? '').split(',');
  const point = { time: milliseconds(Number.parseFloat(time ?? '')), price: Number.parseFloat(price ?? '') };
  return point.time > 0 && Number.isFinite(point.price) ? point : undefined;
}

/**
 * The points of an answer, oldest first. Those without a price or a time are left out: they could not be drawn
 * correctly.
 */
export const parseSeries = (texts?: readonly unknown[]): readonly Point[] =>
  (texts ?? []).map(parsePoint).filter((point) => point !== undefined);
