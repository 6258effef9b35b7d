import { groupIndian } from '@/core/money/format';
import { DAY, grouped } from './market';
import { chance } from './random';
import { type Share, sessionStart, sharePriceAt, shares } from './shares';

/** The number of shares in one contract. Contracts are traded in multiples of it. */
export const LOT = 50;

const STRIKES = 30;
/** The rupees between two strike prices. */
const STEP = 12.5;
/** Days ahead for which there are contracts. */
const AHEAD = 130;

export interface Option {
  share: Share;
  isCall: boolean;
  strike: number;
  /** The last day, such as "2027-01-05". */
  expiry: string;
}

const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10);

/** Contracts end on Tuesdays. */
export const expiries = (now = Date.now()): readonly string[] =>
  Array.from({ length: AHEAD }, (_, i) => now + (i + 1) * DAY)
    .filter((moment) => new Date(moment).getUTCDay() === 2)
    .map(dayOf);

/** The name under which the exchange streams its price: "INFY20270105 1862.5CE". */
export const streamOfOption = ({ share, isCall, strike, expiry }: Option) =>
  `${share.symbol}${expiry.replaceAll('-', '')} ${strike}${isCall ? 'CE' : 'PE'}`;

/** All contracts on a share that end on one day. Half of them are calls, half of them puts. */
export function optionsOn(share: Share, expiry: string): readonly Option[] {
  const lowest = (Math.round(share.opening / STEP) - STRIKES / 2) * STEP;
  return [true, false].flatMap((isCall) =>
    Array.from({ length: STRIKES }, (_, i) => ({ share, isCall, strike: lowest + i * STEP, expiry })),
  );
}

/** A day such as "2027-01-05", as users read it. */
export const dayInWords = (day: string, look: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-GB', { ...look, timeZone: 'UTC' }).format(Date.parse(day));

/** What people call it: "INFY 5 Jan 1862.5 CE". */
export const optionName = ({ share, isCall, strike, expiry }: Option) =>
  `${share.symbol} ${dayInWords(expiry, { day: 'numeric', month: 'short' })} ${strike} ${isCall ? 'CE' : 'PE'}`;

/** The texts of its card, which has room for a short title: "Reliance 2,925 Call". */
export const cardOfOption = ({ share, isCall, strike, expiry }: Option) => ({
  title: `${share.name} ${groupIndian(strike)} ${isCall ? 'Call' : 'Put'}`,
  inst_name: dayInWords(expiry, { day: 'numeric', month: 'short' }),
});

export function optionByStream(stream: string): Option | undefined {
  const [, symbol, year, month, day, strike, kind] =
    /^(\D+)(\d{4})(\d\d)(\d\d) ([\d.]+)(CE|PE)$/.exec(stream) ?? [];
  const share = shares.find((each) => each.symbol === symbol);
  return share && { share, isCall: kind === 'CE', strike: Number(strike), expiry: `${year}-${month}-${day}` };
}

/** The price of a contract: its worth today, and a premium for the time that is left. */
export function optionPriceAt({ share, isCall, strike, expiry }: Option, now = Date.now()): number {
  const gain = (sharePriceAt(share, now) - strike) * (isCall ? 1 : -1);
  const years = Math.max(0, Date.parse(expiry) + DAY - now) / (365 * DAY);
  const spread = share.opening * 0.22 * Math.sqrt(years);
  const time = 0.4 * spread * Math.exp(-Math.abs(gain) / (spread || 1));
  return Math.max(0.05, Math.round((Math.max(0, gain) + time) * 20) / 20);
}

/** The live record of a contract. */
export function optionStats(option: Option, now = Date.now()) {
  const price = optionPriceAt(option, now);
  const change = 100 * (price / optionPriceAt(option, sessionStart(now)) - 1);
  const lots = Math.round(4000 * chance(streamOfOption(option)) + 20 * chance(`${Math.floor(now / 5000)}`));
  return { ltp: grouped(price, 2), OI: lots * LOT, chngPer: change.toFixed(2) };
}
