import { useEffect, useEffectEvent, useState } from 'react';
import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { navigatePop, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useTicket } from '@/core/navigation/ticket';
import { useFocused } from '@/core/react/focus';
import type { AnyRecord } from '@/core/records';
import { GENERIC_LOADER_LAYOUT } from '@/data/catalogue/funds';
import { put } from '@/data/store/put';
import { LoaderLottie } from '@/design-system/basics/lotties';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

interface LoadingParams extends AnyRecord {
  /** How many screens close when the user goes back, this one included. */
  popStackCount?: number;
  /** The backend's name for the kind of loading page. */
  loadingType?: string;
  /** The page that opens by itself, after `redirectionLoadingTime` milliseconds. */
  redirectionPage?: string;
  redirectionLoadingTime?: number;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    GENERIC_LOADING_SCREEN: LoadingParams;
  }
}
declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** The work that the page waits for. The code that has started it also opens the next page. */
    underWay: Promise<unknown>;
  }
}

const show = (loadingProgress: number) => put('localState', { loadingProgress });

/** Moves the bar, which tells how far the work is or how soon the next page comes. */
function useProgress(params: LoadingParams, work: Promise<unknown> | undefined, isReady: boolean) {
  const { redirectionPage, redirectionLoadingTime = 1000 } = params;
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) show(20);
  }, [isFocused]);

  // a browser's "forward" can bring the page back, but not its work
  const [isDone, setDone] = useState(!!params.ticket && !work);
  const begin = useEffectEvent(() => {
    if (work) {
      const timer = setTimeout(show, 1000, 80);
      const end = () => {
        clearTimeout(timer);
        show(100);
        setDone(true);
      };
      work.then(end, end);
      return [timer];
    }
    if (redirectionPage) {
      const lead = () => {
        show(100);
        replace<string>(redirectionPage.toUpperCase(), params);
      };
      return [setTimeout(show, 500, 80), setTimeout(lead, redirectionLoadingTime)];
    }
    let percent = 0;
    const ticker = setInterval(() => {
      show(percent);
      percent += 5;
      if (percent > 100) clearInterval(ticker);
    }, 1000);
    return [ticker];
  });
  const isOn = isFocused && isReady && !isDone;
  useEffect(() => {
    if (!isOn) return undefined;
    const timers = begin();
    return () => timers.forEach(clearTimeout);
  }, [isOn]);

  const isOver = isDone && isFocused;
  useEffect(() => {
    if (!isOver) return undefined;
    // the user has come back from the payment, and there is nothing to wait for any more
    const timer = setTimeout(leaveFlow, 1000, 'trade');
    return () => clearTimeout(timer);
  }, [isOver]);
}

/** Shown while something is under way, or until the next page comes. */
export function LoadingPage({ route: { params = {} } }: ScreenProps<'GENERIC_LOADING_SCREEN'>) {
  useFlow('trade');
  const work = useTicket('underWay');
  const { popStackCount = 1, redirectionPage, redirectionLoadingTime, ticket, ...others } = params;
  const page = useServerPage({
    document: GENERIC_LOADER_LAYOUT,
    variables: { params: { loadingType: '', ...others } },
    isCached: true,
  });
  useProgress(params, work, !page.isLoading);
  return (
    <>
      <BackGuard onBackHandler={() => navigatePop(popStackCount)} />
      {page.hasFailed ? <LoaderLottie /> : <PageView page={page} isPart />}
    </>
  );
}
