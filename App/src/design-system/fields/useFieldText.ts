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
  /** Turns a typed or pasted text into the one that is shown and reported. */
  format?: (typed: string, shown: string) => string;
  /**
   * The owner updates `value` from the first key on. Without this, the field shows the typed text until `value` has
   * changed once.
   */
  isOwned?: boolean;
  onChange?: (text: string) => void;
}

const isNumber = ({ type, isGrouped }: FieldTextProps) =>
  isGrouped || type === 'number' || type === 'pattern';

/**
 * The length limit that the platform enforces. There is none if a pasted text must be parsed first: cut before that,
 * ₹1,00,00,000 would become 1,00,000.
 */
export const platformLength = (props: FieldTextProps) =>
  isNumber(props) || props.format ? undefined : props.maxLength;

/** Turns what the user has typed or pasted into the new text of the field. */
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
 * The text that a field shows: the owner's value, or the typed text where the owner never updates its value, as in many
 * layouts. An amount also stays as typed while the owner's value means the same: 12 for "12.".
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
