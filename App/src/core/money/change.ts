import { roundAmount } from './decimal';
import { formatCurrency } from './format';
import { decimalText } from './parse';

export interface Change {
  isUp: boolean;
  /** Without its sign, which an arrow and a colour show. */
  text: string;
}

/**
 * The text and the direction of a change in percent. The text always has two decimals, so that a row keeps its width
 * when the price changes. A fall stays one when its text is 0.00%. A change of 0 counts as a rise, except on the few
 * cards where `isZeroUp` is false. Undefined for a value that is no number.
 */
export function readChange(value: unknown, isZeroUp = true): Change | undefined {
  const change = roundAmount(value, 2);
  if (!change) return undefined;
  const size = formatCurrency(change.replace('-', ''), { precision: 2, stripSymbols: true });
  const isFall = decimalText(value)?.startsWith('-');
  return { isUp: !isFall && (isZeroUp || change !== '0'), text: `${size}%` };
}
