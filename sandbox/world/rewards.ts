import { cutAmount, divide } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { mayTrade } from './identity';
import { hasPast } from './ledger';
import { coinBySymbol, rateAt } from './market';
import { tradeCount } from './orders';
import { totalOf } from './paymentList';
import { receive } from './wallet';

/** A reward under a scratch card. */
interface Reward {
  id: string;
  state: 'READY' | 'LOCKED' | 'REDEEMED';
  /** What the user gets it for. */
  reason: string;
  /** In rupees. Undefined for the gift of a partner. */
  worth?: number;
  coin: string;
  quantity: number;
  /** What the button below the card says. */
  button: string;
  /** The address that the button opens, in the app or outside. */
  link?: string;
}

const FRIENDS = 'Tell your friends';
const BITCOIN = '?navigation=ASSET&symbol=btc';

type Row = readonly [
  state: Reward['state'],
  reason: string,
  worth: number | undefined,
  coin: string,
  button?: string,
  link?: string,
];
// biome-ignore format: a table reads best in rows
const rows: readonly Row[] = [
  ['READY', 'Aarav Mehta has joined', 100, 'btc', FRIENDS],
  ['LOCKED', 'Unlocks when Diya Kapoor makes her first trade', 100, 'btc', 'Send a Reminder'],
  ['READY', 'A month of films from Cinemela', undefined, '', 'See the offer', '/articles/blockchain'],
  ['REDEEMED', 'Meera Joshi has joined', 100, 'btc', 'See Bitcoin', BITCOIN],
  ['LOCKED', 'Unlocks when Farhan Sheikh makes his first trade', 100, 'btc', 'Reminder Sent'],
  ['REDEEMED', 'Your first trade', 25, 'eth'],
  ['REDEEMED', 'Your first price alert', 10, 'btc'],
  ['READY', 'Ten trades in a month', 50, 'eth'],
  ['REDEEMED', 'A quiz without a mistake', 10, 'btc'],
  ['REDEEMED', 'Your first staked coins', 20, 'eth'],
  ['REDEEMED', 'A year with us', 50, 'btc'],
  ['REDEEMED', 'Diwali', 21, 'btc'],
  ['REDEEMED', 'Holi', 21, 'btc'],
  ['READY', 'Your first deposit', 30, 'btc', FRIENDS],
];

/** How much of a coin a number of rupees buys. */
function quantityFor(worth: number, symbol: string): number {
  const coin = coinBySymbol.get(symbol)!;
  return Number(cutAmount(divide(worth, rateAt(coin)), coin.quantityDecimals));
}

const written = (
  { uuid }: Account,
  [state, reason, worth, coin, button = '', link]: Row,
  place: number,
): Reward => ({
  id: `${uuid.slice(0, 8)}-${place + 1}`,
  state,
  reason,
  worth,
  coin,
  quantity: worth ? quantityFor(worth, coin) : 0,
  button,
  link,
});

const listOf = perAccount((account): Reward[] =>
  hasPast(account) ? rows.map((row, i) => written(account, row, i)) : [],
);

/** What a new user gets the first rewards for. */
const firsts: readonly (readonly [reason: string, isDone: (account: Account) => boolean])[] = [
  ['Your first deposit', (account) => totalOf(account, 'DEPOSIT', 'inr') > 0],
  ['Your first trade', (account) => tradeCount(account) > 0],
];

/** The user's rewards, for what they have done. */
export function rewardsOf(account: Account): readonly Reward[] {
  const list = listOf(account);
  for (const [reason, isDone] of firsts)
    if (!list.some((each) => each.reason === reason) && isDone(account)) {
      const [, , worth, coin] = rows.find((row) => row[1] === reason)!;
      list.push(written(account, ['READY', reason, worth, coin, FRIENDS], list.length));
    }
  return list;
}

function find(account: Account, id: string): Reward {
  const reward = rewardsOf(account).find((each) => each.id === id);
  if (!reward) throw new Refusal(404, 'We could not find this reward');
  return reward;
}

/** The reward becomes the user's. Asked again, as after a lost answer, it gives nothing more. */
export function scratch(account: Account, id: string): Reward {
  const reward = find(account, id);
  if (reward.state === 'LOCKED') throw new Refusal(409, 'This card is still locked');
  if (reward.state === 'READY' && reward.worth) receive(account, reward.coin, reward.quantity, reward.worth);
  reward.state = 'REDEEMED';
  return reward;
}

export function remind(account: Account, id: string): void {
  const reward = find(account, id);
  if (reward.button !== 'Send a Reminder') throw new Refusal(409, 'Your friend does not need a reminder');
  reward.button = 'Reminder Sent';
}

/** In rupees, paid in Bitcoin. */
const vouchers = new Map([['WELCOME50', 50]]);
const usedBy = perAccount(() => new Set<string>());

/** Redeems a voucher, and returns its worth. */
export function redeem(account: Account, typed: string): number {
  const code = typed.toUpperCase();
  const worth = vouchers.get(code);
  if (code === 'OLD50') throw new Refusal(410, 'This voucher has expired');
  if (!worth) throw new Refusal(404, 'This code is not valid');
  if (!mayTrade(account)) throw new Refusal(403, 'Please verify your identity first');
  if (usedBy(account).has(code)) throw new Refusal(409, 'You have already used this voucher');
  usedBy(account).add(code);
  receive(account, 'btc', quantityFor(worth, 'btc'), worth);
  return worth;
}
