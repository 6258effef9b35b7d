import { compare, raiseAmount, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/**
 * What an amount has to fit: numbers, or texts as the backend writes them. What is missing is not known yet, and
 * forbids nothing.
 */
export interface AmountRules {
  /** What the user cannot do with such an amount: "buy", "withdraw". */
  verb: string;
  least?: unknown;
  most?: unknown;
  /** Other offers, which take more, and what to say where one of them would take the amount. */
  others?: readonly { most: unknown; words?: string }[];
  /** What the user can spend. */
  balance?: unknown;
  /** The amount with the fees that come on top of it. */
  payable?: unknown;
  /** The largest amount for which the balance covers the fees, too. */
  affordable?: unknown;
  /** What the button says when money is missing, and leads to a deposit. Without it there can be none. */
  recharge?: string;
  /** How an amount reads in a complaint. */
  show?: (amount: string) => string;
}

export interface Verdict {
  /** What is wrong with the amount. */
  flaw?: 'empty' | 'tooMuch' | 'tooLittle' | 'short' | 'shortOfFees';
  /** What to say about it under the field; empty when there is nothing to say. */
  error: string;
  /** What the button says in place of its own title. */
  title?: string;
  /** Where the button leads. While that is nowhere, it is off. */
  leadsTo?: 'next' | 'deposit';
  /** Whole rupees that a deposit has to bring. */
  missing?: number;
}

const isKnown = (limit: unknown) => parseAmount(limit) !== undefined;
const exceeds = (amount: unknown, limit: unknown) => isKnown(limit) && compare(amount, limit) > 0;

/** Judges an amount: what is wrong with it, what the button says, and where that leads. */
export function checkAmount(amount: unknown, rules: AmountRules): Verdict {
  const { verb, least, most, balance, payable = amount, affordable, recharge, show = String } = rules;
  if (compare(amount, 0) <= 0) {
    const isBroke = isKnown(balance) && compare(balance, 0) <= 0;
    return { flaw: 'empty', error: '', title: isBroke ? recharge : undefined };
  }
  if (exceeds(amount, most)) {
    const other = rules.others?.find((offer) => offer.words && !exceeds(amount, offer.most));
    return { flaw: 'tooMuch', error: other?.words ?? `You cannot ${verb} more than ${show(String(most))}` };
  }

  const isShort = exceeds(amount, balance);
  const lacking = [subtract(payable, balance), isKnown(affordable) ? subtract(amount, affordable) : '0'];
  const missing = isKnown(balance) ? lacking.sort(compare).at(-1) : '0';
  if (compare(missing, 0) > 0) {
    const fees = 'You don’t have enough balance to pay fees';
    const advice = exceeds(affordable, 0) ? `. Please reduce order value to ${show(String(affordable))}` : '';
    return {
      flaw: isShort ? 'short' : 'shortOfFees',
      error: isShort ? "You don't have enough balance" : fees + advice,
      ...(recharge && { title: recharge, leadsTo: 'deposit', missing: Number(raiseAmount(missing, 0)) }),
    };
  }
  if (isKnown(least) && compare(amount, least) < 0)
    return { flaw: 'tooLittle', error: `You cannot ${verb} less than ${show(String(least))}` };
  return { error: '', leadsTo: 'next' };
}
