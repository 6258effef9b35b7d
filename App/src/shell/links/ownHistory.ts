import { useEffect, useLayoutEffect } from 'react';
import { navigationRef } from '@/core/navigation/navigation';
import { forgetPages, historyEntry } from '@/core/platform/reload';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { onSession } from '@/data/session/events';
import { useSignInState } from '@/data/session/signInState';

/** The entries of the browser's history that have shown a page to the present user. */
const own = new Set<string | undefined>();
const copy = reloadCopy('ownHistory', () => [...own, historyEntry()]);
for (const entry of copy.take() ?? []) own.add(entry);

let isNewUser = false;
onSession('ended', () => {
  own.clear();
  isNewUser = true;
});

/** Whether the browser has returned to a page of somebody who has signed out since. The browser forgets that page, too. */
export function leaveForeignPage(): boolean {
  const entry = historyEntry();
  const isForeign = entry !== undefined && !own.has(entry);
  if (isForeign) forgetPages('/');
  return isForeign;
}

/** Keeps the pages of one user from the next, who may use the same browser: neither Back nor Forward opens them. */
export function useOwnHistory() {
  const isSignedIn = useSignInState() === 'signedIn';
  useLayoutEffect(() => {
    if (!isSignedIn || !isNewUser) return;
    isNewUser = false;
    own.clear();
    forgetPages();
  }, [isSignedIn]);
  useEffect(() => {
    copy.keep();
    // the page gets its entry a moment after it has opened
    return navigationRef.addListener('state', () => void setTimeout(() => own.add(historyEntry())));
  }, []);
}
