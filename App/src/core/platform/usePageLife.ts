import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForeground } from '@/core/react/focus';

/** What happens when a web page is lost. */
export interface PageEnds {
  /**
   * A page did not load. Without it, the view goes back to the page before; if there is none, the user can try again.
   */
  onFail?: () => void;
  /**
   * The phone has ended the page to save memory, and the user is back. Without it, the page starts again from its
   * address, so a page that must not be requested twice needs it.
   */
  onEnded?: () => void;
}

/** Tells whether a web page is there, and what to do when it is not: `load`, `fail` and `end` are the view's reports. */
export function usePageLife({ goBack, onFail, onEnded }: PageEnds & { goBack: () => void }) {
  const hasLoaded = useRef(false);
  const [state, setState] = useState<'shown' | 'failed' | 'ended'>('shown');
  const start = () => setState('shown');

  const isForeground = useForeground();
  const comeBack = useEffectEvent(onEnded ?? start);
  useEffect(() => {
    if (state === 'ended' && isForeground) comeBack();
  }, [state, isForeground]);
  return {
    state,
    start,
    load() {
      hasLoaded.current = true;
    },
    fail() {
      if (onFail) onFail();
      else if (hasLoaded.current) goBack();
      else setState('failed');
    },
    end() {
      // a page that is lost each time while it loads must not start again by itself
      setState(hasLoaded.current || onEnded ? 'ended' : 'failed');
      hasLoaded.current = false;
    },
  };
}
