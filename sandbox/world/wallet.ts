import { add, multiply, roundAmount, subtract } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { type Account, perAccount } from './accounts';
import { mayTrade } from './identity';
import { heldIn } from './ledger';
import { type Coin, coinBySymbol, coinLogo, DAY, priceOf, rateAt, SPREAD } from './market';
import { laidAside } from './pastStockOrders';
import { totalOf } from './paymentList';
import { RUPEES_PER_DOLLAR } from './usStocks';

interface Holding {
  free: number;
  inOrders: number;
  staked: number;
  /** The rupees that were paid for it, fees included. */
  invested: number;
}

/** Rupees, and the dollars for US stocks. */
export type Currency = 'inr' | 'usd';

export interface Wallet {
  money: Record<Currency, { free: number; inOrders: number }>;
  /** By coin symbol. */
  coins: Record<string, Holding>;
  /** The coins that the user had yesterday. */
  before: Readonly<Record<string, Holding>>;
}

/** The fee of a trade, as a part of it. */
export const FEE = 0.002;
export const withFee = (amount: number) => Number(roundAmount(multiply(amount, 1 + FEE), 2));

const broughtAlong = (account: Account): Wallet['coins'] =>
  Object.fromEntries(
    Object.entries(heldIn(account, 'CRYPTO')).map(([symbol, { quantity, invested }]) => [
      symbol,
      { free: quantity, inOrders: 0, staked: 0, invested: withFee(invested) },
    ]),
  );

/** The rupees that are reserved for an open order of the returning user. */
export const WAITING = 12_000;

export const walletOf = perAccount<Wallet>((account) => {
  const before = broughtAlong(account);
  return {
    money: {
      inr: {
        free: mayTrade(account) ? 100_000 : 0,
        inOrders: (Object.keys(before).length ? WAITING : 0) + laidAside(account, 'INDIAN_STOCKS'),
      },
      usd: {
        free: Object.keys(heldIn(account, 'USST')).length ? 250 : 0,
        inOrders: laidAside(account, 'USST'),
      },
    },
    coins: structuredClone(before),
    before,
  };
});

const quantityOf = ({ free, inOrders, staked }: Holding) => Number(add(free, inOrders, staked));

const moneyOf = (account: Account, symbol: string) => own(walletOf(account).money, symbol);

/** Where a part of the user's coins or money lies. Money is never staked. */
export type Place = 'free' | 'inOrders' | 'staked';
const NOTHING: Holding = { free: 0, inOrders: 0, staked: 0, invested: 0 };

/** How much of a coin lies there, how many rupees ("inr") or dollars ("usd"). */
export function balanceOf(account: Account, symbol: string, place: Place = 'free'): number {
  const held: Partial<Holding> | undefined = moneyOf(account, symbol) ?? walletOf(account).coins[symbol];
  return held?.[place] ?? 0;
}

function change(account: Account, symbol: string, place: Place, by: unknown): void {
  const { coins } = walletOf(account);
  const left = { [place]: Number(add(balanceOf(account, symbol, place), by)) };
  const money = moneyOf(account, symbol);
  if (money) Object.assign(money, left);
  else coins[symbol] = { ...NOTHING, ...coins[symbol], ...left };
}

/** Moves an amount from one place to another. It stays the user's. */
export function move(account: Account, symbol: string, amount: number, from: Place, to: Place): void {
  change(account, symbol, from, subtract(0, amount));
  change(account, symbol, to, amount);
}

/** Money comes in; or coins, with what they have cost. */
export function receive(account: Account, symbol: string, amount: number, cost = 0): void {
  change(account, symbol, 'free', amount);
  const held = walletOf(account).coins[symbol];
  if (held) held.invested = Number(add(held.invested, cost));
}

/**
 * Takes money or coins out of the wallet, because they were sold, paid or sent. Answers with what the coins had cost.
 */
