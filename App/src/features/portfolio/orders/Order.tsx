/*
 * Draws the orders screen from a server layout, putting the app's own Open and History tabs in the
 * place of its tabContainer node. The lists of coins and stocks are created at the top and handed
 * down, so switching tabs does not create them anew, while funds and deposits load inside their
 * own components. Until the user chooses a tab, landingView derives it from the route and the list
 * sizes. Each tab then shows a single list, tabs for the asset classes, or the boosted page.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { getAssetClassEventLogTenant } from '@/core/config/assetClasses';
import { getStackLength, goBack, isScreen, navigate, navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { ORDER_LAYOUT } from '@/data/catalogue/portfolio';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { TabContainer } from '@/design-system/tabs/TabContainer';
import { TextTabs } from '@/design-system/tabs/TextTabs';
import { useTheme } from '@/design-system/theme/useTheme';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { useServerPage } from '@/sdui/page/useServerPage';
import { AssetTabs } from './AssetTabs';
import { BoostedView, BoostSheets, BoostSwitch } from './BoostedView';
import { ClosedCryptoOrders, noCryptoOrders, OpenCryptoOrders } from './CryptoOrders';
import { DepositOrders } from './DepositOrders';
import { FundOrders } from './FundOrders';
import {
  type Asset,
  assets,
  FUNDS,
  firstAsset,
  landingView,
  type OrderParams,
  type View as OrdersView,
  symbolFilter,
} from './landing';
import { Nothing } from './OrderRows';
import { ClosedStockOrders, OpenStockOrders, useStockOrders } from './StockOrders';
import { useBoosted } from './useBoosted';
import { useCryptoOrders } from './useCryptoOrders';

declare module '@/core/navigation/routes' {
  interface Routes {
    ORDERS: OrderParams & AnyRecord;
    ASSET_ORDERS: OrderParams & AnyRecord;
  }
}

/**
 * It lives outside the component so that each render passes the same object to useServerPage.
 */
const request = { document: ORDER_LAYOUT, variables: {}, isCached: true };
const views = [
  { key: 'open', name: 'Open' },
  { key: 'history', name: 'History' },
] as const;

const names = Object.keys(assets) as Asset[];
const useOpenAssets = () =>
  useStore(({ authReducer }) =>
    names.filter((name) => {
      // A class without an opens flag is shown to everyone; the others need that flag to be truthy
      // in the auth state.
      const { opens } = assets[name];
      return !opens || authReducer.authState[opens];
    }),
  );

/** Whether the orders for a single asset of this class are shown alone, without tabs for the other classes. */
const isAlone = ({ assetType = '' }: OrderParams) =>
  ['crypto', 'us_stock', 'mutual_funds'].includes(assetType);

/** Loads the first orders for coins and stocks as soon as the screen opens. */
function useOrders(params: OrderParams, shown: readonly Asset[]) {
  const symbol = symbolFilter(params);
  const hasStocks = shown.includes('us_stock');
  const isForStocks = params.assetType === 'us_stock';
  // Coins are left out only when the screen is about one stock and stocks are open to the user. If
  // stocks are closed, the coins are still wanted, since crypto is the class that assetIn falls
  // back to.
  const wantsCoins = !(symbol && isForStocks && hasStocks);
  // Stocks are left out when a single coin or fund is shown alone. With assetType 'crypto' and a
  // symbol this is false; without the symbol it equals hasStocks.
  const wantsStocks = hasStocks && !(symbol && isAlone(params) && !isForStocks);
  // the symbol of a coin does not limit the list of stock orders
  const ticker = isForStocks && !params.fetchAllAssets ? symbol : undefined;
  // The hooks run at every render and get a flag to say whether their data is wanted, because
  // React needs the same hooks in the same order each time.
  return {
    boosted: useBoosted(symbol, wantsCoins),
    coins: {
      open: useCryptoOrders('open', symbol, wantsCoins),
      history: useCryptoOrders('closed', symbol, wantsCoins),
    },
    stocks: {
      open: useStockOrders('OPEN', ticker, wantsStocks),
      history: useStockOrders('HISTORY', ticker, wantsStocks),
    },
  };
}
type Orders = ReturnType<typeof useOrders>;

/**
 * A change to an open coin or stock order also reloads the matching history list, where a
 * cancelled order may now belong. Funds and deposits take nothing from the shared orders.
 */
function listOf(asset: Asset, view: OrdersView, { coins, stocks }: Orders): ReactNode {
  const isOpen = view === 'open';
  switch (asset) {
    case 'crypto':
      return isOpen ? (
        <OpenCryptoOrders list={coins.open} onChange={coins.history.reload} />
      ) : (
        <ClosedCryptoOrders list={coins.history} />
      );
    case 'us_stock':
      return isOpen ? (
        <OpenStockOrders list={stocks.open} onChange={stocks.history.reload} />
      ) : (
        <ClosedStockOrders list={stocks.history} />
      );
    case 'mutual_funds':
      return <FundOrders isOpen={isOpen} />;
    case 'fixed_deposit':
      return <DepositOrders view={isOpen ? 'OPEN' : 'HISTORY'} />;
  }
}

/**
 * With four screens on the stack this pops three and leaves the first.
 */
const toStart = () => navigatePop(getStackLength() - 1);

