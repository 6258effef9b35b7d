import { perAccount } from './accounts';
import { coinBySymbol } from './market';

/** The coins that a user follows, the newest first. */
export const watchlistOf = perAccount<{ symbols: readonly string[] }>(({ isVerified }) => ({
  symbols: isVerified ? ['eth', 'sol', 'link'] : [],
}));

export const watched = (symbols: readonly string[]) =>
  symbols.flatMap((symbol) => coinBySymbol.get(symbol) ?? []);
