import { DAY, opened, rateAt } from './market';

export interface Fund {
  symbol: string;
  name: string;
  category: string;
  subCategory: string;
  risk: string;
  /** Of five, by an agency that compares funds of the same kind. */
  stars: number;
  /** Price of a unit in rupees when the sandbox starts. */
  opening: number;
  /** How far it moves on a usual day, and grows in a usual year, as shares of it. */
  swing: number;
  growth: number;
  /** Units that are sold within these days cost this percentage. */
  exitLoad?: { percent: number; days: number };
}

// biome-ignore format: a table reads best in rows
export const funds: readonly Fund[] = [
  { symbol: 'NIFTY50', name: 'Orchid Nifty 50 Index Fund', category: 'Equity', subCategory: 'Index', risk: 'Very high', stars: 5, opening: 182.4316, swing: 0.004, growth: 0.11 },
  { symbol: 'NEXT50', name: 'Orchid Next 50 Index Fund', category: 'Equity', subCategory: 'Index', risk: 'Very high', stars: 4, opening: 61.0274, swing: 0.005, growth: 0.125 },
  { symbol: 'LARGECAP', name: 'Orchid Large Cap Fund', category: 'Equity', subCategory: 'Large cap', risk: 'Very high', stars: 4, opening: 96.5518, swing: 0.0045, growth: 0.115, exitLoad: { percent: 1, days: 365 } },
  { symbol: 'FLEXI', name: 'Banyan Flexi Cap Fund', category: 'Equity', subCategory: 'Flexi cap', risk: 'Very high', stars: 5, opening: 74.1825, swing: 0.005, growth: 0.13, exitLoad: { percent: 1, days: 365 } },
  { symbol: 'MIDCAP', name: 'Banyan Mid Cap Fund', category: 'Equity', subCategory: 'Mid cap', risk: 'Very high', stars: 4, opening: 143.9062, swing: 0.006, growth: 0.15, exitLoad: { percent: 1, days: 365 } },
  { symbol: 'SMALLCAP', name: 'Marigold Small Cap Fund', category: 'Equity', subCategory: 'Small cap', risk: 'Very high', stars: 4, opening: 58.3391, swing: 0.007, growth: 0.17, exitLoad: { percent: 1, days: 365 } },
  { symbol: 'BALANCED', name: 'Marigold Balanced Fund', category: 'Hybrid', subCategory: 'Balanced', risk: 'High', stars: 5, opening: 39.7743, swing: 0.003, growth: 0.095, exitLoad: { percent: 1, days: 365 } },
  { symbol: 'CAREFUL', name: 'Lotus Conservative Hybrid Fund', category: 'Hybrid', subCategory: 'Conservative', risk: 'Moderate', stars: 4, opening: 27.1186, swing: 0.001, growth: 0.08 },
  { symbol: 'GOLD', name: 'Sunbird Gold Fund', category: 'Commodity', subCategory: 'Gold', risk: 'High', stars: 4, opening: 31.5507, swing: 0.004, growth: 0.08, exitLoad: { percent: 1, days: 15 } },
  { symbol: 'SILVER', name: 'Sunbird Silver Fund', category: 'Commodity', subCategory: 'Silver', risk: 'Very high', stars: 3, opening: 18.2935, swing: 0.008, growth: 0.09, exitLoad: { percent: 1, days: 15 } },
  { symbol: 'BONDS', name: 'Lotus Corporate Bond Fund', category: 'Debt', subCategory: 'Corporate bonds', risk: 'Moderate', stars: 5, opening: 31.8427, swing: 0.0003, growth: 0.075 },
  { symbol: 'GILT', name: 'Sunbird Gilt Fund', category: 'Debt', subCategory: 'Government bonds', risk: 'Moderate', stars: 3, opening: 52.6609, swing: 0.0006, growth: 0.07 },
  { symbol: 'LIQUID', name: 'Lotus Liquid Fund', category: 'Debt', subCategory: 'Liquid', risk: 'Low', stars: 4, opening: 2871.0492, swing: 0.00005, growth: 0.065 },
];
export const fundBySymbol = new Map(funds.map((each) => [each.symbol, each]));

/** What a unit cost on the day of that moment. It changes once a day. */
export function navAt({ symbol, opening, swing, growth }: Fund, moment = Date.now()): number {
  const days = Math.floor((moment - opened) / DAY);
  const moving = { symbol: `fund ${symbol}`, opening, swing, isSuspended: false };
  return Number((rateAt(moving, opened + days * DAY) * (1 + growth) ** (days / 365)).toFixed(4));
}
