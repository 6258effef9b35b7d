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
  /** The properties of an order in the analytics events about its actions. */
  propertiesOf?: (order: T) => AnyRecord;
  /** Whether a press opens the order. By default those with details or actions do. */
  canOpen?: (order: T) => boolean;
  onOpen?: (order: T) => unknown;
  /** The properties of an order in the event for the help button. Without it there is no such button. */
  helpOn?: (order: T) => AnyRecord;
  /** Called when an order was changed, or may have been. */
  onChange?: () => unknown;
  onPull?: () => unknown;
}

/** A list of orders. A press on one opens a sheet with its details and possible actions. */
export function OrdersWithSheet<T>({ list, idOf, show, ...props }: OrdersWithSheetProps<T>) {
  const { actionsOf, helpOn } = props;
  const hasSheet = (order: T) => show(order).facts.length > 0 || !!actionsOf?.(order).length;
  const { canOpen = hasSheet } = props;
  const [opened, setOpen] = useState<T>();
  const [busy, setBusy] = useState<readonly string[]>([]);
  const isBusy = (order: T) => busy.includes(idOf(order));
  // read from the list again: the order may have changed since it was opened, or be gone
  const same = (order: T) => opened !== undefined && idOf(order) === idOf(opened);
  const open = list.orders.find((order) => order === opened) ?? list.orders.find(same);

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
