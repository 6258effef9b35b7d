import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { currentRoute } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { box, node, text } from '@/core/nodes';
import { useFocused } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { type AnyRecord, isRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { LOADER_LAYOUT, TRADE_POLLING } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { sameSession } from '@/data/session/session';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Margin } from '@/design-system/basics/Margin';
import { CustomViewHOC } from '@/design-system/screens/CustomViewHOC';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { useTheme } from '@/design-system/theme/useTheme';
import { leaveTrade } from '@/features/trading/flow';
import { doneBefore, openAfter, orderPlaced } from '@/sdui/kit/openAfter';
import { runAction } from '@/sdui/kit/runAction';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { patchNodes } from '@/sdui/page/patchNodes';
import { useServerPage } from '@/sdui/page/useServerPage';
import { afterCheck, begun, deadlineFrom, type OrderRecord, orderIn } from './following';
import { orderOutcome } from './outcome';
import { tradeProperties } from './tradeProperties';

export interface OrderParams extends AnyRecord {
  apiData?: OrderRecord;
  /** Where a success is shown in place of the usual page. */
  dynamicScreenName?: string;
  dynamicPageRoute?: string;
  lottieParams?: unknown;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    LOADINGSCREEN: OrderParams;
  }
}

const INTERVAL = 1000;
/** Milliseconds after the deadline in which a late answer is still accepted. */
const GRACE = 1000;

const PAGE = 'Processing screen';

/** Asks for the result of the order, for a few seconds. */
function useFollowed(params: OrderParams) {
  const [progress, setProgress] = useState(begun.progress);
  const [answer, setAnswer] = useState<OrderRecord>();
  const begin = useEffectEvent(() => {
    const order = orderIn(params);
    const { order_id, position_id } = order;
    // what to show when no answer has told how the order ended
    const untold = { order_id, status: 'PENDING', order_status: 'PROGRESS', tradeType: 'REALTIME' };
    const deadline = deadlineFrom(Date.now());
    let followed = afterCheck(begun, order, undefined, false);
    setProgress(followed.progress);
    const stop = poll(async (signal) => {
      const request = { params: { order_id, position_id, orderType: params.orderType } };
      const found = await ask(TRADE_POLLING, request, { tenant: 'CRYPTO' });
      if (signal.aborted) return 'done';
      const record: OrderRecord = isRecord(found) ? found : {};
      followed = afterCheck(followed, order, record.status, Date.now() >= deadline);
      setProgress(followed.progress);
      if (!followed.isOver) return undefined;
      clearTimeout(timer);
      setAnswer(
        record.status || record.order_status ? { ...record, order_id: record.order_id ?? order_id } : untold,
      );
      return 'done';
    }, INTERVAL);
    const timer = setTimeout(
      () => {
        stop();
        setAnswer(untold);
      },
      deadline + GRACE - Date.now(),
    );
    return () => {
      stop();
      clearTimeout(timer);
    };
  });
  useEffect(() => begin(), []);
  return { progress, answer };
}

function openResult(params: OrderParams, answer: OrderRecord) {
  const { dynamicScreenName, dynamicPageRoute, lottieParams } = params;
  const isDynamic = answer.order_status === 'SUCCESS' && !!dynamicScreenName;
  const open = () =>
    runAction('pushPostConsolidatingStateIdentifiers', {
      page: isDynamic ? dynamicScreenName : 'TRADEFEEDBACK',
      params: {
        ...params,
        apiData: { ...answer },
        offerReferenceId: orderIn(params).order_id,
        ...(isDynamic && { pageName: dynamicPageRoute, lottieParams }),
      },
    });
  const placed = doneBefore(currentRoute()?.key) ?? orderPlaced();
  return openAfter(orderOutcome(answer) !== 'failure' && placed, open);
}

/** Tells the result once, to a user who is on another page when their order ends. */
function useToldOnce() {
  const [tell] = useState(() => {
    const isStillOurs = sameSession();
    let isTold = false;
    return (found: OrderRecord = {}) => {
      if (isTold || !isStillOurs()) return;
      isTold = true;
      if (orderOutcome(found) === 'failure') tellEnd('error', 'Your order has failed');
      else tellEnd('positive', 'Your order is placed. You can see it in your orders');
    };
  });
  return tell;
}

/** Shown until the backend's own page comes, or if it does not come. */
const outline: readonly LayoutNode[] = [
  {
    ...box(
      { gap: 24, px: 'sm', pt: 'xxxl' },
      text('Placing your order', { variant: 'header3', weight: 800, textAlign: 'center' }),
      node('progressBar', { progressPercentage: 0 }),
    ),
    componentIdentifier: 'loaderGroup_main',
  },
];

const request = { document: LOADER_LAYOUT, variables: {}, tenant: 'CRYPTO' };

/** What the user sees while an order is carried out. They stay here until its end is known, but never for long. */
export function LoadingScreen({ route }: ScreenProps<'LOADINGSCREEN'>) {
  const { params = {} } = route;
  const { progress, answer } = useFollowed(params);
  const opened = useEffectEvent(() =>
    logService({
      name: 'Processing Screen Loaded',
      isAmplitudeOnly: true,
      allProperties: { page: PAGE, ...tradeProperties(params) },
    }),
  );
  useEffect(() => opened(), []);

  const isFocused = useFocused();
  const isShown = useRef(false);
  const end = useEffectEvent((found: OrderRecord) => {
    // a user who comes back here after the end has nothing to wait for
    if (isShown.current) return leaveTrade();
    isShown.current = true;
    const { order_id, status: order_status = 'PROGRESS' } = found;
    logService({
      name: 'Trade Placed Successfully',
      allProperties: {
        order_id,
        order_status,
        order_system: 'REAL_TIME',
        page: PAGE,
        ...tradeProperties(params),
      },
    });
    void openResult(params, found);
  });
  const tellElsewhere = useToldOnce();
  useEffect(() => {
    if (answer && isFocused) end(answer);
    else if (answer && !isShown.current) tellElsewhere(answer);
  }, [answer, isFocused, tellElsewhere]);
  useEffect(
    () => () => {
      // the screen has gone without showing a result, as when the app is locked
      if (!isShown.current) tellElsewhere();
    },
    [tellElsewhere],
  );

  const stay = () => {
    logService({ name: 'Back Button Pressed' });
    showNotificationToast('positive', 'Order is being processed, please wait for a moment', true);
  };
  const { layout } = useServerPage(request);
  const nodes = useMemo(
    () =>
      patchNodes(layout?.nodes ?? outline, {
        loaderGroup_main: (group) => ({
          ...group,
          subComponents: group.subComponents?.map((part) =>
            part.type === 'progressBar' ? withAttributes(part, { progressPercentage: progress }) : part,
          ),
        }),
      }),
    [layout, progress],
  );
  const { screen } = useTheme();
  return (
    <CustomViewHOC removeLinearGrad onBackHandler={stay}>
      <View style={{ flex: 1, backgroundColor: screen.black01 }}>
        <BackgroundGrid gridPosition="both">
          <Margin margin="xl" />
          <LayoutNodes nodes={nodes} />
        </BackgroundGrid>
      </View>
    </CustomViewHOC>
  );
}