/**
 * The symbol here is the result of symbolFilter, which Order writes over the one in the route.
 * Funds return to the first screen, a symbol leads to the redirect screen if isScreen accepts it,
 * and everything else goes back one step.
 */
function headerBack({ redirectTo, symbol, assetType }: OrderParams) {
  if (redirectTo && assetType === FUNDS) toStart();
  else if (redirectTo && symbol && isScreen(redirectTo)) navigate<string>(redirectTo, { symbol });
  else goBack();
}

/** The user's orders of every asset class that is open to them: those under way, and those that are over. */
export function Order({ route: { params = {} } }: ScreenProps<'ORDERS' | 'ASSET_ORDERS'>) {
  const shown = useOpenAssets();
  const symbol = symbolFilter(params);
  const orders = useOrders(params, shown);
  const { boosted, coins, stocks } = orders;
  const page = useServerPage(request);

  const first = firstAsset(params, shown);
  const [chosen, choose] = useState<OrdersView>();
  // A list that is not current gives undefined instead of 0, so landingView can tell an unanswered
  // list from an empty one.
  const countOf = ({ isCurrent, orders: { length } }: { isCurrent: boolean; orders: readonly unknown[] }) =>
    isCurrent ? length : undefined;
  // The derived view may still change as counts arrive; once the user has chosen a tab, they no
  // longer matter.
  const view =
    chosen ?? landingView(params, first, { coins: countOf(coins.open), stocks: countOf(stocks.open) });

  const [picked, pick] = useState<Partial<Record<OrdersView, Asset>>>({});
  // Picks are kept for each view, so Open can show stocks while History shows coins. An asset
  // outside the shown classes, whether picked or first, gives way to crypto.
  const assetIn = (each: OrdersView) => {
    const asset = picked[each] ?? first;
    return shown.includes(asset) ? asset : 'crypto';
  };
  // The route sets the mode at the first render only, and an empty or false value also means
  // 'Spot'.
  const [mode, setMode] = useState(params.isBoostedSelected || 'Spot');

  const type = view === 'open' ? 'Open' : 'History';
  const assetClass = assetIn(view);
  const changeMode = (selectedTab: string) => {
    logService({ name: 'Orders Nested Tab Clicked', allProperties: { assetClass, selectedTab, type } });
    setMode(selectedTab);
  };
  const changeView = (index: number) => {
    const { key, name } = views[index] ?? views[0];
    // The event goes out with the asset class of the tab being left, while type names the tab
    // being opened.
    logService({
      name: 'Orders Tab Clicked',
      tenant: getAssetClassEventLogTenant(assetClass),
      allProperties: { assetClass, page: 'Orders', type: name },
    });
    choose(key);
  };

  const drawView = (each: OrdersView) => {
    if (boosted.isAwaited) return <Skeleton type="market" />;
    // A list stands alone only when there is a symbol and isAlone accepts the class; otherwise the
    // asset tabs are drawn.
    const only = symbol && isAlone(params) ? first : undefined;
    const spot = only ? (
      listOf(only, each, orders)
    ) : (
      <AssetTabs
        view={each}
        shown={shown}
        asset={assetIn(each)}
        onAsset={(asset, isForBoth) =>
          pick(isForBoth ? { open: asset, history: asset } : { ...picked, [each]: asset })
        }
        draw={(asset) => listOf(asset, each, orders)}
      />
    );
    // A lone stock or fund list returns here and never gets the switch. Past this point the
    // boosted page replaces everything in spot, including the asset tabs.
    if (only && only !== 'crypto') return spot;
    return (
      <View style={{ flex: 1 }}>
        {boosted.isOffered && <BoostSwitch mode={mode} onMode={changeMode} />}
        {mode === 'Boosted' ? (
          <BoostedView nodes={boosted[each]} empty={<Nothing {...noCryptoOrders} />} />
        ) : (
          spot
        )}
      </View>
    );
  };

  const nodes = page.layout?.nodes ?? [];
  // Without a tabContainer this is -1, and all nodes are drawn with no tabs. With it at index 2 of
  // five nodes, nodes 0 and 1 go above the tabs and 3 and 4 below.
  const place = nodes.findIndex(({ type }) => type === 'tabContainer');
  const { screen } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      {params.redirectTo && (symbol || params.assetType === FUNDS) && <BackGuard onBackHandler={toStart} />}
      <PageHeader title="Orders & History" onBack={() => headerBack({ ...params, symbol })} />
      {page.isLoading && <ScreenBody isLoading shimmerType="orderHistory" />}
      {page.hasFailed && <LoadFailed onRetry={page.retry} />}
      <LayoutNodes nodes={place < 0 ? nodes : nodes.slice(0, place)} />
      {place >= 0 && (
        <>
          <TabContainer
            noTopMargin
            navigationState={{ index: view === 'open' ? 0 : 1, routes: views }}
            renderTabBar={({ index, jumpTo }) => (
              <TextTabs
                tabs={views}
                index={index}
                onSelect={jumpTo}
                labelColor="white"
                labelInactiveColor="grey01_black04"
              />
            )}
            renderScene={({ route }) => drawView(route.key)}
            handleChangeIndex={changeView}
          />
          <LayoutNodes nodes={nodes.slice(place + 1)} />
        </>
      )}
      <BoostSheets {...boosted} />
    </View>
  );
}
