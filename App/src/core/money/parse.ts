/**
 * Plain decimal text, as numbers and our own results are written. Most values on a page with live prices are such, and
 * this test spares them the slower one below.
 */
const PLAIN = /^-?(?:0|[1-9]\d*)(?:\.\d+)?$/;

/** A sign and a currency symbol in either order, grouped digits, an exponent, a percent sign. */
const AMOUNT =
  /^(?:[₹$][ \u00a0]?)?([+-]?)[ \u00a0]?(?:[₹$][ \u00a0]?)?(\d[\d,]*)?(?:\.(\d*))?(?:e([+-]?\d{1,3}))?%?$/i;

/**
 * The amount as plain decimal text such as "-1234.50", with which all functions in this folder work. Undefined when the
 * value is no amount.
 */
export function decimalText(value: unknown): string | undefined {
  const text = typeof value === 'number' ? String(value) : value;
  if (typeof text !== 'string') return undefined;
  if (PLAIN.test(text)) return text;
  const [, sign, digits = '', decimals = '', exponent = 0] = AMOUNT.exec(text.trim()) ?? [];
  if (!digits && !decimals) return undefined;
  let whole = digits.replaceAll(',', '');
  let fraction = decimals;
  const shift = Number(exponent);
  if (shift > 0) {
    fraction = fraction.padEnd(shift, '0');
    whole += fraction.slice(0, shift);
    fraction = fraction.slice(shift);
  } else if (shift < 0) {
    whole = whole.padStart(-shift, '0');
    fraction = whole.slice(shift) + fraction;
    whole = whole.slice(0, shift);
  }
  whole = whole.replace(/^0+(?=\d)/, '') || '0';
  return (sign === '-' ? '-' : '') + whole + (fraction && `.${fraction}`);
}

/** The number that a text shows: "₹1,23,456.70" is 123456.7. Undefined when it shows none, so that 0 always means 0. */
export function parseAmount(value: unknown): number | undefined {
  const text = decimalText(value);
  return text === undefined ? undefined : Number(text);
}

/** The record with these fields as numbers, for a backend may write them as texts. What is no number stays as it is. */
export const withNumbers = <T extends object>(record: T, ...fields: readonly (keyof T)[]): T => ({
  ...record,
  ...Object.fromEntries(fields.map((field) => [field, parseAmount(record[field]) ?? record[field]])),
});

/** The first number in a text such as "₹1,00,000 in 24 hours", and 0 when it has none. */
export const firstAmountIn = (text: unknown): number =>
  parseAmount(/\d[\d,]*(?:\.\d+)?/.exec(String(text))?.[0]) ?? 0;
