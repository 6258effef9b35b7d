import { compare, cutAmount, divide, multiply, raiseAmount, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/** What can be wrong with an amount. */
export type Flaw = 'empty' | 'tooMuch' | 'tooLittle' | 'offStep' | 'short' | 'shortOfFees';

/**
 * What an amount has to fit: numbers, or texts as the backend writes them. What is missing is not known yet, and
 * forbids nothing.
 */
export interface AmountRules {
  /** What the user cannot do with such an amount: "buy", "withdraw". */
  verb?: string;
  least?: unknown;
  most?: unknown;
  /** Only multiples of it are taken. */
  step?: unknown;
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
  /** Of the money that a deposit has to bring: none for whole rupees, 2 for dollars and cents. */
  decimals?: number;
  /** How an amount reads in a complaint. */
  show?: (amount: string) => string;
  /** Complaints of the form's own, in place of the usual ones. */
  words?: Readonly<Partial<Record<Exclude<Flaw, 'empty'>, string>>>;
}

export interface Verdict {
  flaw?: Flaw;
  /** What to say about it under the field; empty when there is nothing to say. */
  error: string;
  /** What the button says in place of its own title. */
  title?: string;
  /** Where the button leads. While that is nowhere, it is off. */
  leadsTo?: 'next' | 'deposit';
  /** What a deposit has to bring. */
  missing?: number;
}

const isKnown = (limit: unknown) => parseAmount(limit) !== undefined;
const exceeds = (amount: unknown, limit: unknown) => isKnown(limit) && compare(amount, limit) > 0;
const isMultiple = (amount: unknown, step: unknown) =>
  compare(multiply(cutAmount(divide(amount, step), 0), step), amount) === 0;

/** Judges an amount: what is wrong with it, what the button says, and where that leads. */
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
