import { add, cutAmount, divide, multiply, roundAmount, subtract } from '@/core/money/decimal';
import { Refusal } from '../server/area';
import { type Account, INVESTOR, perAccount, RETURNING } from './accounts';
import { fundBySymbol, navAt } from './funds';
import { coinBySymbol, DAY, opened, rateAt } from './market';
import { expiries, LOT, optionPriceAt, optionsOn, streamOfOption } from './options';
import { orderNumber } from './random';
import { shares } from './shares';

/** An asset class, by the name that requests carry. Deposits are no trades: `fixedDeposits.ts` has them. */
export type AssetClass = 'CRYPTO' | 'USST' | 'INDIAN_STOCKS' | 'MUTUAL_FUNDS';

/** What a user has bought or sold. Holdings, past orders and statements are all made of it. */
export interface Trade {
  id: string;
  assetClass: AssetClass;
  /** Of the coin, stock or fund. */
  symbol: string;
  isSale: boolean;
  /** Coins, shares or units. */
  quantity: number;
  /** What it cost or brought without fees: dollars for US stocks, rupees for everything else. */
  amount: number;
  /** What a fund has kept of the amount, because its units were sold early. */
  exitLoad?: number;
  at: number;
  /** The trade is an instalment of a monthly plan. */
  isFromPlan: boolean;
}

type Row = readonly [days: number, assetClass: AssetClass, symbol: string, quantity: number, amount: number];

// Each trade had the price of its day, as the charts show it.
const ASHA: readonly Row[] = [
  [196, 'CRYPTO', 'eth', 0.25, 65_971.81],
  [9, 'CRYPTO', 'sol', 3, 40_206.98],
  [5, 'CRYPTO', 'doge', 1500, 17_286.88],
  [4, 'CRYPTO', 'btc', 0.01, 54_384.84],
];

// biome-ignore format: a table reads best in rows
const MEERA: readonly Row[] = [
  [650, 'CRYPTO', 'eth', 0.2, 59_433.8],
  [600, 'USST', 'AAPL', 3, 547.23],
  [540, 'CRYPTO', 'btc', 0.008, 57_924.8],
  [540, 'INDIAN_STOCKS', 'RELIANCE', 10, 26_465.5],
  [480, 'USST', 'NVDA', 20, 2467.8],
  [420, 'CRYPTO', 'link', 50, 38_244],
  [420, 'INDIAN_STOCKS', 'TCS', 6, 26_502.3],
  [420, 'MUTUAL_FUNDS', 'GOLD', 661.693, 20_000],
  [350, 'USST', 'MSFT', 2, 948.84],
  [300, 'CRYPTO', 'sol', 1.5, 39_672.2],
  [300, 'INDIAN_STOCKS', 'INFY', 12, 30_183],
  [300, 'MUTUAL_FUNDS', 'FLEXI', 730.222, 50_000],
  [210, 'MUTUAL_FUNDS', 'LIQUID', 36.101, 100_000],
  [200, 'CRYPTO', 'sol', -0.5, 8033.2],
  [120, 'CRYPTO', 'uni', 60, 27_600.6],
  [120, 'INDIAN_STOCKS', 'INFY', -4, 8153],
  [100, 'USST', 'NVDA', -5, 695.35],
  [60, 'CRYPTO', 'doge', 2000, 41_980],
  [60, 'MUTUAL_FUNDS', 'LIQUID', -14.073, 40_000],
  [45, 'USST', 'BRK.B', 1, 483.61],
  [30, 'CRYPTO', 'eth', -0.05, 15_041.75],
];

const CONTRACT_DAYS = 2;
const option = optionsOn(shares[0]!, expiries(opened)[5]!)[14]!;
/** What Meera has paid for a contract on a share. It depends on the day on which the sandbox starts. */
export const CONTRACT_COST = Number(
  roundAmount(multiply(LOT, optionPriceAt(option, opened - CONTRACT_DAYS * DAY)), 2),
);
const CONTRACT: Row = [CONTRACT_DAYS, 'INDIAN_STOCKS', streamOfOption(option), LOT, CONTRACT_COST];

/** The day of the month on which Meera's plan for a fund is paid. */
export const PLAN_DAY = 5;

