import { type ComponentProps, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { ActionDescriptor, JsonRecord, LayoutNode } from '@/core/layout';
import { rootState } from '@/core/navigation/navigation';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { readPath } from '@/core/records';
import { Lottie } from '@/design-system/containers/Lottie';
import { componentState, modifyMultipleLocalState, updateLocalState } from '@/sdui/core/componentState';
import { renderPlain } from '@/sdui/core/renderNode';
import { runAction } from '@/sdui/core/runAction';
import { type DynamicParams, dynamicRequest } from './dynamicRequest';
import { PageView } from './ServerPage';
import { type ServerPageState, useServerPage } from './useServerPage';

/** The asset page fetches this page beforehand, for buying and for selling. */
const ORDER_PAD = 'TRADE_FORM_V2';
const MAP = 'localState.componentState.';

export interface DynamicProps {
  route?: { params?: DynamicParams };
  /** The tab whose body this is. It asks for its page when it is first shown. */
  tab?: string;
  isFocused?: boolean;
}

/** Runs the route's own action when the page has not come in time. */
function useTimeout({ timeout }: DynamicParams, isLoading: boolean) {
  const act = useEffectEvent(() => {
    const { name, params } = timeout?.onTimeout ?? {};
    if (isLoading) void runAction(name, (params ?? {}) as ActionDescriptor);
  });
  const duration = timeout?.duration;
  useEffect(() => {
    if (!duration) return undefined;
    const timer = setTimeout(() => act(), duration);
    return () => clearTimeout(timer);
  }, [duration]);
}

/** Loads the page again when another screen has changed what it shows, as soon as the user sees it. */
function useReloadOnRequest(page: ServerPageState, isFocused: boolean) {
  const name = page.layout?.name;
  const isWanted = useTracked((get) => {
    const pages = get(`${MAP}refetch_pages`);
    return (
      !!name && (get(`${MAP}refetch-page-name`) === name || (Array.isArray(pages) && pages.includes(name)))
    );
  });
  const reload = useEffectEvent(async () => {
    await page.refresh('changed');
    // others may have asked meanwhile
    const pages = componentState().refetch_pages;
    const left = Array.isArray(pages) ? pages.filter((_, i) => i !== pages.indexOf(name)) : [];
    modifyMultipleLocalState({
      refetch_pages: left,
      'refetch-page-name': null,
      'refetch-page-params': null,
    });
  });
  useEffect(() => {
    if (isWanted && isFocused) void reload();
  }, [isWanted, isFocused]);
}

/** Pulling a page of tabs also loads the tab that is open, and the page itself. */
function useReloadWithTabs(page: ServerPageState, params: DynamicParams, isFocused?: boolean) {
  const isWanted = useTracked((get) => get(`${MAP}tabularScreenOnRefreshLoading`) === true);
  const reload = useEffectEvent(() => {
    const top = readPath(rootState()?.routes.at(-1), 'params.page');
    const isOpenTab = isFocused && componentState().state_is_nested_on_PTR_disabled === false;
    if ((params.page && top === params.page) || isOpenTab) void page.refresh('pull');
    updateLocalState('tabularScreenOnRefreshLoading', false);
  });
  useEffect(() => {
    if (isWanted) reload();
  }, [isWanted]);
}

function useBackKey({ handleBackDetails }: DynamicParams, isIntroPlaying: boolean) {
  useHardwareBack(() => {
    if (isIntroPlaying) return true;
    const { previousPage, navigationParams, name, exitApp } = handleBackDetails ?? {};
    if (!previousPage) return false;
    const action = exitApp ? 'logout' : (name ?? 'goToPage');
    void runAction(action, { page: previousPage, params: navigationParams });
    return true;
  });
}

/** Any page that the backend describes, by the name in the route's parameters. */
export function Dynamic({ route, tab, isFocused }: DynamicProps) {
  const params = useMemo(() => route?.params ?? {}, [route?.params]);
  const pageName = params.pageName ?? params.page ?? '';
  const isOrderPad = params.pageName === ORDER_PAD;
  const isSeen = useFocused() && isFocused !== false;

  const [wasSeen, setSeen] = useState(!tab || isSeen);
  if (isSeen && !wasSeen) setSeen(true);
  useEffect(() => {
    if (tab && isSeen) updateLocalState('currentDynamicTab', tab);
  }, [tab, isSeen]);

  const page = useServerPage({
    ...dynamicRequest(pageName, params),
    stored: isOrderPad ? (params.mode === 'BUY' ? 'orderBuyLayout' : 'orderSellLayout') : undefined,
    skip: !wasSeen,
  });
  useTimeout(params, page.isLoading);
  useReloadOnRequest(page, isSeen);
  useReloadWithTabs(page, params, isFocused);
  const { isLottieView = false, ...intro } = params.lottieParams ?? {};
  const [isIntroPlaying, setIntroPlaying] = useState(isLottieView);
  useBackKey(params, isIntroPlaying);

  if (isIntroPlaying)
    return (
      <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}>
        <Lottie
          {...(intro as unknown as ComponentProps<typeof Lottie>)}
          autoPlay
          onAnimationFinish={() => setIntroPlaying(false)}
        />
      </View>
    );
  if (page.isLoading && params.loadingJSON) return renderPlain(params.loadingJSON as LayoutNode, 'loading');
  return (
    <PageView
      page={page}
      route={route as unknown as JsonRecord}
      isFocused={isFocused}
      steps={isOrderPad ? { size: 9, wait: 50 } : undefined}
      body={{
        ...(params.loaderType && { shimmerType: params.loaderType as never }),
        ...(isOrderPad && { stickyFooterIndex: 1 }),
      }}
    />
  );
}
