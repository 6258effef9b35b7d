import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** Somebody who gets a share of the user's funds after them. */
export interface Nominee {
  /** The nominee's position when the list was last numbered. It is not sent to the backend. */
  id: string;
  name: string;
  /** In percent. */
  percentage: number;
  /** The relation to the user, such as "Son". */
  relationship: string;
  /** Such as "2001-12-31". */
  dob: string;
  // of a minor
  guardian_name?: string;
  guardian_relationship?: string;
}

export const MOST = 3;

const listIn = (entry: unknown) => (Array.isArray(entry) ? entry : []) as readonly Nominee[];

/** The nominees that the user has named so far. */
export const nominees = () => listIn(entries().nomineeList);
export const useNominees = () => listIn(useStore((_, entry) => entry('nomineeList')));

/** Gives everybody the same share in whole percents, and the first one what is left over. */
export const withEqualShares = (list: readonly Nominee[]): readonly Nominee[] =>
  list.map((nominee, i) => ({
    ...nominee,
    percentage: Math.floor(100 / list.length) + (i === 0 ? 100 % list.length : 0),
  }));

/** The error messages of a page: for a share of 0, for a total below 100%, and for one above. */
export type ShareWords = readonly string[];

/** What is wrong with the shares; nothing when they are fine. */
export function flawOf(shares: readonly number[], words: ShareWords = []): string | undefined {
  const [empty, tooLittle, tooMuch] = words;
  const total = shares.reduce((sum, share) => sum + share, 0);
  if (shares.includes(0)) return empty || 'Each nominee needs a share';
  if (total < 100) return `${tooLittle || 'Still to share:'} ${100 - total}%`;
  if (total > 100) return `${tooMuch || 'Too much by'} ${total - 100}%`;
  return undefined;
}

const bare = (name: unknown) =>
  String(name ?? '')
    .replace(/\s/g, '')
    .toLowerCase();

/** Whether both are the same name, however it is spaced and capitalised. */
export const isSameName = (one: unknown, other: unknown) => bare(one) !== '' && bare(one) === bare(other);
