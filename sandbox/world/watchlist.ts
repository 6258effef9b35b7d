import { perAccount } from './accounts';
import { mayTrade } from './identity';
import { coinBySymbol } from './market';

/** The coins that a user follows, the newest first. */
export const watchlistOf = perAccount<{ symbols: readonly string[] }>((account) => ({
  symbols: mayTrade(account) ? ['eth', 'sol', 'link'] : [],
}));

export const watched = (symbols: readonly string[]) =>
  symbols.flatMap((symbol) => coinBySymbol.get(symbol) ?? []);
