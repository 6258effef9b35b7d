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
  // a friend's code may stand in either of them
  const long = (await attempt(() => longLink(url))) ?? url;
  await attempt(() => keepReferral(url, { ...readWholeLink(long), ...readWholeLink(url) }));
  await openLink(long);
}

/** For so long a link waits for the data that tell where its page is, in milliseconds. */
const PATIENCE = 10_000;

/** Nobody gets past the PIN by a link, and a new user first chooses one. */
const mayOpen = (state: SignInState, route: AppRoute | undefined) =>
  state === 'signedIn' || (state === 'signedOut' && route?.when === 'always');

/** The home of all asset classes has pages where the other one has tabs. */
const dependsOnHome = (route: AppRoute | undefined) =>
  route?.when === 'superApp' || route?.when === 'notSuperApp';

/** Takes the links that the system hands to the app, and opens the one that waits as soon as it may. */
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
