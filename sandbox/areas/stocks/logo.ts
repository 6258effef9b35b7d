import { coinLogo } from '../../world/market';

/** The picture of a company, also for a contract on its share, whose symbol begins with that of the share. */
export function companyLogo(symbol: string, origin: string): string {
  const [picture = symbol] = /^[A-Z]+/.exec(symbol) ?? [];
  return coinLogo({ symbol, name: symbol, picture }, origin);
}
