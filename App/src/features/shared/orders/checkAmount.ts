import { compare, cutAmount, divide, multiply, raiseAmount, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/** What can be wrong with an amount. */
type Flaw = 'empty' | 'tooMuch' | 'tooLittle' | 'offStep' | 'short' | 'shortOfFees';

/**
 * The rules for an amount. Limits are numbers, or texts as the backend writes them. A missing limit is not known yet,
 * and forbids nothing.
 */
export interface AmountRules {
  /** The verb for error messages, such as "buy" in "You cannot buy less than ₹100". */
  verb?: string;
  least?: unknown;
  most?: unknown;
  /** The amount must be a multiple of this. */
  step?: unknown;
  /** Other offers with higher limits, each with the message for an amount that only that offer accepts. */
  others?: readonly { most: unknown; words?: string }[];
  /** What the user can spend. */
  balance?: unknown;
  /** The amount including fees. */
  payable?: unknown;
  /** The largest amount for which the balance covers the fees, too. */
  affordable?: unknown;
  /** Title of the button when money is missing, and it opens a deposit. Without it, no deposit is offered. */
  recharge?: string;
  /** Decimals of the missing amount: 0 for whole rupees, 2 for dollars and cents. */
  decimals?: number;
  /** Formats an amount for the error messages. */
  show?: (amount: string) => string;
  /** Error messages that replace the usual ones. */
  words?: Readonly<Partial<Record<Exclude<Flaw, 'empty'>, string>>>;
}

export interface Verdict {
  flaw?: Flaw;
  /** The error message under the field. Empty when there is none. */
  error: string;
  /** A title that replaces the button's own. */
  title?: string;
  /** What the button opens. Without it, the button is disabled. */
  leadsTo?: 'next' | 'deposit';
  /** The amount that a deposit must have. */
  missing?: number;
}

const isKnown = (limit: unknown) => parseAmount(limit) !== undefined;
const exceeds = (amount: unknown, limit: unknown) => isKnown(limit) && compare(amount, limit) > 0;
const isMultiple = (amount: unknown, step: unknown) =>
  compare(multiply(cutAmount(divide(amount, step), 0), step), amount) === 0;

/** Checks an amount. The result tells what is wrong with it, and what the button shows and opens. */
export function checkAmount(amount: unknown, rules: AmountRules): Verdict {
  const { verb = 'enter', least, most, step, balance, payable = amount, affordable } = rules;
  const { recharge, decimals = 0, show = String, words = {} } = rules;
  if (compare(amount, 0) <= 0) {
    const isBroke = isKnown(balance) && compare(balance, 0) <= 0;
    return { flaw: 'empty', error: '', title: isBroke ? recharge : undefined };
  }
  if (exceeds(amount, most)) {
    const other = rules.others?.find((offer) => offer.words && !exceeds(amount, offer.most));
    const usual = `You cannot ${verb} more than ${show(String(most))}`;
    return { flaw: 'tooMuch', error: other?.words ?? words.tooMuch ?? usual };
  }

  const lacking = [subtract(payable, balance), isKnown(affordable) ? subtract(amount, affordable) : '0'];
  const missing = isKnown(balance) ? lacking.sort(compare).at(-1) : '0';
  if (compare(missing, 0) > 0) {
    const flaw = exceeds(amount, balance) ? 'short' : 'shortOfFees';
    const fees = 'You don’t have enough balance to pay fees';
    const advice = exceeds(affordable, 0) ? `. Please reduce order value to ${show(String(affordable))}` : '';
    const usual = { short: "You don't have enough balance", shortOfFees: fees + advice };
    return {
      flaw,
      error: words[flaw] ?? usual[flaw],
      ...(recharge && {
        title: recharge,
        leadsTo: 'deposit',
        missing: Number(raiseAmount(missing, decimals)),
      }),
    };
  }
  if (isKnown(least) && compare(amount, least) < 0) {
    const usual = `You cannot ${verb} less than ${show(String(least))}`;
    return { flaw: 'tooLittle', error: words.tooLittle ?? usual };
  }
  if (exceeds(step, 0) && !isMultiple(amount, step)) {
    const usual = `You can only ${verb} multiples of ${show(String(step))}`;
    return { flaw: 'offStep', error: words.offStep ?? usual };
  }
  return { error: '', leadsTo: 'next' };
}
