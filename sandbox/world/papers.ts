import { LOT, optionByStream, optionName, optionPriceAt } from './options';
import { type Share, sharePriceAt, shares, streamOf } from './shares';

/** What is traded at the Indian exchange: a share, or a contract on one. */
export interface Paper {
  symbol: string;
  name: string;
  /** The name under which the exchange streams its price. */
  stream: string;
  /** The share itself, or the one that the contract is about. */
  share: Share;
  /** It is traded in multiples of this number. */
  lot: number;
  isContract: boolean;
  price: (now?: number) => number;
}

/** Orders know a contract by the name of its stream. */
export function paperOf(symbol = ''): Paper | undefined {
  const share = shares.find((each) => each.symbol === symbol);
  if (share) {
    const price = (now?: number) => sharePriceAt(share, now);
    return { symbol, name: share.name, stream: streamOf(share), share, lot: 1, isContract: false, price };
  }
  const option = optionByStream(symbol);
  if (!option) return undefined;
  const price = (now?: number) => optionPriceAt(option, now);
  const about = { symbol, stream: symbol, share: option.share, lot: LOT, isContract: true };
  return { ...about, name: optionName(option), price };
}