/** Two years of monthly purchases of a fund, each at the price of its day. */
const plan = (symbol: string, amount: number): readonly Row[] =>
  Array.from({ length: 24 }, (_, month) => {
    const now = new Date(opened);
    const last = now.getUTCMonth() - (now.getUTCDate() > PLAN_DAY ? 0 : 1);
    const days = (opened - Date.UTC(now.getUTCFullYear(), last - month, PLAN_DAY, 6)) / DAY;
    const nav = navAt(fundBySymbol.get(symbol)!, opened - days * DAY);
    return [days, 'MUTUAL_FUNDS', symbol, Number(cutAmount(divide(amount, nav), 3)), amount];
  });

/** Coins that Asha has bought, and sold again a week later. */
const tries: readonly Row[] = ['xrp', 'ada', 'link', 'xrp', 'dot', 'avax', 'ada', 'xrp'].flatMap(
  (symbol, i) => {
    const quantity = { xrp: 40, ada: 60, link: 2 }[symbol] ?? 1;
    const worth = (days: number) =>
      Number(roundAmount(multiply(quantity, rateAt(coinBySymbol.get(symbol)!, opened - days * DAY)), 2));
    const days = 15 + 21 * i;
    return [
      [days, 'CRYPTO', symbol, quantity, worth(days)],
      [days - 7, 'CRYPTO', symbol, -quantity, worth(days - 7)],
    ] as const;
  },
);

const read =
  (isFromPlan: boolean) =>
  ([days, assetClass, symbol, quantity, amount]: Row): Trade => ({
    id: orderNumber(`${assetClass} ${symbol} ${days}`),
    assetClass,
    symbol,
    isSale: quantity < 0,
    quantity: Math.abs(quantity),
    amount,
    at: opened - days * DAY,
    isFromPlan,
  });
const byTime = (a: Trade, b: Trade) => a.at - b.at;

const ledgers: Readonly<Record<string, readonly Trade[]>> = {
  [RETURNING.phone]: [...ASHA, ...tries].map(read(false)).sort(byTime),
  [INVESTOR.phone]: [...[...MEERA, CONTRACT].map(read(false)), ...plan('NIFTY50', 5000).map(read(true))].sort(
    byTime,
  ),
};

/** Whether the user has traded here before the sandbox started. */
export const hasPast = ({ phone }: Account): boolean => phone in ledgers;

const bookOf = perAccount<Trade[]>(({ phone }) => [...(ledgers[phone] ?? [])]);

/** The user's trades, the oldest first. Of coins only those from before the sandbox started: they have a book of their own. */
export const ledgerOf = (account: Account): readonly Trade[] => bookOf(account);

export interface Held {
  quantity: number;
  /** What was paid for it, without fees. A sale reduces it by its share. */
  invested: number;
}

/** What is left after all trades up to a moment, by symbol. */
export function heldAfter(trades: readonly Trade[], moment = Date.now()): Readonly<Record<string, Held>> {
  const held: Record<string, Held> = {};
  for (const { symbol, isSale, quantity, amount, at } of trades) {
    if (at > moment) continue;
    const { quantity: had, invested } = held[symbol] ?? { quantity: 0, invested: 0 };
    const left = isSale ? subtract(had, quantity) : add(had, quantity);
    const cost = isSale ? roundAmount(divide(multiply(invested, left), had), 2) : add(invested, amount);
    if (left === '0') delete held[symbol];
    else held[symbol] = { quantity: Number(left), invested: Number(cost) };
  }
  return held;
}

/** What the user holds in an asset class. For coins, only what they had at the start. */
export const heldIn = (account: Account, assetClass: AssetClass) =>
  heldAfter(ledgerOf(account).filter((trade) => trade.assetClass === assetClass));

/** Adds a trade of this moment. A sale of more than the user holds is refused. */
export function book(account: Account, trade: Omit<Trade, 'at'>): void {
  const { assetClass, symbol, isSale, quantity } = trade;
  if (isSale && quantity > (heldIn(account, assetClass)[symbol]?.quantity ?? 0))
    throw new Refusal(400, 'Your balance is too low');
  bookOf(account).push({ ...trade, at: Date.now() });
}
