import { multiply, roundAmount, subtract } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';
import { type Caller, Refusal, signedIn } from '../../server/area';
import { heldIn } from '../../world/ledger';
import { grouped } from '../../world/market';
import { type Paper, paperOf } from '../../world/papers';
import { stocksInOrders } from '../../world/stockOrders';
import { balanceOf } from '../../world/wallet';

/** How the app passes an order from page to page. */
export interface OrderParams {
  symbol?: string;
  /** The contract, as it comes from the list of contracts. */
  details?: { symObj?: { streamSym?: string } };
  tradeType?: string;
  orderType?: string;
  /** Shares; of contracts, lots. */
  size?: string | number;
  limitPrice?: string;
  /** The price at which a stop-loss order begins to sell. */
  trigger?: string;
  /** "Market" sells at any price after that. */
  priceType?: string;
  /** Each page that places an order has its own id. Two requests with the same one are a single order. */
  sentFrom?: string;
}

export interface Terms {
  paper: Paper;
  isSale: boolean;
  orderType: string;
  size: number;
  quantity: number;
  limit?: number;
  trigger?: number;
}

export function termsOf({ symbol, details, ...asked }: OrderParams): Terms {
  const paper = paperOf(details?.symObj?.streamSym ?? symbol);
  if (!paper) throw new Refusal(404, 'This stock is not available here');
  // an address could hold anything
  const size = Math.max(0, Math.floor(parseAmount(asked.size) ?? 0));
  return {
    paper,
    isSale: asked.tradeType === 'Sell',
    orderType: asked.orderType ?? 'Market',
    size,
    quantity: size * paper.lot,
    limit: asked.priceType === 'Market' ? undefined : parseAmount(asked.limitPrice),
    trigger: parseAmount(asked.trigger),
  };
}

const counted = (count: number, what: string) => `${grouped(count, 0)} ${what}${count === 1 ? '' : 's'}`;
export const sizeOf = ({ paper, size }: Pick<Terms, 'paper' | 'size'>) =>
  counted(size, paper.isContract ? 'lot' : 'share');

/** What the order costs or brings, at its limit or else at the current price. */
export const worthOf = ({ paper, quantity, limit, trigger }: Terms): number =>
  Number(roundAmount(multiply(quantity, limit ?? trigger ?? paper.price()), 2));

/** What the user can still sell of it, in shares or lots. */
export function freeOf({ symbol, lot }: Paper, caller: Caller): number {
  const account = signedIn(caller);
  const held = heldIn(account, 'INDIAN_STOCKS')[symbol]?.quantity ?? 0;
  return Math.floor(Number(subtract(held, stocksInOrders(account, 'INDIAN_STOCKS', symbol))) / lot);
}

/** Rupees that a purchase lacks. */
export const missingFor = (terms: Terms, caller: Caller): number =>
  terms.isSale ? 0 : Math.max(0, Number(subtract(worthOf(terms), balanceOf(signedIn(caller), 'inr'))));

/** By how much the price may rise while the user adds money. */
const MARGIN = 0.01;
/** What to add before a purchase: whole hundreds, and more than it lacks if it trades at the price of that moment. */
export function depositFor(terms: Terms, caller: Caller): number {
  const missing = missingFor(terms, caller);
  const wanted = missing && missing + (terms.limit ? 0 : MARGIN * worthOf(terms));
  return 100 * Math.ceil(wanted / 100);
}
