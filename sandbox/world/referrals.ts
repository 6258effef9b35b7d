import { Refusal } from '../server/area';
import { perAccount } from './accounts';
import { hasPast } from './ledger';

/** The state of a friend whom the user has invited. */
type Friend = 'invited' | 'joined' | 'toRemind' | 'reminded';

/** In rupees, for each of the two friends. */
export const REWARD = 100;
const LEFT = 3;

/** People from the address book, by their numbers. */
const invitedBefore: [string, Friend][] = [
  ['9820011001', 'joined'],
  ['9820011002', 'invited'],
  ['9820011003', 'toRemind'],
  ['9820011004', 'reminded'],
  ['9820011007', 'joined'],
];

/** Whom each user has invited, by number, and how many of them there may be. */
export const referralsOf = perAccount((account) => {
  const friends = new Map(hasPast(account) ? invitedBefore : []);
  return { friends, allowed: friends.size + LEFT };
});
type Referrals = ReturnType<typeof referralsOf>;

export const numbersOf = ({ friends }: Referrals, wanted: Friend): string[] =>
  [...friends].flatMap(([number, friend]) => (friend === wanted ? number : []));

export function inviteFriend({ friends, allowed }: Referrals, number: string): void {
  if (!/^[6-9]\d{9}$/.test(number)) throw new Refusal(400, 'This is not a valid mobile number');
  if (friends.has(number)) throw new Refusal(409, 'You have already invited this friend');
  if (friends.size >= allowed) throw new Refusal(409, 'You have no invitations left');
  friends.set(number, 'invited');
}

export function remindFriend({ friends }: Referrals, number: string): void {
  if (friends.get(number) !== 'toRemind') throw new Refusal(409, 'This friend does not need a reminder');
  friends.set(number, 'reminded');
}
