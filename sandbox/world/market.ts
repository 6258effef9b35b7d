import { groupIndian } from '@/core/money/format';
import { own } from '@/core/records';
import { COINS, PICTURES, SECTORS } from './coins';
import { chance } from './random';

/** A coin that the market knows by name, and that need not have a price yet. */
export interface Listing {
  symbol: string;
  name: string;
  /** Key of its picture, where that is not the symbol. */
  picture: string;
}

export interface Coin extends Listing {
  /** Price in rupees when the market opens. */
  opening: number;
  /** How far the price moves on a usual day, as a share of it. */
  swing: number;
  /** How many of these coins exist. */
  supply: number;
  rateDecimals: number;
  quantityDecimals: number;
  /** The user is warned of its risk before they buy it. */
  isRisky: boolean;
  /** The coin cannot be traded, and its price stands still. */
  isSuspended: boolean;
  /** When it was first traded. There are no prices before that. */
  since: number;
}

/** Live price of one coin, as the app's price feeds carry it. */
export interface CoinPrice {
  coin_name: string;
  buy_rate: string;
  sell_rate: string;
  ltp_rate: string;
  is_ltp_enabled: boolean;
  isRiskometer: boolean;
  change_day: number;
  coin_rate_precision: number;
  coin_qty_precision: number;
}

export const DAY = 86_400_000;
// any text gives a market; this one opens on a day with winners and losers among the big coins
const SEASON = 'valley';
// every run begins with the same market, whatever the day: the same coins gain and lose
export const opened = Date.now();

const listing = (symbol: string, name: string): Listing => ({
  symbol,
  name,
  picture: own(PICTURES, symbol) ?? symbol,
});
const isOneOf = (symbols: string, symbol: string) => symbols.split(' ').includes(symbol);

function swingOf(symbol: string): number {
  if (isOneOf('usdt usdc dai', symbol)) return 0.001;
  if (isOneOf('btc eth', symbol)) return 0.02;
  return isOneOf(SECTORS.Memes, symbol) ? 0.05 : 0.035;
}

export const coins: readonly Coin[] = COINS.map(([symbol, name, opening], place) => {
  // enough decimals for five digits of a price, and for quantities worth a thousandth of a rupee
  const size = Math.ceil(Math.log10(opening));
  return {
    ...listing(symbol, name),
    opening,
    swing: swingOf(symbol),
    supply: 1.1e14 / (place + 1) ** 1.15 / opening,
    rateDecimals: opening >= 10 ? 2 : 5 - size,
    quantityDecimals: Math.min(8, Math.max(0, size + 3)),
    isRisky: isOneOf('gamble turbo samo', symbol),
    isSuspended: symbol === 'halt',
    since: symbol === 'fresh' ? opened : 0,
  };
});
export const coinBySymbol = new Map(coins.map((each) => [each.symbol, each]));

/** Announced, and without a price: no feed carries it. */
export const announced: readonly Listing[] = [listing('soon', 'Sooncoin')];

export const coinLogo = ({ picture }: Listing, origin: string) =>
  `${origin}/halcyra-static-assets/icons/coins/${picture}.svg`;

/**
 * The height of a wandering price line at any moment, made of smooth waves: each is four times as long and twice as
 * high as the one before. Any moment can be computed on its own, so charts end exactly at the live price.
 */
function wander(seed: string, time: number): number {
  let height = 0;
  for (let length = 2000; length < 500 * DAY; length *= 4) {
    const place = time / length;
    const start = Math.floor(place);
    const part = place - start;
    const from = chance(`${SEASON} ${seed} ${length} ${start}`);
    const to = chance(`${SEASON} ${seed} ${length} ${start + 1}`);
    height += (from + (to - from) * part * part * (3 - 2 * part)) * Math.sqrt(length / DAY);
  }
  return height;
}

/** Prices that a test has changed, as factors. */
const set = new Map<string, { at: number; factor: number }>();

/** Sets the change of a coin since the start of the day, in percent. */
export function setChange(coin: Coin, percent: number): void {
  set.delete(coin.symbol);
  const now = Date.now();
  const factor = (rateAt(coin, now - DAY) * (1 + percent / 100)) / rateAt(coin, now);
  set.set(coin.symbol, { at: now, factor });
  latest.delete(coin);
}
export function forgetChanges(): void {
  set.clear();
  latest.clear();
}

