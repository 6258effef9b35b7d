/*
 * Keeps the fixed facts of each fund in a table and works out figures from its prices. Other code
 * reaches the table through factsOf, by the fund's symbol: the filter takes the house, and the
 * holdings take the size and the shares. gainOver and planFactor instead ask navAt for prices at
 * past moments, counted back from now, so their results move with the clock.
 */
import { type Fund, navAt } from '../../world/funds';
import { changeOf } from '../../world/history';
import { DAY } from '../../world/market';

/**
 * Percentages are written as 12.9, not 0.129. They need not add up to 100: the sectors of NIFTY50
 * come to 83.5. A fund may have no sectors at all, as GOLD does, and the pages then leave that
 * part out.
 */
interface Facts {
  house: string;
  /** In whole rupees. */
  size: number;
  /** What the fund house charges each year, in percent. */
  cost: number;
  /** In percent of the fund. */
  sectors: Readonly<Record<string, number>>;
  /**
   * Rows are written from the largest share to the smallest, here and in sectors. The code that
   * lists them does not sort, so a new row has to go in its place.
   */
  companies: Readonly<Record<string, number>>;
}

/**
 * Ten million, so a size of 18_400 * CRORE is 184,000,000,000 rupees.
 */
const CRORE = 10_000_000;

// biome-ignore format: a table reads best in rows
const FACTS: Readonly<Record<string, Facts>> = {
  NIFTY50: {
    house: 'Orchid Funds', size: 18_400 * CRORE, cost: 0.2,
    sectors: { Banks: 34.6, IT: 13.2, 'Oil and gas': 11.8, 'Consumer goods': 8.1, Automobiles: 7.4, Telecom: 4.3, Healthcare: 4.1 },
    companies: { 'HDFC Bank': 12.9, 'Reliance Industries': 9.1, 'ICICI Bank': 8.7, Infosys: 5.8, ITC: 4.1, 'Larsen & Toubro': 3.9, TCS: 3.7 },
  },
  FLEXI: {
    house: 'Banyan Funds', size: 7_250 * CRORE, cost: 0.75,
    sectors: { Banks: 28.4, IT: 16.9, Automobiles: 9.7, Healthcare: 8.8, Energy: 6.2, Chemicals: 4.9 },
    companies: { 'HDFC Bank': 8.2, Infosys: 6.9, 'Bajaj Holdings': 6.4, 'Coal India': 5.1, 'Maruti Suzuki': 4.6, Cipla: 3.8 },
  },
  GOLD: {
    house: 'Sunbird Funds', size: 1_900 * CRORE, cost: 0.4,
    sectors: {},
    companies: { 'Gold bars': 98.6, Cash: 1.4 },
  },
  LIQUID: {
    house: 'Lotus Funds', size: 32_700 * CRORE, cost: 0.15,
    sectors: { 'Treasury bills': 41.5, 'Bank deposits': 33.2, 'Corporate bonds': 25.3 },
    companies: { 'Government of India': 41.5, 'State Bank of India': 18.4, 'Axis Bank': 14.8, NABARD: 13.1, 'Tata Capital': 12.2 },
  },
  NEXT50: {
    house: 'Orchid Funds', size: 3_600 * CRORE, cost: 0.25,
    sectors: { Energy: 18.2, 'Consumer goods': 14.7, Banks: 12.9, Automobiles: 10.3, Healthcare: 8.8, Chemicals: 6.1 },
    companies: { 'Tata Power': 5.2, Hindalco: 4.9, 'Britannia Industries': 4.4, 'Bank of Baroda': 4.1, "Divi's Laboratories": 3.8, 'TVS Motor': 3.5 },
  },
  LARGECAP: {
    house: 'Orchid Funds', size: 9_100 * CRORE, cost: 0.8,
    sectors: { Banks: 31.8, IT: 12.4, 'Oil and gas': 10.9, Automobiles: 8.6, Healthcare: 6.3, Telecom: 5.2 },
    companies: { 'ICICI Bank': 9.4, 'HDFC Bank': 9.1, 'Reliance Industries': 7.7, 'Bharti Airtel': 5.2, 'Larsen & Toubro': 4.6, Infosys: 4.3 },
  },
  MIDCAP: {
    house: 'Banyan Funds', size: 5_400 * CRORE, cost: 0.85,
    sectors: { Banks: 21.6, Engineering: 17.3, Healthcare: 12.1, IT: 9.8, Chemicals: 7.7, Hotels: 4.2 },
    companies: { 'Max Healthcare': 4.8, 'Federal Bank': 4.5, 'Indian Hotels': 4.2, Coforge: 3.9, 'Cummins India': 3.6, 'Supreme Industries': 2.9 },
  },
  SMALLCAP: {
    house: 'Marigold Funds', size: 2_250 * CRORE, cost: 0.95,
    sectors: { Engineering: 23.9, Chemicals: 13.2, Banks: 12.7, 'Consumer goods': 11.5, Healthcare: 9.4, IT: 6.6 },
    companies: { 'Karur Vysya Bank': 3.1, 'Blue Star': 2.9, 'KEI Industries': 2.8, 'Carborundum Universal': 2.6, 'Navin Fluorine': 2.4, 'Cyient': 2.2 },
  },
  BALANCED: {
    house: 'Marigold Funds', size: 6_800 * CRORE, cost: 0.7,
    sectors: { 'Government bonds': 22.4, Banks: 19.7, 'Corporate bonds': 14.1, IT: 9.3, 'Oil and gas': 6.8, Automobiles: 5.5 },
    companies: { 'Government of India': 22.4, 'HDFC Bank': 7.6, 'ICICI Bank': 5.9, 'Reliance Industries': 4.8, Infosys: 4.4, NABARD: 3.7 },
  },
  CAREFUL: {
    house: 'Lotus Funds', size: 1_450 * CRORE, cost: 0.6,
    sectors: { 'Government bonds': 41.2, 'Corporate bonds': 33.6, Banks: 9.8, IT: 4.7, 'Consumer goods': 3.9 },
    companies: { 'Government of India': 41.2, NABARD: 9.7, 'Power Finance': 8.4, 'HDFC Bank': 6.1, ITC: 2.6, TCS: 2.3 },
  },
  BONDS: {
    house: 'Lotus Funds', size: 11_900 * CRORE, cost: 0.35,
    sectors: { 'Corporate bonds': 81.7, 'Government bonds': 14.2, Cash: 4.1 },
    companies: { 'Government of India': 14.2, NABARD: 8.9, 'Power Finance': 8.1, 'Bajaj Finance': 7.4, 'Tata Capital': 6.8, 'Larsen & Toubro': 5.3 },
  },
  GILT: {
    house: 'Sunbird Funds', size: 2_700 * CRORE, cost: 0.45,
    sectors: { 'Government bonds': 97.3, Cash: 2.7 },
    companies: { 'Government of India': 97.3, Cash: 2.7 },
  },
  SILVER: {
    house: 'Sunbird Funds', size: 640 * CRORE, cost: 0.4,
    sectors: {},
    companies: { 'Silver bars': 98.1, Cash: 1.9 },
  },
};

