import dayjs from 'dayjs';
import { capitalise } from '@/core/capitalise';
import { readDate } from '@/core/dates';
import { getAge } from '@/sdui/fields/validators';
import { isSameName, type Nominee } from './nominees';

/** What the user has entered of a nominee. */
export interface Entry {
  name: string;
  /** As layouts write it: "SON". */
  relation: string;
  /** Such as "2001-12-31". */
  birth: string;
  guardian: string;
  guardianRelation: string;
}

/** What the backend knows of the user. */
export interface Investor {
  full_name?: unknown;
  dob?: unknown;
}

export const nothing: Entry = { name: '', relation: '', birth: '', guardian: '', guardianRelation: '' };

export const isMinor = ({ birth }: Entry) => birth !== '' && getAge(birth) < 18;

function birthFlaw({ relation, birth }: Entry, { dob }: Investor): string {
  const investor = readDate(String(dob ?? ''));
  if (!birth || !investor.isValid()) return '';
  const born = readDate(birth);
  if (investor.isAfter(born, 'day') && /^(SON|DAUGHTER)$/.test(relation))
    return `${capitalise(relation)}'s age should be less than Investor's age`;
  if (investor.isBefore(born, 'day') && /^(FATHER|MOTHER)$/.test(relation))
    return `${capitalise(relation)}'s age should be greater than Investor's age`;
  return born.isSame(dayjs(), 'day') ? "You cannot select today's date" : '';
}

function nameFlaw({ name }: Entry, { full_name }: Investor, known: readonly Nominee[]): string {
  if (isSameName(full_name, name)) return 'Nominee and Investor name should be different';
  return known.some((nominee) => isSameName(nominee.name, name))
    ? 'You have already added nominee with this name'
    : '';
}

/** The error message for each field; an empty text if there is none. */
export const flawsOf = (entry: Entry, investor: Investor, known: readonly Nominee[]) => ({
  name: nameFlaw(entry, investor, known),
  birth: birthFlaw(entry, investor),
  guardian: isSameName(entry.name, entry.guardian) ? 'Nominee and Guardian name should be different' : '',
});

export function isEntryComplete(entry: Entry, flaws: ReturnType<typeof flawsOf>): boolean {
  const { name, relation, birth, guardian, guardianRelation } = entry;
  if (!name.trim() || !relation || !birth || flaws.name || flaws.birth) return false;
  return !isMinor(entry) || (!!guardian.trim() && !!guardianRelation && !flaws.guardian);
}

/** The nominee whom the user has entered. They have no share yet. */
export const nomineeFrom = (entry: Entry): Omit<Nominee, 'id' | 'percentage'> => ({
  name: entry.name.trim(),
  relationship: capitalise(entry.relation),
  dob: entry.birth,
  ...(isMinor(entry) && {
    guardian_name: entry.guardian.trim(),
    guardian_relationship: capitalise(entry.guardianRelation),
  }),
});
