import { useEffect, useRef } from 'react';
import { Linking } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import type { AppRoute, SignInState } from '@/core/navigation/routes';
import { ticket } from '@/core/navigation/ticket';
import { pageAddress } from '@/core/platform/reload';
import { attempt } from '@/core/telemetry/attempt';
import { useSignInState } from '@/data/session/signInState';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { keepReferral } from '@/features/auth/signIn/referral';
import { beforeReloadOf, leadOn, takeBefore } from '@/sdui/kit/done';
import { findRoute } from '@/shell/routes/routes';
import { isRestarted } from '@/shell/start/restart';
import { follow, longLink, openLink } from './openLink';
import { readWholeLink } from './readLink';
import type { Target } from './target';

/** Opens the link that has started the app, and answers with the address that a browser showed. */
async function openLaunchLink(): Promise<string | undefined> {
  const address = pageAddress();
  const url = await Linking.getInitialURL();
  if (!url || isRestarted()) return undefined;
  // an invitation code may be in the short link or in the long one
  const long = (await attempt(() => longLink(url))) ?? url;
  await attempt(() => keepReferral(url, { ...readWholeLink(long), ...readWholeLink(url) }));
  await openLink(long);
  if (store.getState().user.deepLink.navigation) return address;
  // the page is closed to links, but the user must hear of what they have sent there
  if (!beforeReloadOf(address).sent) return undefined;
  put('user', { deepLink: { navigation: 'HOME' } });
  return address;
}

/**
 * Opens the page of a link. After a browser's reload that is where the user was, unless this page would offer an order
 * again.
 */
function returnTo(address: string | undefined, open: () => void) {
  const { sent, done } = takeBefore(address);
  if (sent) navigate('SENT_EARLIER', ticket('sentEarlier', { told: sent, open }));
  else leadOn(done, open);
}

/** Milliseconds for which a link waits for the data that tell where its page is. */
const PATIENCE = 10_000;

/** Whether the link may open now. It cannot skip the PIN page, nor the page on which a new user chooses a PIN. */
const mayOpen = (state: SignInState, route: AppRoute | undefined) =>
  state === 'signedIn' || (state === 'signedOut' && route?.when === 'always');

/** Such a page is a tab in one of the two homes, and a page of its own in the other. */
const dependsOnHome = (route: AppRoute | undefined) =>
  route?.when === 'superApp' || route?.when === 'notSuperApp';

/** Takes the links that the system hands to the app, and opens the waiting one as soon as the user may see its page. */
export function Links() {
  const launchAddress = useRef<string>(undefined);
  useEffect(() => {
    void attempt(async () => {
      launchAddress.current = await openLaunchLink();
    });
    const later = Linking.addEventListener('url', ({ url }) => openLink(url));
    return () => later.remove();
  }, []);

  const state = useSignInState();
  const link = useStore(({ user }) => user.deepLink);
  const { isMutualFundsEnabled, isHomeKnown } = useStore(({ authReducer }) => {
    const { isMutualFundsEnabled, isHomeKnown } = authReducer.authState;
    return { isMutualFundsEnabled, isHomeKnown };
  });
  const { navigation, tenant } = link;
  const route = findRoute(navigation ?? '');
  const canOpen = Boolean(navigation) && mayOpen(state, route) && (tenant !== 'mf' || isMutualFundsEnabled);
  const wait = dependsOnHome(route) && !isHomeKnown ? PATIENCE : 0;
  useEffect(() => {
    if (!canOpen) return undefined;
    // at least a moment, so that going back in a browser leads to the screen beneath
    const soon = setTimeout(() => {
      put('user', { deepLink: {} });
      returnTo(launchAddress.current, () => follow(link as Target));
      launchAddress.current = undefined;
    }, wait);
    return () => clearTimeout(soon);
  }, [canOpen, link, wait]);
  return null;
}
