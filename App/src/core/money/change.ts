import { compare, roundAmount } from './decimal';
import { formatCurrency } from './format';

/** A rise, a fall, or neither. */
export type Direction = 1 | 0 | -1;

/**
 * The direction of a gain, in percent or in money. A gain that reads 0.00 has none, so it gets no arrow, and the colour
 * of the texts around it. Undefined for a value that is no number.
 */
export function directionOf(gain: unknown): Direction | undefined {
  const rounded = roundAmount(gain, 2);
  return rounded ? compare(rounded, 0) : undefined;
}

/** The name of a text's colour. */
export const trendColour = (direction?: Direction) =>
  direction ? (direction > 0 ? 'marketUp' : 'marketDown') : 'white';

export interface Change {
  direction: Direction;
  /** Without its sign, which an arrow and a colour show. */
  text: string;
}

/**
 * The text and the direction of a change in percent. The text always has two decimals, so that a row keeps its width
 * when the price changes. A change may come without its sign: then `isRise` tells its direction. Undefined for a value
 * that is no number.
 */
export function readChange(value: unknown, isRise?: boolean): Change | undefined {
  const direction = directionOf(value);
  if (direction === undefined) return undefined;
  const told = isRise === undefined ? direction : isRise ? 1 : -1;
  const size = formatCurrency(roundAmount(value, 2).replace('-', ''), { precision: 2, stripSymbols: true });
  return { direction: direction && told, text: `${size}%` };
}

/** A change for those who cannot see its arrow: "Up 2.50%". */
export const spokenChange = ({ direction, text }: Change) =>
  `${direction ? (direction > 0 ? 'Up ' : 'Down ') : ''}${text}`;
