import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { trades } from '@/content/animations/trades';
import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import type { LayoutNode } from '@/core/layout';
import { push, rootState } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { button } from '@/core/nodes';
import { hapticFeedback } from '@/core/platform/haptics';
import { useScreenReader } from '@/core/platform/screenReader';
import { useFocused } from '@/core/react/focus';
import { useFirstPlay } from '@/core/react/useFirstPlay';
import { type AnyRecord, own, readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { TRADE_LAYOUT, TRADE_PAGE } from '@/data/catalogue/trading';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useTheme } from '@/design-system/theme/useTheme';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { ResultScreen } from '@/features/shared/orders/ResultScreen';
import { leaveTrade, useTradeFlow } from '@/features/trading/flow';
import { byPage } from '@/sdui/kit/origin';
import { runAction } from '@/sdui/kit/runAction';
import { headlineOf } from '@/sdui/page/headline';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { type OrderRecord, orderIn } from './following';
import { isTraded, orderOutcome } from './outcome';
import { orderTenant, orderVariables } from './pages';
import { RatingSheet } from './RatingSheet';

interface ResultParams extends AnyRecord {
  apiData?: OrderRecord;
  pageName?: string;
  /** The page leads on by itself: where, and after how many milliseconds. */
  autoNavigate?: boolean;
  navigateToPageName?: string;
  redirectAfter?: number;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    TRADEFEEDBACK: ResultParams;
  }
}

/** Milliseconds before the user is asked for a rating, and while a phone's screen reader tells the result first. */
const PAUSE = { seen: 500, heard: 5000 };

/** The user may have bought the coin in order to stake it, and can go on with that. */
function continueEarning(): LayoutNode | undefined {
  const { earnParams } = store.getState().localState;
  const isStaking = rootState()?.routes.some(({ name }) => name === 'STAKING_BUY');
  if (!isStaking || earnParams?.orderType !== 'instant' || !earnParams.data) return undefined;
  const open = () => {
    const symbol = readPath(earnParams, 'data.symbol');
    const available_balance = readPath(entries().portfolioData, `portfolio_balance.${symbol}.main_balance`);
    push('STAKING_HOME', { ...earnParams, data: { ...(earnParams.data as AnyRecord), available_balance } });
  };
  return button('Continue Earning', { name: open }, { icon: 'right_arrow_black', iconPosition: 'right' });
}

/** Replaces all buttons of the page by one, `goOn`, if that is given. Buttons inside its sheets stay. */
function nodesFor(nodes: readonly LayoutNode[], goOn?: LayoutNode): readonly LayoutNode[] {
  const first = nodes.find(({ type }) => type === 'button');
  return nodes.flatMap((node) => {
    if (node.type === 'showNps') return [];
    if (!goOn || node.type !== 'button') return node;
    return node === first ? goOn : [];
  });
}

function useNextPage(params: ResultParams, isFocused: boolean) {
  const { autoNavigate, navigateToPageName: page = 'HOME', redirectAfter = 4000 } = params;
  const isOn = autoNavigate && isFocused && !store.getState().user.mfPaymentRTARoute;
  const lead = useEffectEvent(() => void byPage(() => runAction('goToPage', { page, params })));
  useEffect(() => {
    if (!isOn) return undefined;
    const timer = setTimeout(() => lead(), redirectAfter);
    return () => clearTimeout(timer);
  }, [isOn, redirectAfter]);
}

/** All parameters go along as `mfParams`; those that the query declares are also variables of their own. */
const variablesOf = (params: ResultParams) => ({
  ...orderVariables(Object.fromEntries(Object.entries(params).filter(([name]) => own(TRADE_PAGE, name)))),
  params: { version: 'v2', mfParams: params },
});

/** Shows how an order has ended: first an animation, then the backend's words. */
export function TradeFeedback({ route }: ScreenProps<'TRADEFEEDBACK'>) {
  // joins the flow, because the pages before it may be gone, such as that of a bank
  useTradeFlow();
  const { params = {} } = route;
  const { pageName } = params;
  const order = orderIn(params);
  const play = useFirstPlay();
  const { isPlaying } = play;
  const [earning] = useState(continueEarning);
  const [totalTradeCount] = useState(() => store.getState().user.userTradeCount);
  const page = useServerPage({
    document: TRADE_LAYOUT,
    variables: { ...variablesOf(params), totalTradeCount },
    tenant: orderTenant(pageName),
  });
  useEffect(() => {
    if (page.answeredAt) put('user', { userTradeCount: store.getState().user.userTradeCount + 1 });
  }, [page.answeredAt]);

  useEffect(() => hapticFeedback('impactLight'), []);
  const hasTraded = isTraded(order);
  useEffect(() => {
    if (hasTraded) holdingsHaveChanged(getAssetClassQueryTenant(pageName));
  }, [hasTraded, pageName]);

  const isFocused = useFocused();
  useEffect(() => (isFocused ? () => put('localState', { earnParams: null }) : undefined), [isFocused]);
  useNextPage(params, isFocused);

  const isRealTime = order.tradeType === 'REALTIME';
  const rated = {
    orderId: params.offerReferenceId,
    symbol: params.symbol,
    assetType: 'Crypto',
    orderSystem: isRealTime ? 'REAL_TIME' : 'NON_REAL_TIME',
  };
  const [isAsked, setAsked] = useState(false);
  const isHeard = useScreenReader();
  const offerRating = useEffectEvent(() => {
    const { attributes } = page.layout?.nodes.findLast(({ type }) => type === 'showNps') ?? {};
    if (!attributes?.isVisible || pageName === 'MutualFundTradeFeedbackV2') return undefined;
    const ask = () => {
      setAsked(true);
      logService({
        name: 'NPS rating popup shown',
        tenant: rated.assetType,
        allProperties: rated,
        amplitudeProperties: { orderSystem: rated.orderSystem },
      });
    };
    const timer = setTimeout(ask, PAUSE[isHeard ? 'heard' : 'seen']);
    return () => clearTimeout(timer);
  });
  const { layout } = page;
  const isShown = !isPlaying && layout !== undefined;
  useEffect(() => (isShown ? offerRating() : undefined), [isShown]);

  const shown = useMemo(
    () => layout && { ...layout, nodes: nodesFor(layout.nodes, earning) },
    [layout, earning],
  );
  const { theme, screen } = useTheme();
  const ground = theme === 'dark' ? screen.black01 : String(order.pendingBackgroundColor ?? 'white');
  return (
    <>
      <ResultScreen
        sign={trades[orderOutcome(order, pageName)]}
        play={play}
        ground={ground}
        onClose={leaveTrade}
        nodes={layout?.nodes}
      >
        <PageView page={{ ...page, layout: shown }} isPart body={{ color: 'transparent' }} />
      </ResultScreen>
      <RatingSheet
        isVisible={isAsked}
        onClose={() => setAsked(false)}
        result={headlineOf(layout?.nodes)}
        order={rated}
      />
    </>
  );
}
