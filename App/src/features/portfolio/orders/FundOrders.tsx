/*
 * Lists mutual fund orders page by page and shows the details of one in a bottom sheet. A tap on a
 * card with an orderId sets a store entry and keeps the order in local state, and the sheet then
 * asks the server for a layout about that order. Closing goes through the store entry alone:
 * whoever clears it, the next render notices and drops the order, which hides the sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { readPath } from '@/core/records';
import { logEvent, logService } from '@/core/telemetry/log';
import { MF_ORDER_DETAILS_BOTTOMSHEET } from '@/data/catalogue/funds';
import { MF_HISTORY_ORDER, MF_OPEN_ORDER } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { useFreshHoldings } from '@/features/shared/balances/holdings';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { useServerPage } from '@/sdui/page/useServerPage';
import { noClosedOrders, noOpenOrders } from './noOrders';
import { listIn, numberedPages } from './numberedPages';
import { OrderCard } from './OrderCard';
import { OrderRows } from './OrderRows';
import { idOfEntry, type OrderEntry, showFundOrder } from './orderEntry';
import { useNamedOrder } from './useNamedOrder';
import { usePagedOrders } from './usePagedOrders';

/**
 * This size is not sent with the request and only serves to judge the first page: 24 orders there
 * end the list and 25 lead to page 2, while a second page of 10 still leads to a third.
 */
const PAGE = 25;
const VERSION = 'v2';

async function fetchOrders(isOpen: boolean, pageNumber: number, signal: AbortSignal) {
  // Only page 1 carries mfVersion; from page 2 on it is undefined.
  const asked = {
    view: isOpen ? 'OPEN' : 'HISTORY',
    orderStatus: ['all'],
    transactionPeriod: '',
    pageNumber,
    mfVersion: pageNumber === 1 ? VERSION : undefined,
  };
  const answer = isOpen
    ? await ask(MF_OPEN_ORDER, asked, { signal })
    : await ask(MF_HISTORY_ORDER, asked, { signal });
  return listIn<OrderEntry>(readPath(answer, 'data.historyDetails'));
}

/** The properties of an order in analytics events. */
const propertiesOf = (entry: OrderEntry) => ({
  assetClass: 'Mutual Funds',
  status: showFundOrder(entry).status,
  order_type: entry.chips?.[1]?.label,
  assetType: entry.orderDetails?.[1]?.value,
  assetCap: entry.orderDetails?.[2]?.value,
  assetName: entry.cardTitle,
});
const log = (name: string, allProperties: object) =>
  logService({ name, tenant: 'mutual_fund', allProperties: { ...allProperties } });

/** Entry that opens the sheet. A button in the backend's layout may also close the sheet by it. */
const SHEET = 'state_MF_orderDetails_bottom_sheet';
const close = () => setEntries({ [SHEET]: false });

function Details({ entry }: { entry: OrderEntry }) {
  // The version is written after the spread order, so it wins over a field of the same name in the
  // order.
  const { layout, hasFailed, answeredAt, retry } = useServerPage({
    document: MF_ORDER_DETAILS_BOTTOMSHEET,
    variables: { params: { ...entry, version: VERSION } },
  });
  // The effect depends on answeredAt alone, so the event waits for an answer and is not repeated
  // by other renders. The effect event still reads the current order.
  const tell = useEffectEvent(() => log('Order Card Details Bottom Sheet Shown', propertiesOf(entry)));
  useEffect(() => {
    if (answeredAt) tell();
  }, [answeredAt]);
  // The layout is checked first, so the error appears only when there is nothing to draw.
  if (layout) return <LayoutNodes nodes={layout.nodes} />;
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  return (
    <View style={{ gap: 16 }}>
      {[0, 1].map((line) => (
        <Shimmer key={line} style={{ height: 80, borderRadius: 8 }} />
      ))}
    </View>
  );
}

interface FundOrdersProps {
  isOpen: boolean;
  /** The place of its page among the tabs of the home. */
  index?: number;
  onLoadEvent?: EventDetails;
}

/** The user's open or finished orders for mutual funds. */
export function FundOrders({ isOpen, index, onLoadEvent }: FundOrdersProps) {
  useFreshHoldings('MUTUAL_FUNDS');
  const list = usePagedOrders({
    question: isOpen ? 'open' : 'history',
    dependsOn: useStore(({ user }) => user.mutualFundPortfolioData),
    ...numberedPages({
      idOf: idOfEntry,
      fetch: (page, signal) => fetchOrders(isOpen, page, signal),
      // further pages may be shorter, but the last one is empty
      isLast: ({ length }, page) => length === 0 || (page === 1 && length < PAGE),
    }),
  });
  useNamedOrder(list, isOpen, index);
  // The event belongs to the mount, not to each answer. OrdersTab changes the key of its list
  // after a pull, which mounts this component again and logs the event once more.
  const begin = useEffectEvent(() => logEvent(onLoadEvent));
  useEffect(() => begin(), []);

  const [entry, setEntry] = useState<OrderEntry>();
  const isShown = useStore((_, read) => read(SHEET) === true);
  // forget the order when the sheet closes: the other tab's list uses the same entry, and must not open this order
  if (entry && !isShown) setEntry(undefined);
  // The effect returns close as its cleanup and does not call it at the start. Without it the
  // store entry would stay true after the list is gone.
  useEffect(() => close, []);
  const open = (next: OrderEntry) => {
    log('Order Card Details Clicked', { buttonText: 'View Details', ...propertiesOf(next) });
    // The entry must be true by the time the order is rendered, because a render that finds an
    // order without it drops the order at once.
    setEntries({ [SHEET]: true });
    setEntry(next);
  };
  return (
    <>
      <OrderRows
        list={list}
        idOf={idOfEntry}
        height={152}
        nothing={isOpen ? noOpenOrders : noClosedOrders}
        draw={(each) => {
          const { amount, ...order } = showFundOrder(each);
          return (
            <OrderCard
              order={order}
              amount={amount}
              lines={4}
              iconSize={isOpen ? 'lg' : 'sm'}
              onClick={each.orderId ? () => open(each) : undefined}
            />
          );
        }}
      />
      <BottomSheet isVisible={entry !== undefined} onClose={close}>
        {entry && <Details key={entry.orderId} entry={entry} />}
      </BottomSheet>
    </>
  );
}
