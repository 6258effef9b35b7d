import { useEffect, useRef } from 'react';
import { Linking } from 'react-native';
import type { AppRoute, SignInState } from '@/core/navigation/routes';
import { attempt } from '@/core/telemetry/attempt';
import { useSignInState } from '@/data/session/signInState';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { findRoute } from '@/shell/routes/routes';
import { openLaunchLink, returnTo } from './launch';
import { follow, openLink } from './openLink';
import type { Target } from './target';

/** Milliseconds for which a link waits for the data that tell where its page is. */
const PATIENCE = 10_000;

/** Whether the link may open now. It cannot skip the PIN page, nor the page on which a new user chooses a PIN. */
const mayOpen = (state: SignInState, route: AppRoute | undefined) =>
  state === 'signedIn' || (state === 'signedOut' && route?.when === 'always');

/** Whether a page is a tab in one of the two homes, and a page of its own in the other. */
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