export function give(account: Account, symbol: string, amount: number, from: Place): number {
  const wallet = walletOf(account);
  const { [symbol]: held = NOTHING } = wallet.coins;
  change(account, symbol, from, subtract(0, amount));
  if (moneyOf(account, symbol)) return 0;
  const left = Math.max(0, 1 - amount / quantityOf(held));
  const kept = (each: Holding) => ({ ...each, invested: each.invested * left });
  wallet.coins[symbol] = kept(wallet.coins[symbol]!);
  if (!quantityOf(wallet.coins[symbol]!)) delete wallet.coins[symbol];
  // coins that have gone are taken out of yesterday's, too, so that they are no loss
  const before = wallet.before[symbol];
  if (before) wallet.before = { ...wallet.before, [symbol]: kept({ ...before, free: before.free * left }) };
  return held.invested * (1 - left);
}

function holding(coin: Coin, each: Holding, origin: string) {
  const { free, inOrders, staked, invested } = each;
  const held = quantityOf(each);
  const sell_rate = priceOf(coin).sell_rate.replaceAll(',', '');
  return {
    symbol: coin.symbol,
    name: coin.name,
    logo: coinLogo(coin, origin),
    main_balance: free,
    blocked_balance_limit: inOrders,
    blocked_balance_stake: staked,
    buy_average_price: held && invested / held,
    invested_value: invested,
    // the profit of a coin is counted from this field, and that of all coins from the other one
    invested_value_excluding_fee: invested,
    current_value: Number(multiply(held, sell_rate)),
    sell_rate,
    inr_precision: 2,
    coin_qty_precision: coin.quantityDecimals,
    coin_rate_precision: coin.rateDecimals,
  };
}

/** All that has come into a wallet and left it, in its own currency, although the names say "inr". */
export function paymentTotals(account: Account, currency: Currency) {
  const [paidIn, paidOut] = [totalOf(account, 'DEPOSIT', currency), totalOf(account, 'WITHDRAWAL', currency)];
  const shown = (sum: number) => formatCurrency(sum, { currency: currency === 'usd' ? 'USD' : 'INR' });
  return {
    total_inr_deposit: paidIn,
    total_inr_deposit_formated: shown(paidIn),
    total_inr_withdrawal: paidOut,
    total_inr_withdrawal_formated: shown(paidOut),
  };
}

/** What the portfolio services answer: the holdings by coin, and their totals. */
export function portfolioOf(account: Account, origin: string) {
  const wallet = walletOf(account);
  const balance = Object.fromEntries(
    Object.entries(wallet.coins).map(([symbol, held]) => [
      symbol,
      holding(coinBySymbol.get(symbol)!, held, origin),
    ]),
  );
  const total = (field: 'current_value' | 'invested_value') =>
    Number(add(...Object.values(balance).map((each) => each[field])));
  return {
    portfolio_summary: {
      inr_free_balance: wallet.money.inr.free,
      inr_blocked_balance: wallet.money.inr.inOrders,
      ...paymentTotals(account, 'inr'),
      usd_inr: RUPEES_PER_DOLLAR,
      current_value: total('current_value'),
      invested_value: total('invested_value'),
    },
    portfolio_balance: balance,
  };
}

/** What the user would have got for these coins at a moment in the past. */
const worthOf = (held: Wallet['coins'], moment: number): number =>
  Object.entries(held).reduce(
    (sum, [symbol, each]) =>
      sum + quantityOf(each) * rateAt(coinBySymbol.get(symbol)!, moment) * (1 - SPREAD),
    0,
  );
export const worthAt = (account: Account, moment: number): number => worthOf(walletOf(account).coins, moment);

/** What the coins have gained since yesterday. What was paid for new ones is no gain. */
export function gainOfDay(account: Account) {
  const { coins, before } = walletOf(account);
  const paid = (held: Wallet['coins']) =>
    Object.values(held).reduce((sum, { invested }) => sum + invested, 0);
  const putIn = worthOf(before, Date.now() - DAY) + paid(coins) - paid(before);
  const amount = portfolioOf(account, '').portfolio_summary.current_value - putIn;
  return { amount, percentage: putIn && (100 * amount) / putIn };
}
