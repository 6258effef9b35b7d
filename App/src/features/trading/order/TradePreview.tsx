import { useState } from 'react';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import { type ActionDescriptor, type ActionRequest, type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, isRecord, own, readPath, recordsIn } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { TRADE_LAYOUT } from '@/data/catalogue/trading';
import { NotSent } from '@/data/graphql/outcomes';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { Spoken } from '@/design-system/basics/Spoken';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { type OrderType, OrderTypeSheet } from '@/features/shared/orders/OrderTypeSheet';
import { orderSentTo } from '@/features/shared/outcome/placesToLook';
import { useTradeFlow } from '@/features/trading/flow';
import { useHeaderMessage } from '@/features/trading/useHeaderMessage';
import { bindAction } from '@/sdui/core/bindAction';
import { isOrder } from '@/sdui/core/orders';
import { tellFailure } from '@/sdui/kit/tellFailure';
import { patchNodes } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { type ServerPageState, useServerPage } from '@/sdui/page/useServerPage';
import { useWayBack } from '@/sdui/page/useWayBack';
import { orderTypeHeader } from './orderTypeHeader';
import { orderVariables, outline } from './pages';
import { lifetimeOf, useIsPast } from './quote';

declare module '@/core/navigation/routes' {
  interface Routes {
    TRADEPREVIEW: AnyRecord;
  }
}
declare module '@/core/layout' {
  interface HookAttributes {
    /** Of a button that places an order: its titles while the price holds, and afterwards. */
    buttonTitle?: { trade: string; refresh: string };
    /** For how many seconds the price holds. */
    forceRefreshAfterInSec?: number;
    onClickInfo?: ActionRequest;
  }
}

const PROGRESS = { init: 90, success: 100, error: 0 };

/** What the user reads while the result of the order is unknown. */
function sentOrder({ pageName, symbol }: AnyRecord, type: string) {
  const isUsStock = getAssetClassQueryTenant(pageName) === 'USST';
  // limit orders and plans are still open, so they are not in the history
  const activeTab = ['LIMIT', 'SIP'].includes(type) ? 'open' : 'history';
  const list = { symbol, activeTab, ...(isUsStock && { assetType: 'us_stock' }) };
  return orderSentTo({ page: isUsStock ? 'ASSET_ORDERS' : 'ORDERS', params: list });
}

/** Makes a button place the order. Once the price has expired, it asks for a new one instead. */
function useOrderButton(page: ServerPageState, order: AnyRecord) {
  const [progress, setProgress] = useState(0);
  const offered = useStore(({ trade }) => trade.forceRefreshTimeInSec);
  const type = String(order.orderType).toUpperCase();
  const lifetime =
    type === 'LIMIT' ? Number.POSITIVE_INFINITY : lifetimeOf(page.layout?.nodes ?? [], offered);
  const expiry = page.answeredAt + 1000 * lifetime;
  const isPast = useIsPast(expiry);
  // an order that is on its way needs no new price, and a price that comes by itself must not turn the button into another
  const state = (isPast || (page.isLate && type !== 'LIMIT')) && !progress ? 'refresh' : 'trade';

  const loadingCallback = (step: keyof typeof PROGRESS) => {
    hapticFeedback('soft');
    setProgress(PROGRESS[step]);
    // also for a user who has left this page: the page with the result, which does the same, never opens for them
    if (step === 'success') holdingsHaveChanged(getAssetClassQueryTenant(order.pageName));
  };
  const sent = sentOrder(order, type);
  const draw = (node: LayoutNode): LayoutNode => {
    const { onClickInfo, buttonTitle, title, icon } = node.attributes ?? {};
    if (!isRecord(onClickInfo)) return node;
    const { queryMutationParams, ...info }: ActionDescriptor = onClickInfo;
    const isUnheardOf = !!queryMutationParams?.queryMutationName && !isOrder(onClickInfo);
    const place = isUnheardOf
      ? // an unknown operation is not sent: the next page would show the result of an order that does not exist
        () => tellFailure(new NotSent('the app does not know this order'))
      : bindAction({ ...info, queryMutationParams: { ...queryMutationParams, loadingCallback, sent } });
    // the price may have expired in this very moment
    const press = () => (state === 'trade' && Date.now() < expiry ? place?.() : page.refresh('changed'));
    // a new `uid` makes a new button: a press counts only when the user can have read the price
    const shown = { ...node, uid: `${node.uid ?? ''}${state}${page.answeredAt}` };
    return withAttributes(shown, {
      title: own((buttonTitle ?? {}) as AnyRecord, state) ?? title,
      icon: state === 'refresh' ? 'refresh_black' : icon,
      isLoading: page.isRefreshing,
      isHaveProgressBar: true,
      progressBarPercentage: progress,
      progressDuration: progress === 100 ? 100 : 2000,
      actions: { onClick: { name: press } },
    });
  };
  return { draw, isExpired: state === 'refresh' };
}

const HELP = 'tradePreviewHelp';
const nameOf = (node: LayoutNode) => readPath(node, 'name') ?? node.attributes?.name;

/** The order as it will be placed, at a price that holds for a while. */
export function TradePreview({ route }: ScreenProps<'TRADEPREVIEW'>) {
  const { params = {} } = route;
  useTradeFlow();
  useHeaderMessage();
  const page = useServerPage({
    document: TRADE_LAYOUT,
    variables: { ...orderVariables(params), params: { ...(params.params as AnyRecord), version: 'v2' } },
    tenant: 'CRYPTO',
  });
  const { isError, errorMsg } = page.answer;
  useWayBack(page, isError ? { message: errorMsg as string | undefined } : undefined);
  const orderButton = useOrderButton(page, params);
  const isHelpOpen = useStore(({ bottomSheet }) => bottomSheet.showBottomSheet && bottomSheet.name === HELP);

  const [isExplained, setExplained] = useState(false);
  const { orderTypesData, isRealtime } = page.answer;
  const types = recordsIn<OrderType>(orderTypesData);
  const explain = () => {
    setExplained(true);
    const orderSystem = isRealtime === true ? 'REAL_TIME' : 'NON_REAL_TIME';
    logService({
      name: 'Information button clicked',
      amplitudeProperties: { orderSystem, page: 'TRADEPREVIEW' },
    });
  };

  const { layout } = page;
  const nodes = (layout?.nodes ?? []).map((node) =>
    types.length && node.type === 'stackContainer' ? orderTypeHeader(node, explain) : node,
  );
  const shown = patchNodes(nodes, {
    button: orderButton.draw,
    cardContainer: (node) => {
      const { cardType, showCardContainerBottomText } = node.attributes ?? {};
      return cardType === 'bottomText' && !showCardContainerBottomText ? null : node;
    },
    bottomSheet: (node) =>
      nameOf(node) === HELP
        ? withAttributes(node, { isVisible: isHelpOpen, actions: { onClose: { name: closeBottomSheet } } })
        : node,
  });
  return (
    <>
      <PageView
        page={{ ...page, layout: layout && { ...layout, nodes: shown } }}
        body={{ ...outline, stickyHeaderIndex: 1, stickyFooterIndex: 1 }}
      />
      <Spoken words={orderButton.isExpired && 'The price has expired'} />
      <OrderTypeSheet types={types} isVisible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}
