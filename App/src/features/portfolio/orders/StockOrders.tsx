import { logService } from '@/core/telemetry/log';
import { ORDERS_AND_HISTORY, US_STOCK_CANCEL_ORDER } from '@/data/catalogue/stocks';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import { listIn, numberedPages } from './numberedPages';
import type { OrderAction } from './OrderActionSheet';
import { OrdersWithSheet } from './OrdersWithSheet';
import { idOfEntry, type OrderEntry, showStockOrder } from './orderEntry';
import { type PagedOrders, usePagedOrders } from './usePagedOrders';

export type StockView = 'OPEN' | 'HISTORY';
const PAGE = 25;

/** The user's orders for US stocks, or for one of them. */
export const useStockOrders = (view: StockView, stockTicker: string | undefined, isWanted: boolean) =>
  usePagedOrders({
    question: isWanted ? JSON.stringify([view, stockTicker]) : '',
    ...numberedPages<OrderEntry>({
      idOf: idOfEntry,
      fetch: async (pageNumber, signal) => {
        const asked = { view, orderStatus: ['all'], transactionPeriod: '', pageNumber, stockTicker };
        return listIn(await ask(ORDERS_AND_HISTORY, asked, { signal }));
      },
      isLast: ({ length }) => length < PAGE,
    }),
  });

const cancellation = (orderId = ''): OrderAction => ({
  label: 'Cancel Order',
  icon: 'circled_close_green',
  question: 'Are you sure you want to Cancel?',
  explanation: 'You cannot recover a deleted order.',
  confirm: 'Yes, Cancel',
  run: async () => {
    await send(US_STOCK_CANCEL_ORDER, { orderId }, { tellsSuccess: true });
    return 'Order Deleted Successfully';
  },
});

function logOpened(order: OrderEntry) {
  const { status, type, name } = showStockOrder(order);
  const shared = { buttonText: 'View Details', assetClass: 'US Stocks', currency: '$' };
  logService({
    name: 'Order Card Details Clicked',
    allProperties: { ...shared, status, type, assetName: name },
  });
}

interface StockOrdersProps {
  list: PagedOrders<OrderEntry>;
  /** Called after the user has cancelled an order. */
  onChange?: () => unknown;
}

/** The user's open orders for US stocks, which they can cancel. */
export const OpenStockOrders = ({ list, onChange }: StockOrdersProps) => (
  <OrdersWithSheet
    list={list}
    idOf={idOfEntry}
    show={showStockOrder}
    nothing={{
      title: 'You don’t have any Open orders',
      subTitle: 'Once you create limit orders, they will appear here',
      picture: 'usst_orders_empty',
    }}
    actionsOf={({ orderId }) => [cancellation(orderId)]}
    onOpen={logOpened}
    helpOn={({ orderDetails, timestamp, orderId }) => ({
      assetClass: 'US_STOCK',
      amount: orderDetails?.[1]?.value,
      date: timestamp,
      referenceId: orderId,
    })}
    onChange={() => {
      void loadHoldingsOf('USST');
      onChange?.();
      return list.reload();
    }}
  />
);

/** The user's finished orders for US stocks. */
export const ClosedStockOrders = ({ list }: StockOrdersProps) => (
  <OrdersWithSheet
    list={list}
    idOf={idOfEntry}
    show={showStockOrder}
    nothing={{
      title: 'You don’t have any orders in your history',
      subTitle: 'Once orders are executed, they will appear here',
      picture: 'usst_orders_empty',
    }}
    onOpen={logOpened}
  />
);
