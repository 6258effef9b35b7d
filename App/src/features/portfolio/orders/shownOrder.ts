import type { Fact } from '@/design-system/basics/Facts';

/** An order prepared for its card and sheet, the same for all asset classes. */
export interface ShownOrder {
  name?: string;
  /** Address of the logo. */
  icon?: string;
  time: string;
  /** A label for which there is a badge. */
  status?: string;
  type?: string;
  /** For funds the operation, such as "SIP", for US stocks the amount. */
  operation?: string;
  facts: readonly Fact[];
  /** What the user has to know before they do anything with it. */
  disclaimer?: string;
}
