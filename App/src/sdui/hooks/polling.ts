import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { DataHook } from '@/core/layout';
import { useFocused, useForeground, useWhileActive } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { type Get, useTracked } from '@/core/react/tracked';
import type { AnyRecord } from '@/core/records';
import { currentState, entriesAt } from '@/sdui/kit/actionValues';
import { handleCallBack } from '@/sdui/kit/callBack';
import { detailsOf } from '@/sdui/kit/hookValues';
import { sendLayoutCall } from '@/sdui/kit/layoutCall';
import { byPage } from '@/sdui/kit/origin';

interface Details {
  query?: string;
  /** Milliseconds between an answer and the next request; with 0 there is no next one. */
  pollInterval?: number;
  queryParams?: AnyRecord;
  /** The entry with the value of each parameter. */
  identifiers?: AnyRecord;
  skipInitialCall?: boolean;
  /**
   * Repeats the request from the start. Without it, the server is asked only once until the user leaves the app and
   * comes back.
   */
  startOnRender?: boolean;
  paramValue?: unknown;

  timeout?: number;
  timeoutFunctionName?: string;
  timeoutNavigationParams?: AnyRecord;
  timeoutParamValue?: unknown;
}

interface Answer {
  isPollingComplete?: boolean;
  navigateTo?: boolean;
  functionName?: string;
  navigationParams?: AnyRecord;
}

/** Asks the server until it says that the work is done, and does what it says then; after `timeout` it gives up. */
function useAsking(details: Details, timeout?: number) {
  const { query, pollInterval = 5000, skipInitialCall = false, startOnRender = false } = details;
  const paramsIn = (get: Get) =>
    JSON.stringify({ ...entriesAt(details.identifiers, get), ...details.queryParams });
  const params = useTracked(paramsIn);
  const [isWanted, setWanted] = useState(startOnRender);
  const isRepeated = isWanted && pollInterval > 0;
  const [doneFor, setDoneFor] = useState('');
  const [hasGivenUp, setGivenUp] = useState(false);
  const calls = useRef(0);

  // a user who leaves the app from here may be paying in another one: ask again when they come back
  const isForeground = useForeground();
  const isFocused = useFocused();
  useEffect(() => {
    if (isForeground || !isFocused) return;
    setWanted(true);
    setDoneFor('');
  }, [isForeground, isFocused]);

  const ask = useEffectEvent(async (signal: AbortSignal) => {
    const isInitialCall = calls.current++ === 0;
    if (!query || (isInitialCall && skipInitialCall)) return undefined;
    const answer = await sendLayoutCall({
      name: query,
      params: { ...JSON.parse(params), isInitialCall },
      // the common address answers, and wants no tenant
      context: { tenant: undefined },
      signal,
    });
    if (signal.aborted) return undefined;
    const { isPollingComplete, navigateTo, functionName, navigationParams } = (answer ?? {}) as Answer;
    if (navigateTo)
      void byPage(() =>
        handleCallBack({ action: functionName, params: navigationParams }, details.paramValue),
      );
    if (isRepeated && !isPollingComplete) return undefined;
    // parameters that the answer itself has changed are no reason to ask again
    setDoneFor(paramsIn(currentState));
    return 'done';
  });
  const stop = useRef<() => void>(undefined);
  const giveUp = useEffectEvent(() => {
    // stopped here, because before the next render another request could be sent, or an answer open a page
    stop.current?.();
    const { timeoutFunctionName, timeoutNavigationParams, timeoutParamValue } = details;
    setGivenUp(true);
    void byPage(() =>
      handleCallBack({ action: timeoutFunctionName, params: timeoutNavigationParams }, timeoutParamValue),
    );
  });

  const isOver = !query || hasGivenUp || doneFor === params || (!isRepeated && skipInitialCall);
  useWhileActive(
    // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters are asked for at once
    useCallback(() => {
      stop.current = isOver ? undefined : poll((signal) => ask(signal), pollInterval);
      return stop.current;
    }, [isOver, pollInterval, params]),
  );
  const isTimed = isRepeated && !isOver;
  useWhileActive(
    useCallback(() => {
      if (!isTimed || timeout === undefined) return undefined;
      const timer = setTimeout(() => giveUp(), timeout);
      return () => clearTimeout(timer);
    }, [isTimed, timeout]),
  );
  return undefined;
}

export const usePolling: DataHook<Details> = (node) => useAsking(detailsOf(node));

export const usePollingWithTimeout: DataHook<Details> = (node) =>
  useAsking(detailsOf(node), Number(node.dataFetchDetails?.timeout ?? 30_000));
