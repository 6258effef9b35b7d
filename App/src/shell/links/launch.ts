import { Linking } from 'react-native';
import { pageAddress } from '@/core/platform/reload';
import { attempt } from '@/core/telemetry/attempt';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { keepReferral } from '@/features/auth/signIn/referral';
import { findUnanswered, type Sent, takeSentBefore } from '@/sdui/kit/followSent';
import { showSent } from '@/sdui/kit/gated';
import { openAfter, takeDoneBefore } from '@/sdui/kit/openAfter';
import { isRestarted } from '@/shell/start/restart';
import { follow, longLink, openAddress, openLink } from './openLink';
import { leaveForeignPage } from './ownHistory';
import { readWholeLink } from './readLink';
import { readOwnLink } from './target';
import { waitOf } from './waitOf';

/** What the user had sent from the page at which they were before the app has begun anew. */
let sentHere: Sent | undefined;

/** Opens the link that has started the app, and answers with the address that a browser showed. */
export async function openLaunchLink(): Promise<string | undefined> {
  const address = pageAddress();
  sentHere = takeSentBefore(address);
  if (leaveForeignPage()) return undefined;
  const url = await Linking.getInitialURL();
  if (!url || isRestarted()) return undefined;
  // an invitation code may be in the short link or in the long one
  const long = (await attempt(() => longLink(url))) ?? url;
  await attempt(() => keepReferral(url, { ...readWholeLink(long), ...readWholeLink(url) }));
  await (address ? openAddress : openLink)(long);
  if (store.getState().user.deepLink.navigation) return address;
  // the page is closed to links, but the user must hear of what they have sent there
  if (!sentHere) return undefined;
  put('user', { deepLink: { navigation: 'HOME' } });
  return address;
}

/**
 * Opens the page of a link. After a browser's reload that is where the user was. If they had sent something from there,
 * they read of that first.
 */
export function returnTo(address: string | undefined, open: () => void) {
  openAfter(takeDoneBefore(address), open);
  // it may be answered by now, or be that of another user
  const sent = findUnanswered((each) => each === sentHere);
  if (!sent) return;
  sent.isFromHere = false;
  // a moment later, so that the page has its own place in the browser's history
  setTimeout(showSent, 0, sent);
}

/** Opens a page from the browser's history before a reload. Where the user may see it now, it is open when this returns. */
export function openEarlier(path: string) {
  const address = location.origin + path;
  const target = readOwnLink(address);
  if (target && waitOf(target, store.getState().authReducer.authState) === 0) follow(target);
  else void openAddress(address);
}
