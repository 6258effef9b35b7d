import { RETURNING } from '../world/accounts';
import { learn } from '../world/checkEnds';
import type { Fault } from '../world/faults';
import type { Identity } from '../world/identity';
import { receiveTransfer } from '../world/payments';
import type { Currency } from '../world/wallet';
import type { World } from '../world/world';
import { type Answer, Refusal } from './area';

const KINDS: readonly Fault['kind'][] = ['fail', 'status', 'empty', 'drop', 'twice', 'delay'];

interface Transfer {
  amount: number;
  currency: Currency;
  phone: string;
}

/** What tests and developers can change in the sandbox. The app never calls these. */
export const controls: Record<string, Answer> = {
  'POST /sandbox/faults': (fault: Partial<Fault>, { world }) => {
    const { kind, operation, path } = fault;
    if (!kind || !KINDS.includes(kind) || !(operation || path))
      throw new Refusal(400, `a fault needs an operation or a path, and a kind: ${KINDS.join(', ')}`);
    world.faults.add({ ...fault, kind });
    return { success: true };
  },
  'DELETE /sandbox/faults': (_, { world }) => {
    world.faults.clear();
    return { success: true };
  },
  'GET /sandbox/requests': ({ name }: { name?: string }, { world }) =>
    world.requests.filter((each) => name === undefined || each.name === name),
  /** Sets remote parameters, by name. */
  'PUT /sandbox/parameters': (given: Record<string, string>, { world }) => {
    for (const [name, value] of Object.entries(given)) world.parameters.set(name, value);
    return { success: true };
  },
  /** Tells which requests had other variables than they declare, and forgets them. */
  'DELETE /sandbox/misfits': (_, { world }) => world.misfits.splice(0),
  /** Sets how many seconds the price of an order holds. */
  'POST /sandbox/quotes': ({ seconds }: { seconds?: number }, { world }) => {
    if (typeof seconds !== 'number') throw new Refusal(400, 'a quote needs seconds');
    world.quoteSeconds = seconds;
    return { success: true };
  },
  /** From now on answers come in other ways, which `world.turned` describes. */
  'POST /sandbox/turn': ({ way = 1 }: { way?: World['turned'] }, { world }) => {
    world.turned = way;
    return { success: true };
  },
  /** Lets a bank transfer arrive in a user's wallet: by default in rupees, for the returning user. */
  'POST /sandbox/deposits': (
    { amount, currency = 'inr', phone = RETURNING.phone }: Partial<Transfer>,
    { world },
  ) => {
    const account = world.accounts.find((each) => each.phone === phone);
    if (!account || typeof amount !== 'number') throw new Refusal(400, 'a deposit needs an amount');
    receiveTransfer(account, { amount, currency });
    return { success: true };
  },
  /** Sets how far a user has come with the checks: `{ phone, usStocks: 'PASS' }`. */
  'PUT /sandbox/identity': ({ phone, ...known }: Partial<Identity> & { phone?: string }, { world }) => {
    const account = world.accounts.find((each) => each.phone === phone);
    if (!account) throw new Refusal(400, 'an identity needs the phone of a user');
    learn(account, known);
    return { success: true };
  },
  'POST /sandbox/reset': ({ accessSeconds }: { accessSeconds?: number }, { world }) => {
    world.reset(accessSeconds);
    return { success: true };
  },
};