/** The part of a coin that its price depends on. */
type Moving = Pick<Coin, 'symbol' | 'opening' | 'swing' | 'isSuspended'>;

/** Price of a coin in rupees at any moment, past ones included. A part of what moves it moves the whole market. */
export function rateAt({ symbol, opening, swing, isSuspended }: Moving, moment = Date.now()): number {
  const time = (isSuspended ? Math.min(moment, opened) : moment) - opened;
  const moved = (seed: string) => wander(seed, time) - wander(seed, 0);
  const { at = 0, factor = 1 } = set.get(symbol) ?? {};
  return opening * Math.exp(swing * (1.7 * moved(symbol) + moved('the market'))) * (moment < at ? 1 : factor);
}

/** A price as text, its digits grouped the Indian way. */
export const grouped = (amount: number, decimals: number): string => formats[decimals]!.format(amount);
const formats = Array.from(
  { length: 13 },
  (_, digits) =>
    new Intl.NumberFormat('en-IN', { minimumFractionDigits: digits, maximumFractionDigits: digits }),
);
export const rupees = (amount: number, decimals = 2): string => `₹${grouped(amount, decimals)}`;

const LARGE = [
  [1e12, 'lakh crore'],
  [1e7, 'crore'],
  [1e5, 'lakh'],
] as const;
/** A number as people say it: 56.2 lakh. */
export function inWords(amount: number): string {
  const [size, name] = LARGE.find(([least]) => amount >= least) ?? [];
  if (size) return `${groupIndian(Number((amount / size).toPrecision(3)))} ${name}`;
  return amount >= 1 ? grouped(amount, amount < 100 ? 2 : 0) : String(Number(amount.toPrecision(2)));
}
export const roughly = (amount: number): string => `₹${inWords(amount)}`;

/** What a buyer pays more than the market price, and a seller gets less. */
export const SPREAD = 0.001;

/** When the price last moved. Small coins stand still for longer; about fifty prices move each second. */
function lastMove({ symbol }: Coin, place: number, now: number): number {
  const beat = 1000 * Math.ceil(place / 32 + 0.5);
  return Math.max(now - ((now + place * 700) % beat), set.get(symbol)?.at ?? 0);
}

const places = new Map(coins.map((coin, place) => [coin, place]));
const latest = new Map<Coin, { moment: number; price: CoinPrice }>();

export function priceOf(coin: Coin, now = Date.now()): CoinPrice {
  const moment = lastMove(coin, places.get(coin)!, now);
  const known = latest.get(coin);
  if (known?.moment === moment) return known.price;
  const rate = rateAt(coin, moment);
  const price = {
    coin_name: coin.name,
    buy_rate: grouped(rate * (1 + SPREAD), coin.rateDecimals),
    sell_rate: grouped(rate * (1 - SPREAD), coin.rateDecimals),
    ltp_rate: grouped(rate, coin.rateDecimals),
    is_ltp_enabled: false,
    isRiskometer: coin.isRisky,
    change_day: Number(((rate / rateAt(coin, Math.max(moment - DAY, coin.since)) - 1) * 100).toFixed(2)),
    coin_rate_precision: coin.rateDecimals,
    coin_qty_precision: coin.quantityDecimals,
  };
  latest.set(coin, { moment, price });
  return price;
}

export const marketCap = (coin: Coin): number => Math.round(rateAt(coin) * coin.supply);

/** The place of a coin among all, by what they are worth. */
export function rankOf(coin: Coin): number {
  const worth = marketCap(coin);
  return 1 + coins.filter((other) => other !== coin && marketCap(other) > worth).length;
}

/** How much the worth of all coins together has changed today, in percent. */
export function marketChange(now = Date.now()): number {
  const worth = (moment: number) =>
    coins.reduce((sum, coin) => sum + rateAt(coin, Math.max(moment, coin.since)) * coin.supply, 0);
  return Number(((worth(now) / worth(now - DAY) - 1) * 100).toFixed(2));
}
