import { roundAmount } from './decimal';
import { formatCurrency } from './format';

export interface Change {
  isUp: boolean;
  /** Without its sign, which an arrow and a colour show. */
  text: string;
}

/**
 * What a change in percent tells, always with two decimals: a row must not change its width with each price. One that
 * is 0 rises, except on the few cards where `isZeroUp` is false. Nothing for what is no number.
 */
export function readChange(value: unknown, isZeroUp = true): Change | undefined {
  const change = roundAmount(value, 2);
  if (!change) return undefined;
  const size = formatCurrency(change.replace('-', ''), { precision: 2, stripSymbols: true });
  return { isUp: change === '0' ? isZeroUp : !change.startsWith('-'), text: `${size}%` };
}
