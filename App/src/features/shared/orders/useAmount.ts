import { useEffect, useState } from 'react';
import { compare, cutAmount, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AmountRules, checkAmount, type Verdict } from './checkAmount';

/** A share of the balance. The value 0.25 stands for a quarter. */
export interface Share {
  label: string;
  value: number;
}

/** A part of the balance as an amount; nothing while the balance is unknown. */
export const shareOf = (balance: unknown, part: number, decimals: number) =>
  parseAmount(balance) === undefined ? '' : cutAmount(multiply(balance, part), decimals);

/** An amount that the user types, or picks as a share of the balance. A picked amount changes with the balance. */
export function useAmount(shares: readonly Share[], amountOf: (share: Share) => string) {
  const [typed, type] = useState('');
  const [picked, pick] = useState<string>();
  const share = shares.find(({ label }) => label === picked);
  const amount = share ? amountOf(share) : typed;
  const equal = compare(amount, 0) > 0 && shares.find((each) => compare(amountOf(each), amount) === 0);
  return {
    amount,
    /** Label of the share that equals the amount. */
    share: (share || equal || undefined)?.label,
    pick,
    type: (text: string) => {
      pick(undefined);
      type(text);
    },
  };
}

const NOT_ASKED: Verdict = { error: '' };

/**
 * What is wrong with the amount of a form, if anything. Each wrong amount also makes the phone vibrate. Without rules
 * nothing is wrong yet.
 */
export function useVerdict(amount: string, rules: AmountRules | undefined): Verdict {
  const [last, keep] = useState('');
  const verdict = rules ? checkAmount(amount, rules) : NOT_ASKED;
  const isEmpty = verdict.flaw === 'empty';
  if (!isEmpty && last !== amount) keep(amount);
  const { error } = verdict;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each amount that is wrong is felt
  useEffect(() => {
    if (error) hapticFeedback('impactLight');
  }, [error, amount]);
  // while the user empties the field to type another amount, the button keeps its title
  const before = isEmpty && last && rules ? checkAmount(last, { ...rules, payable: undefined }) : verdict;
  return { ...verdict, title: verdict.title ?? before.title };
}
