/**
 * How long others take, in milliseconds. Tests may change it, so that nothing ends by itself while they still look at
 * it.
 */
export const times = {
  /** A slow bank. */
  bank: 20_000,
  /** The exchange that prepares a mandate. */
  exchange: 5000,
  /** Whoever checks an identity, or the answers for an account. */
  review: 10_000,
};
