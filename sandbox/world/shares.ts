import { MINUTE } from './history';
import { rateAt } from './market';

export interface Share {
  symbol: string;
  name: string;
  sector: string;
  /** Price in rupees when the sandbox starts. */
  opening: number;
  /** Orders wait: its exchange has closed for today. */
  isClosed?: true;
  /** Its exchange warns of it. */
  isWatched?: true;
}

export const shares: readonly Share[] = [
  { symbol: 'RELIANCE', name: 'Reliance', sector: 'Energy', opening: 2931.4 },
  { symbol: 'TCS', name: 'TCS', sector: 'IT services', opening: 4126.75, isWatched: true },
  { symbol: 'INFY', name: 'Infosys', sector: 'IT services', opening: 1874.2, isClosed: true },
];

export const countOf = (shares: unknown) => `${shares} ${Number(shares) === 1 ? 'share' : 'shares'}`;

/** The name under which the exchange streams its price. */
export const streamOf = ({ symbol }: Share) => `${symbol}_NSE`;

export const sharePriceAt = ({ symbol, opening, isClosed }: Share, moment = Date.now()): number =>
  Number(rateAt({ symbol, opening, swing: 0.012, isSuspended: !!isClosed }, moment).toFixed(2));

/** Minutes for which the exchange is open. */
export const SESSION = 375;
// the trading day is always half over when the sandbox starts; the next one follows without a night
const opened = Date.now() - 200 * MINUTE;
export const sessionStart = (now = Date.now()) => now - ((now - opened) % (SESSION * MINUTE));

/** The live record of each share, by its stream. */
export const sharePrices = () =>
  Object.fromEntries(
    shares.map((share) => {
      const now = Date.now();
      const price = sharePriceAt(share, now);
      const change = 100 * (price / sharePriceAt(share, sessionStart(now)) - 1);
      return [streamOf(share), { graphData: `${price},${now}`, chngPer: change.toFixed(2) }];
    }),
  );
