/**
 * Amounts with which to try what can go wrong: an order, a stake or a transfer of exactly this amount, in rupees or
 * coins as typed, ends as listed here. All other amounts succeed.
 */
export const magicAmounts = {
  101: { fate: 'fails', words: 'It is accepted, and fails a moment later. The money is refunded.' },
  102: { fate: 'staysPending', words: 'It is accepted, and stays pending.' },
  103: { fate: 'isRefused', words: 'It is refused.' },
  104: { fate: 'isNeverAnswered', words: 'It is done, but the answer never comes.' },
  105: { fate: 'fillsInPart', words: 'Half of it is done. A payment is refunded.' },
  106: { fate: 'isNeverTold', words: 'It is done, but whoever asks for the result gets no answer.' },
} as const;
type Fate = (typeof magicAmounts)[keyof typeof magicAmounts]['fate'];

/** How an amount ends. Where only multiples of a step can be typed, 101 steps count as 101. */
export const fateOf = (amount: unknown, step = 1): Fate | undefined =>
  magicAmounts[(Number(amount) / step) as keyof typeof magicAmounts]?.fate;

/** An answer that never comes. */
export const never = () => new Promise<never>(() => {});
