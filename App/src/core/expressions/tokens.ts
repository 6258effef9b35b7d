import { valueAt } from '@/core/entries';
import type { Get } from '@/core/react/tracked';
import { isRecord, own } from '@/core/records';
import { parse } from './parse';
import { textOf } from './values';

// In a token text, a word such as qty_main_exp stands for the entry qty_main. The entry's text takes the word's
// place before anything is computed, so that an entry may also hold a part of an expression.
const TOKEN = '_exp';
const MARK = '-s-';

const noNames = (name: string) => {
  throw new Error(`${name} is a word`);
};

/**
 * The value of a text whose tokens stand between marks, as in "-s-qty_main_exp-s- * 2". When it cannot be computed, the
 * result is the text with the values in place of the tokens; when an entry is missing, it is "0". With `base` the
 * tokens name fields of that entry.
 */
export function calcExpression(text: string, get: Get, base?: string): unknown {
  let joined = '';
  for (const piece of text.split(MARK)) {
    if (!piece.includes(TOKEN)) {
      joined += piece;
      continue;
    }
    const key = piece.replace(TOKEN, '');
    const value = valueAt(get, base ? `${base}.${key}` : key);
    const isEmpty = value === '' || (Array.isArray(value) && !value.length);
    if (!value && value !== 0 && !isEmpty) return '0';
    joined += isEmpty ? '0' : textOf(value);
  }
  if (!joined) return '0';
  try {
    return parse(joined)(noNames);
  } catch {
    return joined;
  }
}

const mark = (text: string) =>
  text.replace(/\w+/g, (word) => {
    const end = word.lastIndexOf(TOKEN) + TOKEN.length;
    return end < TOKEN.length ? word : MARK + word.slice(0, end) + MARK + word.slice(end);
  });

/** An expression as a layout writes it: a text, or a record that chooses one by the value of an entry. */
function textFor(expression: unknown, get: Get): unknown {
  if (!isRecord(expression)) return expression;
  const { identifier, keys, default: otherwise } = expression;
  if (!identifier || !isRecord(keys)) return '';
  const chosen = valueAt(get, identifier);
  return chosen ? own(keys, textOf(chosen).replace(/\s/g, '_')) : otherwise;
}

/** The value of an expression such as "qty_main_exp * price_main_exp". Never fails, see `calcExpression`. */
export const resolveExpression = (expression: unknown, get: Get, base?: string): unknown =>
  calcExpression(mark(textOf(textFor(expression, get) ?? '')), get, base);
