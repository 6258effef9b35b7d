import { beforeEach, expect, test, vi } from 'vitest';
import { entries, setEntries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { type Entry, flawsOf, isEntryComplete, nomineeFrom, nothing } from './addition';
import { answerRemoval, areSharesFine, editNomineeDetails, undoChanges } from './edit';
import { flawOf, type Nominee, nominees, withEqualShares } from './nominees';

vi.setSystemTime(new Date(2027, 0, 15));
beforeEach(clearStore);

const named = (...names: string[]) =>
  withEqualShares(names.map((name, i) => ({ id: i as unknown, name }) as Nominee));
const shares = () => nominees().map(({ name, percentage }) => `${name} ${percentage}`);

test.each([
  [[34, 33, 33], undefined],
  [[60, 30], 'Left: 10%'],
  [[70, 40], 'Over: 10%'],
  [[100, 0], 'Nothing for one'],
  [[], 'Left: 100%'],
])('shares of %j', (list, flaw) => {
  expect(flawOf(list, ['Nothing for one', 'Left:', 'Over:'])).toBe(flaw);
});

test('a removed nominee comes back if the user leaves, but not after the list was saved', () => {
  const edit = () => editNomineeDetails({ params: {} });
  const remove = (id: string) => {
    setEntries({ deleteNominee: { id, showBottomSheet: true } });
    answerRemoval(true);
  };
  setEntries({ nomineeList: named('Ann', 'Bob', 'Cid') });
  expect(shares()).toEqual(['Ann 34', 'Bob 33', 'Cid 33']);
  edit();
  remove('0');
  expect(shares()).toEqual(['Bob 50', 'Cid 50']);
  undoChanges();
  expect(shares()).toEqual(['Bob 34', 'Cid 33', 'Ann 33']);
  edit();
  remove('1');
  edit();
  undoChanges();
  expect(shares()).toEqual(['Cid 50', 'Ann 50']);

  // what the user has shared out by hand stays when nobody was removed
  setEntries({ nomineeList: nominees().map((each, i) => ({ ...each, percentage: i ? 80 : 30 })) });
  edit();
  edit();
  expect(entries().nomineeListEdit).toBe(true);
  undoChanges();
  expect(shares()).toEqual(['Cid 30', 'Ann 80']);
});

test('a nominee without a share is not fine', () => {
  setEntries({
    nomineeList: [
      { id: '0', name: 'Ann', percentage: 100 },
      { id: '1', name: 'Bob' },
    ],
  });
  expect(areSharesFine()).toBe(false);
});

const investor = { full_name: 'Asha Verma', dob: '31-12-1990' };
const son: Entry = { ...nothing, name: 'Om Verma', relation: 'SON', birth: '2009-01-15' };
const child: Entry = { ...son, birth: '2009-01-16' };
const guarded = { guardian: 'Lata Rao ', guardianRelation: 'MOTHER' };

test.each<[string, Entry, boolean]>([
  ['is 18', son, true],
  ['is a minor', child, false],
  ['is a minor with a guardian', { ...child, ...guarded }, true],
  ['is their own guardian', { ...child, ...guarded, guardian: 'om  verma' }, false],
  ['has the name of the user', { ...son, name: 'ASHA  verma' }, false],
  ['is listed already', { ...son, name: 'lata RAO' }, false],
  ['is a son older than the user', { ...son, birth: '1990-12-30' }, false],
  ['is a father younger than the user', { ...son, relation: 'FATHER' }, false],
  ['is born today', { ...child, ...guarded, birth: '2027-01-15' }, false],
  ['has no relation', { ...son, relation: '' }, false],
  ['has only blanks for a name', { ...son, name: '  ' }, false],
])('a nominee who %s', (_, entry, isFine) => {
  expect(isEntryComplete(entry, flawsOf(entry, investor, named('Lata Rao')))).toBe(isFine);
});

test('a guardian is named only for minors', () => {
  const about = { name: 'Om Verma', relationship: 'Son' };
  expect(nomineeFrom({ ...son, ...guarded })).toEqual({ ...about, dob: '2009-01-15' });
  expect(nomineeFrom({ ...child, ...guarded })).toEqual({
    ...about,
    dob: '2009-01-16',
    guardian_name: 'Lata Rao',
    guardian_relationship: 'Mother',
  });
});
