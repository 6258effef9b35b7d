import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { BackHandler } from 'react-native';
import type { JsonRecord, LayoutNode } from '@/core/layout';
import { rootState } from '@/core/navigation/navigation';
import { useFocused, useHardwareBack } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { DynamicLottie } from '@/design-system/basics/DynamicLottie';
import { widget } from '@/design-system/frame/widget';
import { SourcesContext, useSources } from '@/sdui/core/nodeContext';
import { renderPlain } from '@/sdui/core/renderNode';
import { byPage } from '@/sdui/kit/origin';
import { findAction, findPage } from '@/sdui/kit/registries';
import { runAction, runNext } from '@/sdui/kit/runAction';
import { type DynamicParams, dynamicRequest, userFacts } from './dynamicRequest';
import { headlineOf } from './headline';
import { isReloadWanted, takeReload } from './reloads';
import { PageView } from './ServerPage';
import { type ServerPageState, useServerPage } from './useServerPage';

declare module '@/core/navigation/routes' {
  interface Routes {
    DYNAMIC: DynamicParams;
    DYNAMIC_SLIDE_FROM_LEFT: DynamicParams;
    DYNAMIC_SLIDE_FROM_RIGHT: DynamicParams;
    NONAUTH_DYNAMIC: DynamicParams;
  }
}

export interface DynamicProps {
  route?: { params?: DynamicParams };
  /** The tab whose body this is. It asks for its page when it is first shown. */
  tab?: string;
  isFocused?: boolean;
}

const nameOf = ({ pageName, page = '' }: DynamicParams) => pageName ?? page;

/** Runs the route's own action when the user still waits for the page after a while. */
function useTimeout({ timeout }: DynamicParams, isAwaited: boolean) {
  const act = useEffectEvent(() => {
    if (isAwaited) void byPage(() => runNext(timeout?.onTimeout));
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
  const name = page.layout?.name ?? '';
  const isWanted = useStore((_, entry) => isReloadWanted(name, entry));
  const reload = useEffectEvent(() => {
    takeReload(name);
    void page.refresh('changed');
  });
  useEffect(() => {
    if (isWanted && isFocused) reload();
  }, [isWanted, isFocused]);
}

/** Pulling a page of tabs also loads the tab that is open, and the page itself. */
function useReloadWithTabs(page: ServerPageState, params: DynamicParams, isFocused?: boolean) {
  const isWanted = useStore((_, entry) => entry('tabularScreenOnRefreshLoading') === true);
  const reload = useEffectEvent(() => {
    const top = readPath(rootState()?.routes.at(-1), 'params.page');
    const isOpenTab = isFocused && entries().state_is_nested_on_PTR_disabled === false;
    if ((params.page && top === params.page) || isOpenTab) void page.refresh('pull');
    setEntries({ tabularScreenOnRefreshLoading: false });
  });
  useEffect(() => {
    if (isWanted) reload();
  }, [isWanted]);
}

/** Milliseconds after which the page is shown, even if the animation before it has not ended: it may load slowly. */
const LONGEST_INTRO = 10_000;

/** An animation before the page. It plays once: a loop would keep the page away. */
function useIntro({
  lottieParams: { isLottieView, ...intro } = {},
}: DynamicParams): ReactElement | undefined {
  const [isPlaying, setPlaying] = useState(isLottieView === true && !!intro.source);
  useEffect(() => {
    if (!isPlaying) return undefined;
    const timer = setTimeout(() => setPlaying(false), LONGEST_INTRO);
    return () => clearTimeout(timer);
  }, [isPlaying]);
  const lottieParams = { ...intro, autoPlay: true, loop: false };
  return isPlaying ? (
    <DynamicLottie lottieParams={lottieParams} onAnimationFinish={() => setPlaying(false)} />
  ) : undefined;
}

/** A route may say where the back key leads. */
export function useBackKey({ handleBackDetails }: DynamicParams, isIntroPlaying = false) {
  useHardwareBack(() => {
    if (isIntroPlaying) return true;
    const { previousPage: page, navigationParams: params, name, exitApp } = handleBackDetails ?? {};
    if (!page) return false;
    if (exitApp) void runAction('logout', {}).then(BackHandler.exitApp);
    else void runAction(findAction(name) ? name : 'goToPage', { page, params });
    return true;
  });
}

/** All these pages share a route, so each is called by its own heading, in the browser's tab as well. */
function useTitle(page: ServerPageState, isPart: boolean) {
  const screen = useContext(NavigationContext);
  const title = isPart ? undefined : headlineOf(page.layout?.nodes, true);
  useEffect(() => {
    if (title) screen?.setOptions({ title });
  }, [screen, title]);
}

function NamedPage({ route, tab, isFocused, isPart }: DynamicProps & { isPart: boolean }) {
  const params = useMemo(() => route?.params ?? {}, [route?.params]);
  const name = nameOf(params);
  const { prefetched, steps, stickyFooterIndex } = findPage(name) ?? {};
  const stored = prefetched?.(params);
  const isSeen = useFocused() && isFocused !== false;

  const [wasSeen, setSeen] = useState(!tab || isSeen);
  if (isSeen && !wasSeen) setSeen(true);
  useEffect(() => {
    if (tab && isSeen) setEntries({ currentDynamicTab: tab });
  }, [tab, isSeen]);

  const user = useStore((state, entry) => userFacts(state, entry, params));
  const page = useServerPage({
    ...dynamicRequest(name, params, user),
    stored,
    isPrefetched: stored !== undefined,
    skip: !wasSeen,
    isCovered: isFocused === false,
  });
  useTitle(page, isPart);
  useTimeout(params, page.isLoading && isSeen);
  useReloadOnRequest(page, isSeen);
  useReloadWithTabs(page, params, isFocused);
  const intro = useIntro(params);
  useBackKey(params, intro !== undefined);

  if (intro) return intro;
  if (page.isLoading && params.loadingJSON) return renderPlain(params.loadingJSON as LayoutNode, 'loading');
  return (
    <PageView
      page={page}
      route={route as unknown as JsonRecord}
      isFocused={isFocused}
      isPart={isPart}
      steps={steps}
      body={{
        ...(params.loaderType && { shimmerType: params.loaderType as never }),
        ...(stickyFooterIndex !== undefined && { stickyFooterIndex }),
      }}
    />
  );
}

/** Any page that the backend describes, by the name in the route's parameters. Other parameters are another page. */
export function Dynamic(props: DynamicProps) {
  const key = JSON.stringify(props.route?.params ?? {});
  const sources = useSources(key);
  // a page that holds itself would never end
  if (!sources) return null;
  return (
    <SourcesContext value={sources}>
      <NamedPage key={key} {...props} isPart={props.tab !== undefined || sources.length > 1} />
    </SourcesContext>
  );
}

/** A page of the server inside of another one. */
export const DynamicPart = widget<DynamicProps>('Dynamic', {}, Dynamic);
