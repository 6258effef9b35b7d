import type { ActionRequest } from '@/core/layout';
import { own } from '@/core/records';
import { open } from '../../parts';
import { type Answer, signedIn } from '../../server/area';
import { type Account, perAccount } from '../../world/accounts';
import { identityOf, isIdentified } from '../../world/identity';
import { goTo, wayToIdentity } from './missing';

/** What needs no step but the user's identity, and how the identity check invites them to go on with it. */
const GOALS = {
  deposit: { invitation: 'Continue with your deposit', page: 'BUY_FD' },
  fundAccount: { invitation: 'Continue with your fund account', page: 'MF_PROCEED' },
} as const;

interface Wanted {
  goal?: keyof typeof GOALS;
  /** The bank that takes the deposit. */
  clientId?: number;
}

const wantedBy = perAccount((): Wanted => ({}));

/** Sends the user to the identity check. What they have entered stays on the page below. */
export const proveFirst = (wanted: Wanted) =>
  ({
    name: 'callAPI',
    params: { queries: [{ name: 'proveIdentity', type: 'mutation', variables: { ...wanted } }] },
  }) as const satisfies ActionRequest;

export const proveIdentity: Answer = ({ params: { goal, clientId } = {} }: { params?: Wanted }, caller) => {
  const account = signedIn(caller);
  Object.assign(wantedBy(account), { goal, clientId });
  return goTo(wayToIdentity(account));
};

/**
 * The user has sent the form about themselves, so no page invites them to this any more. The form has a declaration about
 * public offices, which coins ask for, too.
 */
export function goneOn(account: Account, goal: keyof typeof GOALS): void {
  identityOf(account).hasDeclared = true;
  const wanted = wantedBy(account);
  if (wanted.goal === goal) wanted.goal = undefined;
}

/** What the user can go on with, now that it is known who they are. */
export function reachedGoal(account: Account) {
  const { goal, clientId } = wantedBy(account);
  const found = isIdentified(account) && own(GOALS, goal);
  return found ? { title: found.invitation, onClick: open(found.page, { clientId }) } : undefined;
}
