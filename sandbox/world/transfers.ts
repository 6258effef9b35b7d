import { randomUUID } from 'node:crypto';
import { add } from '@/core/money/decimal';
import { own } from '@/core/records';
import { Refusal } from '../server/area';
import { type Account, perAccount } from './accounts';
import { fateOf } from './fates';
import { hasPast } from './ledger';
import { type Coin, DAY } from './market';
import { ordersOf, quantity } from './orders';
import { orderStates } from './states';
import { balanceOf, give, move } from './wallet';

/** A wallet outside, to which a user can send coins of one kind. */
export interface Address {
  id: string;
  coin: string;
  label: string;
  address: string;
  activeFrom: number;
}

const BASE58 = '[1-9A-HJ-NP-Za-km-z]';
/** How the addresses of a coin look. All others are like those of Ethereum, on which most coins live. */
const forms = {
  btc: new RegExp(`^(bc1[a-z0-9]{39,59}|[13]${BASE58}{25,33})$`),
  doge: new RegExp(`^D${BASE58}{33}$`),
  sol: new RegExp(`^${BASE58}{43,44}$`),
};
const usual = /^0x[0-9a-fA-F]{40}$/;
export const isAddressOf = (coin: string, address: string): boolean =>
  (own(forms, coin) ?? usual).test(address);

const known = (coin: string, label: string, address: string): Address => ({
  id: randomUUID(),
  coin,
  label,
  address,
  activeFrom: Date.now() - 30 * DAY,
});

/** Users who have traded before have sent coins, too. */
export const addressesOf = perAccount<Address[]>((account) =>
  hasPast(account)
    ? [
        known('btc', 'My hardware wallet', 'bc1q5x7k2v9m3t8r4w6y0n2p5s7d9f3g6h8j4l0z2c'),
        known('doge', 'My brother', 'D8vFz4p1L37jdg47HXKtSHA5uYLYxbGgPD'),
      ]
    : [],
);

/** It can be used a day later, so that somebody who has taken over the account cannot empty it at once. */
export function addAddress(account: Account, coin = '', label = '', address = ''): void {
  if (!isAddressOf(coin, address))
    throw new Refusal(400, `This is not a valid ${coin.toUpperCase()} address`);
  const mine = addressesOf(account);
  if (mine.some((each) => each.coin === coin && each.address === address))
    throw new Refusal(400, 'You have already saved this address');
  mine.push({ id: randomUUID(), coin, label, address, activeFrom: Date.now() + DAY });
}

/** What the network takes, worth about 40 rupees. */
export const networkFee = ({ opening }: Coin): number => Number((40 / opening).toPrecision(1));

export interface Transfer {
  id: string;
  coin: Coin;
  amount: number;
  fee: number;
  to: Address;
  /** Undefined until the user has proved who they are. */
  sentAt?: number;
  state?: 'SUCCESS' | 'PROGRESS' | 'FAILED';
}
const transfersOf = perAccount(() => new Map<string, Transfer>());

/** Takes note of what the user wants to send. Nothing moves before they have proved who they are. */
export function prepare(account: Account, coin: Coin, amount: number, addressId = ''): Transfer {
  const to = addressesOf(account).find(({ id }) => id === addressId);
  if (to?.coin !== coin.symbol) throw new Refusal(400, 'Please choose an address of this coin');
  if (to.activeFrom > Date.now()) throw new Refusal(400, 'This address cannot be used yet');
  if (fateOf(amount) === 'isRefused') throw new Refusal(400, 'The network is not accepting transfers today');
  const fee = networkFee(coin);
  if (!(amount > 0) || Number(add(amount, fee)) > balanceOf(account, coin.symbol))
    throw new Refusal(400, `You do not have enough ${coin.name}`);
  const transfer = { id: randomUUID(), coin, amount, fee, to };
  transfersOf(account).set(transfer.id, transfer);
  return transfer;
}

/** Sends the coins, once. */
function carryOut(account: Account, transfer: Transfer) {
  if (transfer.sentAt) return;
  transfer.sentAt = Date.now();
  const { id, coin, fee, to } = transfer;
  const fate = fateOf(transfer.amount);
  if (fate === 'fillsInPart') transfer.amount /= 2;
  const cost = Number(add(transfer.amount, fee));
  const hasFailed = fate === 'fails' || cost > balanceOf(account, coin.symbol);
  const isOpen = !hasFailed && fate === 'staysPending';
  if (isOpen) move(account, coin.symbol, cost, 'free', 'inOrders');
  else if (!hasFailed) give(account, coin.symbol, cost, 'free');
  transfer.state = hasFailed ? 'FAILED' : isOpen ? 'PROGRESS' : 'SUCCESS';
  const words = hasFailed ? 'Failed, you were not charged' : isOpen ? orderStates.PROGRESS : `To ${to.label}`;
  const amount = quantity(coin, transfer.amount);
  const title = `${coin.name} sent`;
  ordersOf(account).unshift({ id, kind: 'COINS', title, amount, words, isOpen, endedAt: transfer.sentAt });
}

/** What the user has sent. */
export const sentBy = (account: Account): readonly Required<Transfer>[] =>
  [...transfersOf(account).values()].filter((each): each is Required<Transfer> => each.sentAt !== undefined);

/** A prepared transfer, to be carried out once the user has proved who they are. */
export function transferOf(account: Account, id = '') {
  const transfer = transfersOf(account).get(id);
  return transfer && { ...transfer, carryOut: () => carryOut(account, transfer) };
}
