import { amountOf } from '@/core/expressions/values';
import { own } from '@/core/records';

/** Digits and one point; whatever else was typed or pasted has no place in a decimal. */
function decimal(text: string): string {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.');
  return rest.length ? `${whole}.${rest.join('')}` : whole;
}

/** What a layout may do to the text of a field, by the names that layouts use. */
const rules: Readonly<Record<string, (text: string, inputType?: string) => string>> = {
  ALPHA: (text) => text.replace(/[^A-Za-z\s]/g, ''),
  ALPHA_NUMERIC: (text) => text.replace(/[^A-Za-z\d\s]/g, ''),
  FLOAT: decimal,
  NO_COMMA: (text) => text.replaceAll(',', ''),
  NO_DUP_SPACE: (text) => text.replace(/\s+/g, ' '),
  NO_SPACE: (text) => text.replace(/\s/g, ''),
  NUMERIC: (text) => text.replace(/[^\d\s]/g, ''),
  REMOVE_LEADING_ZERO: (text, inputType) =>
    inputType === 'number' && !Number.isNaN(amountOf(text)) ? text.replace(/^0+(?=\d)/, '') : text,
  TRIM: (text) => text.trim(),
  TRIM_START: (text) => text.trimStart(),
  UPPERCASE: (text) => text.toUpperCase(),
};

/** The text after the named rules, one after the other. A number becomes a text, any other value nothing. */
export function applyFormatting(value: unknown, names: readonly string[], inputType?: string): unknown {
  if (!names.length) return value;
  if (typeof value !== 'string' && typeof value !== 'number') return undefined;
  return names.reduce((text, name) => own(rules, name)?.(text, inputType) ?? text, String(value));
}
