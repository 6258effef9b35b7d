import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import type { EventDetails } from '@/core/layout';
import { isRecord, own, readPath } from '@/core/records';
import { mergeEntry, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { ClosedCryptoOrders, OpenCryptoOrders } from './CryptoOrders';
import { DepositOrders } from './DepositOrders';
import { FundOrders } from './FundOrders';
import { ClosedStockOrders, OpenStockOrders, useStockOrders } from './StockOrders';
import { useCryptoOrders } from './useCryptoOrders';

/** The asset from the route of the surrounding screen. */
function useSymbol(): string | undefined {
  const symbol = readPath(useContext(NavigationRouteContext), 'params.symbol');
  return typeof symbol === 'string' && symbol ? symbol : undefined;
}

export const OpenOrder = widget('OpenOrder', {}, () => (
  <OpenCryptoOrders list={useCryptoOrders('open', useSymbol())} />
));
export const ClosedOrder = widget('ClosedOrder', {}, () => (
  <ClosedCryptoOrders list={useCryptoOrders('closed', useSymbol())} />
));

const useHasStocks = () => useStore(({ authReducer }) => authReducer.authState.isUSStockEnabled);
export const UsStockOpenOrder = widget('UsStockOpenOrder', {}, () => (
  <OpenStockOrders list={useStockOrders('OPEN', useSymbol(), useHasStocks())} />
));
export const UsStockClosedOrder = widget('UsStockClosedOrder', {}, () => (
  <ClosedStockOrders list={useStockOrders('HISTORY', useSymbol(), useHasStocks())} />
));

export interface OrdersTabProps {
  /** "CRYPTO", "MUTUAL_FUNDS" or "FIXED_DEPOSIT". */
  assetClass?: string;
  /** Name of the tab whose page this is, and its place among the tabs. */
  tab?: string;
  index?: number;
  /** The inner tabs. "Closed" and "History" show finished orders, any other tab the open ones. */
  nestedTabs?: readonly string[];
  isFocused?: boolean;
  onLoadOpenOrderEvent?: EventDetails;
}

type ListProps = Pick<OrdersTabProps, 'index' | 'onLoadOpenOrderEvent'>;
const lists = {
  CRYPTO: { open: OpenOrder, over: ClosedOrder },
  MUTUAL_FUNDS: {
    open: ({ index, onLoadOpenOrderEvent }: ListProps) => (
      <FundOrders isOpen index={index} onLoadEvent={onLoadOpenOrderEvent} />
    ),
    over: () => <FundOrders isOpen={false} />,
  },
  FIXED_DEPOSIT: {
    open: () => <DepositOrders view="OPEN" />,
    over: () => <DepositOrders view="HISTORY" />,
  },
};

/** The inner tabs for finished orders. */
const OVER: readonly unknown[] = ['Closed', 'History'];

/** The links whose tab was opened. The user may have chosen another one since. */
const followed = new WeakSet<object>();

/** Opens the inner tab that is asked for, or the first one when none is open yet. Returns the name of the open tab. */
function useNestedTab({ tab, index = 0, nestedTabs = [] }: OrdersTabProps) {
  const link = useStore((_, entry) => entry('assetHomeSelectedTabParams'));
  const chosen = useStore((_, entry) => entry(`nestedSelectedTabData.${index}`));
  const select = useEffectEvent(() => {
    // a link names the tab, or what it shows, as the links to the orders of all classes do
    const wanted = readPath(link, 'categoryKey') ?? readPath(link, 'activeTab');
    const isNew = isRecord(link) && !followed.has(link);
    if (isNew) followed.add(link);
    if (!(isNew && wanted) && isRecord(chosen)) return;
    const selectedNestedIndex = Math.max(
      0,
      nestedTabs.findIndex((name) => name === wanted || (wanted === 'history' && OVER.includes(name))),
    );
    const record = {
      selectedParentName: tab,
      selectedParentIndex: index,
      selectedNestedName: nestedTabs[selectedNestedIndex],
      selectedNestedIndex,
      // the order that the link is about. It goes with this record, as soon as the user chooses a tab
      orderId: isNew ? link.orderId : undefined,
    };
    mergeEntry('nestedSelectedTabData', { [index]: record });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link is followed once
  useEffect(() => select(), [link]);
  return readPath(chosen, 'selectedNestedName');
}

/** Counts how often the user has pulled the page down. The lists load their orders again for each new number. */
function usePulls(isFocused: boolean) {
  const isPulled = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  const [pulls, setPulls] = useState(0);
  useEffect(() => {
    if (!isFocused || !isPulled) return;
    setEntries({ tabularScreenOnRefreshLoading: false });
    setPulls((count) => count + 1);
  }, [isFocused, isPulled]);
  return pulls;
}

/** The orders of an asset class, as a page of its home. */
export const OrdersTab = widget<OrdersTabProps>('OrdersTabWidget', {}, (props) => {
  const { assetClass, index, isFocused = false, onLoadOpenOrderEvent } = props;
  const nested = useNestedTab(props);
  const pulls = usePulls(isFocused);
  const list = own(lists, assetClass);
  if (!isFocused || !list) return null;
  const List = OVER.includes(nested) ? list.over : list.open;
  return <List key={pulls} index={index} onLoadOpenOrderEvent={onLoadOpenOrderEvent} />;
});
