import { DAY, opened, rateAt } from './market';

export interface Fund {
  symbol: string;
  name: string;
  category: string;
  subCategory: string;
  risk: string;
  /** Price of a unit in rupees when the sandbox starts. */
  opening: number;
  /** How far it moves on a usual day, and grows in a usual year, as shares of it. */
  swing: number;
  growth: number;
}

// biome-ignore format: a table reads best in rows
export const funds: readonly Fund[] = [
  { symbol: 'NIFTY50', name: 'Orchid Nifty 50 Index Fund', category: 'Equity', subCategory: 'Index', risk: 'Very high', opening: 182.4316, swing: 0.004, growth: 0.11 },
  { symbol: 'FLEXI', name: 'Banyan Flexi Cap Fund', category: 'Equity', subCategory: 'Flexi cap', risk: 'Very high', opening: 74.1825, swing: 0.005, growth: 0.13 },
  { symbol: 'GOLD', name: 'Sunbird Gold Fund', category: 'Commodity', subCategory: 'Gold', risk: 'High', opening: 31.5507, swing: 0.004, growth: 0.08 },
  { symbol: 'LIQUID', name: 'Lotus Liquid Fund', category: 'Debt', subCategory: 'Liquid', risk: 'Low', opening: 2871.0492, swing: 0.00005, growth: 0.065 },
];
export const fundBySymbol = new Map(funds.map((each) => [each.symbol, each]));

/** What a unit cost on the day of that moment. It changes once a day. */
export function navAt({ symbol, opening, swing, growth }: Fund, moment = Date.now()): number {
  const days = Math.floor((moment - opened) / DAY);
  const moving = { symbol: `fund ${symbol}`, opening, swing, isSuspended: false };
  return Number((rateAt(moving, opened + days * DAY) * (1 + growth) ** (days / 365)).toFixed(4));
}
