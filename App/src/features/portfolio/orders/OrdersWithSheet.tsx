import { useState } from 'react';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { type OrderAction, OrderActionSheet } from './OrderActionSheet';
import { OrderCard } from './OrderCard';
import { type NoOrders, OrderRows } from './OrderRows';
import type { ShownOrder } from './shownOrder';
import type { PagedOrders } from './usePagedOrders';

interface OrdersWithSheetProps<T> {
  list: PagedOrders<T>;
  idOf: (order: T) => string;
  show: (order: T) => ShownOrder;
  nothing: NoOrders;
  actionsOf?: (order: T) => readonly OrderAction[];
  /** What the events about an order's actions tell of it. */
  propertiesOf?: (order: T) => AnyRecord;
  /** Whether a press opens the order. All that have anything to tell unless told. */
  canOpen?: (order: T) => boolean;
  onOpen?: (order: T) => unknown;
  /** What support is told of the order that the user asks about. Without it there is no help to ask for. */
  helpOn?: (order: T) => AnyRecord;
  /** Something was done with an order, or may have been. */
  onChange?: () => unknown;
  onPull?: () => unknown;
}

/** Orders of which each opens a sheet with what can be done with it. */
export function OrdersWithSheet<T>({ list, idOf, show, ...props }: OrdersWithSheetProps<T>) {
  const { actionsOf, helpOn, canOpen = (order) => show(order).facts.length > 0 } = props;
  const [opened, setOpen] = useState<T>();
  const [busy, setBusy] = useState<readonly string[]>([]);
  const isBusy = (order: T) => busy.includes(idOf(order));
  // it may have changed since, or left the list
  const open = opened && list.orders.find((order) => idOf(order) === idOf(opened));

  const work = async (order: T, run: () => Promise<unknown>) => {
    const id = idOf(order);
    setBusy((ids) => [...ids, id]);
    const follow = (error?: unknown) => (isOver(error) ? undefined : props.onChange?.());
    try {
      await run();
      await follow();
    } catch (error) {
      if (error instanceof Unconfirmed) error.late?.then(() => follow(), follow);
      await follow(error);
      throw error;
    } finally {
      setBusy((ids) => ids.filter((each) => each !== id));
    }
  };
  const askForHelp = (order: T) => {
    const allProperties = { buttonText: 'Help', page: 'ORDERS', ...helpOn?.(order) };
    logService({ name: 'Help Button Clicked', allProperties });
    navigate('SUPPORT');
  };
  return (
    <>
      <OrderRows
        list={list}
        idOf={idOf}
        nothing={props.nothing}
        onPull={props.onPull}
        draw={(order) => (
          <OrderCard
            order={show(order)}
            isBusy={isBusy(order)}
            onClick={
              canOpen(order)
                ? () => {
                    props.onOpen?.(order);
                    setOpen(order);
                  }
                : undefined
            }
          />
        )}
      />
      <OrderActionSheet
        order={open && show(open)}
        actions={open && !isBusy(open) ? actionsOf?.(open) : undefined}
        properties={open && props.propertiesOf?.(open)}
        onHelp={open && helpOn && (() => askForHelp(open))}
        onClose={() => setOpen(undefined)}
        onConfirm={(run) => open && work(open, run)}
      />
    </>
  );
}
