import { currencySymbol, groupIndian } from './format';
import { decimalText } from './parse';

export interface KeyboardInputOptions {
  /** Most decimals, all when not given; 0 keeps whole numbers whole: 12.5 becomes 12. */
  precision?: number;
  currency?: string;
  /** On by default, because an amount field draws its currency in front of the text. */
  stripSymbols?: boolean;
}

/**
 * What an amount field shows after a change, typed, pasted or computed: grouped digits and one point. What has
 * no place in an amount is left out as if its key had done nothing; an amount below 0 leaves the field empty.
 */
export function formatKeyboardInput(
  text: string | number,
  { precision, currency = 'INR', stripSymbols = true }: KeyboardInputOptions = {},
): string {
  // a computed amount may come with an exponent
  const typed = typeof text === 'number' || /\de/i.test(text) ? (decimalText(text) ?? '') : text.trim();
  if (typed.startsWith('-')) return '';
  const [whole = '', ...rest] = typed.replace(/[^\d.]/g, '').split('.');
  const point = rest.length && precision !== 0 ? '.' : '';
  const shown = groupIndian(whole) + point + rest.join('').slice(0, precision);
  return shown && !stripSymbols ? currencySymbol(currency) + shown : shown;
}
