import { type Fund, navAt } from '../../world/funds';
import { changeOf } from '../../world/history';
import { DAY } from '../../world/market';

interface Facts {
  house: string;
  /** In whole rupees. */
  size: number;
  /** What the house keeps each year, in percent. */
  cost: number;
  /** Of units that are sold within so many days, the fund keeps so many percent. */
  exitLoad?: { percent: number; days: number };
  /** In percent of the fund. */
  sectors: Readonly<Record<string, number>>;
  companies: Readonly<Record<string, number>>;
}

const CRORE = 10_000_000;

// biome-ignore format: a table reads best in rows
const FACTS: Readonly<Record<string, Facts>> = {
  NIFTY50: {
    house: 'Orchid Funds', size: 18_400 * CRORE, cost: 0.2,
    sectors: { Banks: 34.6, Software: 13.2, 'Oil and gas': 11.8, 'Consumer goods': 8.1, Cars: 7.4, Telecoms: 4.3, Medicine: 4.1 },
    companies: { 'HDFC Bank': 12.9, 'Reliance Industries': 9.1, 'ICICI Bank': 8.7, Infosys: 5.8, ITC: 4.1, 'Larsen & Toubro': 3.9, TCS: 3.7 },
  },
  FLEXI: {
    house: 'Banyan Funds', size: 7_250 * CRORE, cost: 0.75, exitLoad: { percent: 1, days: 365 },
    sectors: { Banks: 28.4, Software: 16.9, Cars: 9.7, Medicine: 8.8, Energy: 6.2, Chemicals: 4.9 },
    companies: { 'HDFC Bank': 8.2, Infosys: 6.9, 'Bajaj Holdings': 6.4, 'Coal India': 5.1, 'Maruti Suzuki': 4.6, Cipla: 3.8 },
  },
  GOLD: {
    house: 'Sunbird Funds', size: 1_900 * CRORE, cost: 0.4, exitLoad: { percent: 1, days: 15 },
    sectors: {},
    companies: { 'Gold bars': 98.6, Cash: 1.4 },
  },
  LIQUID: {
    house: 'Lotus Funds', size: 32_700 * CRORE, cost: 0.15,
    sectors: { 'Treasury bills': 41.5, 'Bank deposits': 33.2, 'Company loans': 25.3 },
    companies: { 'Government of India': 41.5, 'State Bank of India': 18.4, 'Axis Bank': 14.8, NABARD: 13.1, 'Tata Capital': 12.2 },
  },
};

export const factsOf = ({ symbol }: Fund): Facts => FACTS[symbol]!;

/** What a fund keeps of the money of who sells early. */
export function exitLoadInWords(fund: Fund): string {
  const { exitLoad } = factsOf(fund);
  if (!exitLoad) return 'None';
  return `${exitLoad.percent} % within ${exitLoad.days === 365 ? 'a year' : `${exitLoad.days} days`}`;
}

/** In percent. */
export const gainOver = (fund: Fund, days: number): number =>
  changeOf([navAt(fund, Date.now() - days * DAY), navAt(fund)]);

const MONTH = 365 / 12;

/** What a plan of so many years is worth today, for each rupee of its monthly instalment. */
export function planFactor(fund: Fund, years: number): number {
  const units = Array.from(
    { length: 12 * years },
    (_, month) => 1 / navAt(fund, Date.now() - (month + 1) * MONTH * DAY),
  );
  return Number((navAt(fund) * units.reduce((sum, each) => sum + each, 0)).toFixed(4));
}
