import { line } from '../../parts';
import { type FundOrder, movedBy } from '../../world/fundOrders';
import { rupees } from '../../world/market';

/** The lines of a page that say how much money an order for a fund is about. */
export const sums = (order: FundOrder) =>
  order.exitLoad
    ? [
        line('Value of the units', rupees(order.amount)),
        line('Exit load', rupees(order.exitLoad)),
        line('To your bank', rupees(movedBy(order))),
      ]
    : [line('Amount', rupees(order.amount))];
