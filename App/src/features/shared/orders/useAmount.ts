import { useEffect, useRef, useState } from 'react';
import { compare, cutAmount, multiply } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AmountRules, checkAmount, type Verdict } from './checkAmount';

/** A part of what the user has: 0.25 for a quarter. */
export interface Share {
  label: string;
  value: number;
}

/** So much is a part of the balance; nothing while nobody knows that. */
export const shareOf = (balance: unknown, part: number, decimals: number) =>
  parseAmount(balance) === undefined ? '' : cutAmount(multiply(balance, part), decimals);

/** An amount that the user types, or picks as a share. A picked one follows the balance. */
export function useAmount(shares: readonly Share[], amountOf: (share: Share) => string) {
  const [typed, type] = useState('');
  const [picked, pick] = useState<string>();
  const share = shares.find(({ label }) => label === picked);
  const amount = share ? amountOf(share) : typed;
  const equal = compare(amount, 0) > 0 && shares.find((each) => compare(amountOf(each), amount) === 0);
  return {
    amount,
    /** The label of the share that the amount is. */
    share: (share || equal || undefined)?.label,
    pick,
    type: (text: string) => {
      pick(undefined);
      type(text);
    },
  };
}

/**
 * Tells later whether a form still holds what it does now. An answer to something else must not lead on: the user would
 * confirm what he has just changed.
 */
export function useUnchanged(...entered: readonly (string | number)[]): () => boolean {
  const now = JSON.stringify(entered);
  const newest = useRef(now);
  useEffect(() => {
    newest.current = now;
  }, [now]);
  return () => newest.current === now;
}

const NOT_ASKED: Verdict = { error: '' };

/** The verdict on the amount of a form, which the user also feels. Without rules there is nothing to judge yet. */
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
  // a field that is emptied for another amount leaves the button its words
  const before = isEmpty && last && rules ? checkAmount(last, { ...rules, payable: undefined }) : verdict;
  return { ...verdict, title: verdict.title ?? before.title };
}
