import { Linking } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { pageAddress } from '@/core/platform/reload';
import { attempt } from '@/core/telemetry/attempt';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { keepReferral } from '@/features/auth/signIn/referral';
import { openAfter, readBeforeReload, sentEarlierFrom, takeBeforeReload } from '@/sdui/kit/alreadyDone';
import { isRestarted } from '@/shell/start/restart';
import { follow, longLink, openAddress, openLink } from './openLink';
import { readWholeLink } from './readLink';
import { readOwnLink } from './target';
import { waitOf } from './waitOf';

/** Opens the link that has started the app, and answers with the address that a browser showed. */
export async function openLaunchLink(): Promise<string | undefined> {
  const address = pageAddress();
  const url = await Linking.getInitialURL();
  if (!url || isRestarted()) return undefined;
  // an invitation code may be in the short link or in the long one
  const long = (await attempt(() => longLink(url))) ?? url;
  await attempt(() => keepReferral(url, { ...readWholeLink(long), ...readWholeLink(url) }));
  await (address ? openAddress : openLink)(long);
  if (store.getState().user.deepLink.navigation) return address;
  // the page is closed to links, but the user must hear of what they have sent there
  if (!readBeforeReload(address).sent) return undefined;
  put('user', { deepLink: { navigation: 'HOME' } });
  return address;
}

/**
 * Opens the page of a link. After a browser's reload that is where the user was, unless this page would offer an order
 * again.
 */
export function returnTo(address: string | undefined, open: () => void) {
  const { sent, done } = takeBeforeReload(address);
  if (sent) navigate('SENT_EARLIER', ticket('sentEarlier', { told: sent, open }));
  else openAfter(done, open);
}

/**
 * Opens a page from the browser's history before a reload, unless it would offer again what was sent from there. Where
 * the user may see the page now, it is open when this returns.
 */
export function openEarlier(path: string) {
  const address = location.origin + path;
  const told = sentEarlierFrom(path);
  const target = readOwnLink(address);
  if (told) {
    const open = () => void openAddress(address);
    navigate('SENT_EARLIER', ticket('sentEarlier', { told, open }));
  } else if (target && waitOf(target, store.getState().authReducer.authState) === 0) follow(target);
  else void openAddress(address);
}
