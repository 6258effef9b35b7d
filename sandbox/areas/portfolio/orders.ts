import { box, node } from '@/core/nodes';
import { link } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { boostedOrders } from './boostedOrders';
import { coinOrders } from './coinOrders';
import { otherOrders } from './otherOrders';
import { shareOrders, toShareOrders } from './shareOrders';

/** The app fills the two tabs by itself, without the orders for Indian stocks, which have a page of their own. */
const frame = (_: unknown, caller: Caller): PageAnswer => [
  node('tabContainer'),
  ...(signedIn(caller).hasFunds
    ? [box({ color: 'black01', p: 'sm' }, link('history', 'Indian stock orders', toShareOrders()))]
    : []),
];

export const orders: readonly Area[] = [
  { pages: { getOrderAndHistoryLayout: frame } },
  boostedOrders,
  coinOrders,
  otherOrders,
  shareOrders,
];
