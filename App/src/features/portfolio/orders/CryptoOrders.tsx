import type { AnyRecord } from '@/core/records';
import { logService, resetGlobalScreenTime } from '@/core/telemetry/log';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import {
  type CryptoOrder,
  closedOrderActions,
  openOrderActions,
  propertiesOf,
  showCryptoOrder,
} from './cryptoOrder';
import { OrdersWithSheet } from './OrdersWithSheet';
import { idOfCryptoOrder } from './useCryptoOrders';
import type { PagedOrders } from './usePagedOrders';

export const noCryptoOrders = {
  title: 'Nothing to see here',
  subTitle: 'Place an order to start building your wealth',
  picture: 'crypto_orders_empty',
};

const helpOn = ({ children, timeStamp, id }: CryptoOrder) => ({
  assetClass: 'Crypto',
  amount: children?.[0]?.value?.amount,
  date: timeStamp,
  referenceId: id,
});

function logOpened(order: CryptoOrder, hasActions: boolean) {
  const log = (allProperties: AnyRecord) => logService({ name: 'Order Card Details Clicked', allProperties });
  const order_status = order.isRealtimeTransaction ? 'REAL_TIME' : 'NON_REAL_TIME';
  if (hasActions) log({ buttonText: 'View Details', ...propertiesOf(order), order_status });
  // this event is logged for every card that is opened
  log({ order_status });
}

interface CryptoOrdersProps {
  list: PagedOrders<CryptoOrder>;
  /** Called after the user has cancelled or changed an order. */
  onChange?: () => unknown;
}

const hasDetails = ({ children }: CryptoOrder) => !!children?.length;

/** Limit orders that wait for their price, and monthly purchases: the user can end, pause and resume them. */
export const OpenCryptoOrders = ({ list, onChange }: CryptoOrdersProps) => (
  <OrdersWithSheet
    list={list}
    idOf={idOfCryptoOrder}
    show={showCryptoOrder}
    nothing={noCryptoOrders}
    actionsOf={openOrderActions}
    propertiesOf={propertiesOf}
    canOpen={(order) => hasDetails(order) && (openOrderActions(order).length > 0 || !!order.disclaimer)}
    onOpen={(order) => logOpened(order, true)}
    helpOn={helpOn}
    onChange={() => {
      // the money or coins that were locked for the order may be free again
      void loadHoldingsOf('CRYPTO');
      onChange?.();
      return list.reload();
    }}
    onPull={() => {
      resetGlobalScreenTime();
      return loadHoldingsOf('CRYPTO');
    }}
  />
);

/** The user's finished orders for coins, with their invoices. */
export const ClosedCryptoOrders = ({ list }: CryptoOrdersProps) => (
  <OrdersWithSheet
    list={list}
    idOf={idOfCryptoOrder}
    show={showCryptoOrder}
    nothing={noCryptoOrders}
    actionsOf={closedOrderActions}
    propertiesOf={propertiesOf}
    canOpen={hasDetails}
    onOpen={(order) => logOpened(order, closedOrderActions(order).length > 0)}
    helpOn={helpOn}
  />
);
