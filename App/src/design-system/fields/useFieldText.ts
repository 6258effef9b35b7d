import { useState } from 'react';
import { compare } from '@/core/money/decimal';
import { type Edit, fits, formatKeyboardInput, typeAmount, typeNumber } from '@/core/money/typing';
import type { InputVariant } from '@/design-system/theme/vocabulary';

export interface FieldTextProps {
  value?: string;
  type?: InputVariant;
  /** An amount, with its digits grouped. */
  isGrouped?: boolean;
  /** Most decimals of an amount. */
  precision?: number;
  maxLength?: number;
  /** Makes the text that is shown and reported out of a typed or pasted one. */
  format?: (typed: string, shown: string) => string;
  /** The owner answers what is typed from the first key on. Others show that they do by a value of their own. */
  isOwned?: boolean;
  onChange?: (text: string) => void;
}

const isNumber = ({ type, isGrouped }: FieldTextProps) =>
  isGrouped || type === 'number' || type === 'pattern';

/**
 * What the platform is told of the largest length: nothing where a pasted text is to be read first. Cut before that,
 * ₹1,00,00,000 would be 1,00,000.
 */
export const platformLength = (props: FieldTextProps) =>
  isNumber(props) || props.format ? undefined : props.maxLength;

/** What the field makes of a changed text. */
function read(shown: string, changed: string, edit: Edit | undefined, props: FieldTextProps): string {
  const { isGrouped, precision, maxLength, format } = props;
  const typed = isNumber(props) ? typeNumber(shown, changed, edit) : changed;
  if (isGrouped) return typeAmount(shown, typed, { precision, maxLength });
  if (format) return format(typed, shown);
  if (!isNumber(props) || typed === shown) return typed;
  const next = precision === undefined ? typed : typeAmount(shown, typed, { precision });
  const bare = next.replaceAll(',', '');
  return fits(shown, bare, maxLength) ? bare : shown;
}

/**
 * The text that a field shows. It is the owner's, except where the owner never answers what is typed, as in a layout
 * that only brings a first value; and an amount stays as it is typed as long as the owner means the same by its
 * answer, which to "12." may be 12.
 */
export function useFieldText(props: FieldTextProps) {
  const { isGrouped = false, isOwned = false } = props;
  // an owner may say null for no text
  const value = props.value ?? '';
  const given = isGrouped ? formatKeyboardInput(value) : String(value);
  const [first] = useState(given);
  const [answers, setAnswers] = useState(isOwned);
  const [typed, setTyped] = useState(given);
  const [isTyping, setTyping] = useState(false);
  if (!answers && (isOwned || given !== first)) setAnswers(true);
  const isMeant = isGrouped && isTyping && compare(typed, given) === 0;
  const text = answers && !isMeant ? given : typed;

  return {
    text,
    change(changed: string, edit?: Edit) {
      const next = read(text, changed, edit, props);
      setTyped(next);
      setTyping(true);
      if (next !== text) props.onChange?.(next);
    },
    /** Typing is over: the text is the owner's again. */
    settle: () => setTyping(false),
  };
}
