import { useEffect, useLayoutEffect } from 'react';
import { navigationRef } from '@/core/navigation/navigation';
import { forgetPages, historyEntry } from '@/core/platform/reload';
import { Storage } from '@/core/storage/storage';
import { onSession } from '@/data/session/events';
import { useSignInState } from '@/data/session/signInState';

const KEPT = 'ownHistory';
/** How many entries a browser's history holds at the most. */
const MOST = 100;

/** The entries of the browser's history that have shown a page to the present user. */
const own = new Set<unknown>([Storage.readJson(KEPT) ?? []].flat());

/** The page in front is one of theirs. This is kept at once, because a browser may also copy the page into a new tab. */
function note() {
  const entry = historyEntry();
  if (!entry || own.has(entry)) return;
  own.add(entry);
  Storage.writeJson(KEPT, [...own].slice(-MOST));
}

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
  // the page gets its entry a moment after it has opened
  useEffect(() => navigationRef.addListener('state', () => void setTimeout(note)), []);
}
