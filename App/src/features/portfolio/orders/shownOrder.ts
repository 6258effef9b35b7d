import type { Fact } from '@/design-system/basics/Facts';

/** What a card and its sheet tell of an order, whatever was ordered. */
export interface ShownOrder {
  name?: string;
  /** Address of the logo. */
  icon?: string;
  time: string;
  /** The label of a state that badges know. */
  status?: string;
  type?: string;
  /** What is done with a fund. */
  operation?: string;
  facts: readonly Fact[];
  /** What the user has to know before he does anything with it. */
  disclaimer?: string;
}
