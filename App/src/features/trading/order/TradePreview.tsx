import { useEffect, useEffectEvent, useState } from 'react';
import { type ActionDescriptor, type ActionRequest, type LayoutNode, withAttributes } from '@/core/layout';
import { getStackLength, goBack } from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, isRecord, own, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { TRADE_LAYOUT } from '@/data/catalogue/trading';
import { closeBottomSheet } from '@/data/store/sheets';
import { useStore } from '@/data/store/useStore';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { useTradeFlow } from '@/features/trading/flow';
import { useHeaderMessage } from '@/features/trading/useHeaderMessage';
import { bindAction } from '@/sdui/core/bindAction';
import { patchNodes } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { type ServerPageState, useServerPage } from '@/sdui/page/useServerPage';
import { type OrderType, OrderTypeSheet, orderTypeHeader } from './orderTypes';
import { outline } from './pages';
import { lifetimeOf, useIsPast } from './quote';

declare module '@/core/layout' {
  interface HookAttributes {
    /** Of a button that places an order: its titles while the price holds, and afterwards. */
    buttonTitle?: { trade: string; refresh: string };
    /** For how many seconds the price holds. */
    forceRefreshAfterInSec?: number;
    onClickInfo?: ActionRequest;
  }
}

/** Whoever cannot be shown the order goes back to where it can be changed. */
function useWayBack({ answer, hasFailed }: ServerPageState) {
  const isRefused = Boolean(answer.isError);
  const isOver = useFocused() && (isRefused || hasFailed);
  const leave = useEffectEvent(() => {
    // with nothing beneath, the page itself offers another try
    if (!isRefused && getStackLength() < 2) return;
    const message = isRefused ? answer.errorMsg : 'Something Went Wrong, please try again after some time.';
    showNotificationToast('error', message as string | undefined, true);
    goBack();
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);
}

const PROGRESS = { init: 90, success: 100, error: 0 };

/** Makes a button place the order. Once the price has expired, it asks for a new one instead. */
function useOrderButton(page: ServerPageState, orderType: unknown) {
  const [progress, setProgress] = useState(0);
  const offered = useStore(({ trade }) => trade.forceRefreshTimeInSec);
  const isLimit = String(orderType).toUpperCase() === 'LIMIT';
  const lifetime = isLimit ? Number.POSITIVE_INFINITY : lifetimeOf(page.layout?.nodes ?? [], offered);
  const expiry = page.answeredAt + 1000 * lifetime;
  const state = useIsPast(expiry) ? 'refresh' : 'trade';

  const loadingCallback = (step: keyof typeof PROGRESS) => {
    hapticFeedback('soft');
    setProgress(PROGRESS[step]);
  };
  return (node: LayoutNode): LayoutNode => {
    const { onClickInfo, buttonTitle, title, icon } = node.attributes ?? {};
    if (!isRecord(onClickInfo)) return node;
    const { queryMutationParams, ...info }: ActionDescriptor = onClickInfo;
    const order = bindAction({
      ...info,
      queryMutationParams: { ...queryMutationParams, loadingCallback },
    });
    return withAttributes(node, {
      title: own((buttonTitle ?? {}) as AnyRecord, state) ?? title,
      icon: state === 'refresh' ? 'refresh_black' : icon,
      isLoading: page.isRefreshing,
      isHaveProgressBar: true,
      progressBarPercentage: progress,
      progressDuration: progress === 100 ? 100 : 2000,
      // the price may have expired in this very moment
      actions: { onClick: { name: () => (Date.now() < expiry ? order?.() : page.refresh()) } },
    });
  };
}

const HELP = 'tradePreviewHelp';
const nameOf = (node: LayoutNode) => readPath(node, 'name') ?? node.attributes?.name;

/** The order as it will be placed, at a price that holds for a while. */
export function TradePreview({ route }: { route: { params?: AnyRecord } }) {
  const { params = {} } = route;
  useTradeFlow();
  useHeaderMessage();
  const page = useServerPage({
    document: TRADE_LAYOUT,
    variables: { ...params, params: { ...(params.params as AnyRecord), version: 'v2' } },
    tenant: 'CRYPTO',
  });
  useWayBack(page);
  const button = useOrderButton(page, params.orderType);
  const isHelpOpen = useStore(({ bottomSheet }) => bottomSheet.showBottomSheet && bottomSheet.name === HELP);

  const [isExplained, setExplained] = useState(false);
  const { orderTypesData, isRealtime } = page.answer;
  const types = Array.isArray(orderTypesData) ? (orderTypesData as readonly OrderType[]) : [];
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
    button,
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
      <OrderTypeSheet types={types} isVisible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}
