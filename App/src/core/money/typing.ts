import { currencySymbol, groupIndian } from './format';
import { decimalText } from './parse';

export interface KeyboardInputOptions {
  /**
   * How many decimals are kept; all when not given. With 0, a typed point stays and what follows it is left out:
   * without the point, a typed 12.5 would become 125.
   */
  precision?: number;
  currency?: string;
  /** On by default, because an amount field draws its currency in front of the text. */
  stripSymbols?: boolean;
}

/** What a pasted amount has around it: "Rs. 500/-", "0.5 BTC". A word such as "lakh" makes it another amount. */
const AROUND =
  /^\D*\p{L}\D*|\s+(?!(?:lakhs?|lacs?|crores?|cr|thousand|million|k)$)\p{L}+$|\s*\/-$|[₹$\s]+$/giu;
/** In 1 23 456 the blanks stand for commas. In 500 500 they part two numbers, which must not become one. */
const GROUPED_BY_BLANKS = /^\d{1,2}(?:[ \u00a0]\d\d)*[ \u00a0]\d{3}(?:\.\d*)?$/;

function withoutCurrency(text: string): string {
  const amount = text.replace(AROUND, '').replace(/^(-?)[₹$\s]+/, '$1');
  return GROUPED_BY_BLANKS.test(amount) ? amount.replace(/\s/g, '') : amount;
}

/** A whole amount, its digits grouped or not. 12,5 and 0,001 are none: elsewhere they mean 12.5 and 0.001. */
const AMOUNT = /^(?:\d+|[1-9]\d{0,2}(?:,\d{2,3})*,\d{3})?(?:\.\d*)?$/;
/** An amount while the user edits it: its commas may be in the wrong places. */
const IN_THE_MAKING = /^[\d,]*\.?[\d,]*$/;

/** The text of a very small or huge number: 1e-7. It comes from a computation, as no user types that. */
const COMPUTED = /^-?\d(?:\.\d+)?e[+-]\d+$/;

/**
 * What an amount field shows after a change, typed, pasted or computed: grouped digits and one point. What has
 * no place in an amount is left out as if its key had done nothing; an amount below 0 leaves the field empty.
 */
export function formatKeyboardInput(
  text: string | number,
  { precision, currency = 'INR', stripSymbols = true }: KeyboardInputOptions = {},
): string {
  const isTyped = typeof text === 'string' && !COMPUTED.test(text);
  const typed = isTyped ? withoutCurrency(text) : (decimalText(text) ?? '');
  if (typed.startsWith('-')) return '';
  const [whole = '', ...rest] = typed.replace(/[^\d.]/g, '').split('.');
  const point = rest.length && (isTyped || precision !== 0) ? '.' : '';
  const shown = groupIndian(whole) + point + rest.join('').slice(0, precision);
  return shown && !stripSymbols ? currencySymbol(currency) + shown : shown;
}

/** What is known about a change of the text, beside its result. Phones tell nothing about it. */
export interface Edit {
  /** The text that was typed or pasted, maybe over another one that begins or ends like it. */
  inserted?: string;
  /** The user pressed the key that deletes what is after the caret. */
  isForward?: boolean;
}

/**
 * The text of a field for numbers after one change, before anything else is done with it. A key or a pasted text that
 * has no place in a number does nothing. When the user deletes a comma, the digit next to it goes: the one before it,
 * or with `isForward` the one after.
 */
export function typeNumber(shown: string, typed: string, { inserted, isForward }: Edit = {}): string {
  let start = 0;
  while (start < typed.length && typed[start] === shown[start]) start++;
  let end = 0;
  const most = Math.min(typed.length, shown.length) - start;
  while (end < most && typed.at(-1 - end) === shown.at(-1 - end)) end++;

  const added = inserted || typed.slice(start, typed.length - end);
  const next = withoutCurrency(typed);
  if (added) {
    const isAmount = AMOUNT.test(next) || AMOUNT.test(withoutCurrency(added));
    return isAmount && IN_THE_MAKING.test(next) ? next : shown;
  }
  if (shown.slice(start, shown.length - end) !== ',') return next;
  const gone = isForward ? start : start - 1;
  return typed.slice(0, gone) + typed.slice(gone + 1);
}

/** Whether a field takes the new text. One that is too long already can still be made shorter. */
export const fits = (shown: string, next: string, maxLength = Number.POSITIVE_INFINITY) =>
  next.length <= maxLength || next.length < shown.length;

export interface AmountLimits {
  precision?: number;
  /** Most characters, the commas and the point among them. */
  maxLength?: number;
}

/** Whether all that is new is a point between the digits, which would cut off some of those behind it. */
export function cutsOff(shown: string, typed: string, precision = Number.POSITIVE_INFINITY): boolean {
  const [whole = '', behind = ''] = typed.replaceAll(',', '').split('.');
  return behind.length > precision && whole + behind === shown.replaceAll(',', '');
}

/** What an amount field shows after one change of its text. A key that cannot be taken leaves it as it was. */
export function typeAmount(
  shown: string,
  typed: string,
  { precision = 0, maxLength }: AmountLimits = {},
): string {
  const next = formatKeyboardInput(typed, { precision });
  if (!fits(shown, next, maxLength)) return shown;
  if (typed.length < shown.length)
    // the point goes with the last decimal
    return next.endsWith('.') && !shown.endsWith('.') ? next.slice(0, -1) : next;
  return cutsOff(shown, typed, precision) ? shown : next;
}
