import { useCallback, useRef, useState } from 'react';
import type { ActionParams, DataHook } from '@/core/layout';
import { useWhileActive } from '@/core/react/focus';
import { setEntries } from '@/data/store/entries';
import { runAction } from '@/sdui/kit/runAction';

interface Move {
  page?: string;
  /** "goToPage" returns to the page if it is open already. Any other value opens a new screen on top. */
  actionName?: string;
  params?: ActionParams;
  /** Milliseconds. */
  redirectionTime?: number;
  /** Lets a progress bar of the page run to its end meanwhile. */
  isProgressBar?: boolean;
}

declare module '@/core/layout' {
  interface HookAttributes extends Move {}
}

/** Leads on to another page after a while, once, unless the user has gone elsewhere. */
export const useTimeBasedNavigation: DataHook = (node) => {
  const [move] = useState(() => (node.attributes ?? {}) as Move);
  const [deadline] = useState(() => Date.now() + (Number(move.redirectionTime) || 0));
  const isDone = useRef(false);
  useWhileActive(
    useCallback(() => {
      if (isDone.current) return undefined;
      const { page, actionName, params, isProgressBar } = move;
      const leaving = setTimeout(() => {
        isDone.current = true;
        void runAction('pushPostConsolidatingStateIdentifiers', { page, actionName, params });
      }, deadline - Date.now());
      const filling = setTimeout(() => {
        if (isProgressBar) setEntries({ state_is_time_based_loader_percentage: 100 });
      }, 100);
      return () => {
        clearTimeout(leaving);
        clearTimeout(filling);
      };
    }, [move, deadline]),
  );
  return undefined;
};
