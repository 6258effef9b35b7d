import { useEffect } from 'react';
import { Linking } from 'react-native';
import type { AppRoute, SignInState } from '@/core/navigation/routes';
import { attempt } from '@/core/telemetry/attempt';
import { useSignInState } from '@/data/session/signInState';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { keepReferral } from '@/features/auth/signIn/referral';
import { findRoute } from '@/shell/routes/routes';
import { isRestarted } from '@/shell/start/restart';
import { follow, longLink, openLink } from './openLink';
import { readWholeLink } from './readLink';
import type { Target } from './target';

async function openLaunchLink() {
  const url = await Linking.getInitialURL();
  if (!url || isRestarted()) return;
  // an invitation code may be in the short link or in the long one
  const long = (await attempt(() => longLink(url))) ?? url;
  await attempt(() => keepReferral(url, { ...readWholeLink(long), ...readWholeLink(url) }));
  await openLink(long);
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
  useEffect(() => {
    void attempt(openLaunchLink);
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
      follow(link as Target);
    }, wait);
    return () => clearTimeout(soon);
  }, [canOpen, link, wait]);
  return null;
}