/**
 * The "!" holds only while each fund has a row in FACTS. A new fund needs one first: the filter
 * reads the house of all funds as soon as it is loaded, and would fail there.
 */
export const factsOf = ({ symbol }: Fund): Facts => FACTS[symbol]!;

/** The fund in the terms of the app's widgets and events. */
export const named = ({ name, category, subCategory }: Fund) => ({
  assetName: name,
  assetType: category,
  assetCap: subCategory,
});

/** What the fund keeps when the user sells early, in words. */
export function exitLoadInWords({ exitLoad }: Fund): string {
  // A load of 1 percent reads "1% within a year" for 365 days and "1% within 90 days" for 90.
  if (!exitLoad) return 'None';
  return `${exitLoad.percent}% within ${exitLoad.days === 365 ? 'a year' : `${exitLoad.days} days`}`;
}

/** The gain over a number of days, in percent. */
export const gainOver = (fund: Fund, days: number): number =>
  changeOf([navAt(fund, Date.now() - days * DAY), navAt(fund)]);

/**
 * An average month of about 30.42 days, so that twelve of them make exactly 365 days.
 */
const MONTH = 365 / 12;

/** What a plan over some years is worth today, as a multiple of its monthly instalment. */
export function planFactor(fund: Fund, years: number): number {
  // Each month one rupee buys 1 / NAV units at the price of that day. The first entry lies one
  // month back and the last 12 * years months back; nothing is bought today.
  const units = Array.from(
    { length: 12 * years },
    (_, month) => 1 / navAt(fund, Date.now() - (month + 1) * MONTH * DAY),
  );
  // All units are valued at today's NAV. With a steady NAV of 50, one year gives 12 * 0.02 = 0.24
  // units, worth 12: exactly the twelve instalments paid. A result above 12 is therefore a gain
  // for that year, and an instalment of 1,000 is multiplied by it.
  return Number((navAt(fund) * units.reduce((sum, each) => sum + each, 0)).toFixed(4));
}
