import { randomUUID } from 'node:crypto';
import { cutAmount, divide, multiply } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount } from './accounts';
import { fateOf } from './fates';
import { mayTrade } from './identity';
import { type Coin, coinBySymbol, DAY } from './market';
import { quantity } from './orders';
import { balanceOf, move, receive } from './wallet';

/** What a coin earns while it is locked: percent a year, for so many days, and for how much of it. */
export interface Offer {
  coin: Coin;
  rate: number;
  days: number;
  least: number;
  most: number;
}

const offer = (symbol: string, rate: number, days: number, least: number, most: number): Offer => ({
  coin: coinBySymbol.get(symbol)!,
  rate,
  days,
  least,
  most,
});
export const offers: readonly Offer[] = [
  offer('eth', 4, 30, 0.01, 10),
  offer('sol', 6, 90, 0.1, 500),
  offer('doge', 2, 7, 100, 100_000),
  offer('ada', 3, 30, 10, 50_000),
];
export const offerFor = (symbol: string): Offer | undefined =>
  offers.find(({ coin }) => coin.symbol === symbol);

/** A part of a coin that is locked, or was. */
export interface Stake {
  id: string;
  offer: Offer;
  amount: number;
  begunAt: number;
  /** When the user has ended it early. */
  releasedAt?: number;
  /** It has yet to be confirmed. */
  isPending?: boolean;
  /** The coins can be used again. */
  isBack?: boolean;
}

/** How long the coins stay blocked after the end, in milliseconds. In reality it is a week. */
export const COOL_OFF = 60_000;

export const endOf = ({ begunAt, offer }: Stake): number => begunAt + offer.days * DAY;
export const backAt = (stake: Stake): number => (stake.releasedAt ?? endOf(stake)) + COOL_OFF;

export function stateOf(stake: Stake, now = Date.now()) {
  if (now >= backAt(stake)) return stake.releasedAt ? 'unlocked' : 'matured';
  return now >= backAt(stake) - COOL_OFF ? 'cool_off' : 'locked_in';
}

/** What a stake earns until its end. */
export const rewardOf = ({ coin, rate, days }: Offer, amount: number): number =>
  Number(cutAmount(divide(multiply(amount, rate * days), 36_500), coin.quantityDecimals));

/** A stake of the investor from before the sandbox started. */
const earlier = (): Stake => ({
  id: randomUUID(),
  offer: offers[0]!,
  amount: 0.1,
  begunAt: Date.now() - 40 * DAY,
  isBack: true,
});

/** What each user has locked, the newest first. */
export const stakesOf = perAccount<Stake[]>(({ phone }) => (phone === INVESTOR.phone ? [earlier()] : []));

/** Returns the coins that are due. The server calls it before each answer to the user. */
export function settleStakes(account: Account): void {
  for (const stake of stakesOf(account)) {
    const { offer, amount, releasedAt, isBack } = stake;
    if (isBack || Date.now() < backAt(stake)) continue;
    stake.isBack = true;
    move(account, offer.coin.symbol, amount, 'staked', 'free');
    if (!releasedAt) receive(account, offer.coin.symbol, rewardOf(offer, amount));
  }
}

/** A stake that the user is about to confirm. That works once. */
export interface Intent {
  id: string;
  offer: Offer;
  amount: number;
  isUsed?: boolean;
  /** The stake that has come of it, if it worked. */
  stake?: Stake;
}
const intentsOf = perAccount(() => new Map<string, Intent>());

function check(account: Account, { offer, amount }: Pick<Intent, 'offer' | 'amount'>) {
  const { coin, least, most } = offer;
  if (!mayTrade(account)) throw new Refusal(400, 'Please verify your identity first');
  if (!(amount >= least)) throw new Refusal(400, `You can lock ${quantity(coin, least)} or more`);
  if (amount > most) throw new Refusal(400, `You can lock ${quantity(coin, most)} at most`);
  if (amount > balanceOf(account, coin.symbol)) throw new Refusal(400, `You do not have enough ${coin.name}`);
}

export function intend(account: Account, symbol = '', amount = 0): Intent {
  const offer = offerFor(symbol);
  if (!offer) throw new Refusal(400, 'You cannot earn on this coin');
  check(account, { offer, amount });
  const intent = { id: randomUUID(), offer, amount };
  intentsOf(account).set(intent.id, intent);
  return intent;
}

export function intentOf(account: Account, id = ''): Intent {
  const intent = intentsOf(account).get(id);
  if (!intent) throw new Refusal(400, 'Something went wrong. Please start again');
  return intent;
}

/** Locks the coins that the user has confirmed. */
export function lock(account: Account, id?: string): Intent {
  const intent = intentOf(account, id);
  const { offer, amount } = intent;
  const fate = fateOf(amount);
  if (intent.isUsed) throw new Refusal(400, 'These coins are already locked');
  if (fate === 'isRefused') throw new Refusal(400, 'The network did not accept it. Please try again later');
  check(account, intent);
  intent.isUsed = true;
  if (fate === 'fails') return intent;
  const stake: Stake = {
    id: randomUUID(),
    offer,
    amount: fate === 'fillsInPart' ? amount / 2 : amount,
    begunAt: Date.now(),
    isPending: fate === 'staysPending',
  };
  move(account, offer.coin.symbol, stake.amount, 'free', 'staked');
  stakesOf(account).unshift(stake);
  intent.stake = stake;
  return intent;
}

/** Ends a stake early, without a reward. */
export function release(account: Account, id = ''): void {
  const stake = stakesOf(account).find((each) => each.id === id);
  if (!stake || stateOf(stake) !== 'locked_in') throw new Refusal(400, 'These coins are no longer locked');
  stake.releasedAt = Date.now();
}
