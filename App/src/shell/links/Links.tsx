import { useEffect } from 'react';
import { Linking } from 'react-native';
import { attempt } from '@/core/telemetry/attempt';
import { useSignInState } from '@/data/session/signInState';
import { store } from '@/data/store/store';
import { useAppSelector } from '@/data/store/useAppSelector';
import { setDeepLink } from '@/data/store/user';
import { keepReferral } from '@/features/auth/signIn/referral';
import { handleNavigate } from '@/sdui/actions/goToPage';
import { findRoute } from '@/shell/routes/routes';
import { openLink } from './openLink';
import { readLink } from './readLink';

async function openLaunchLink() {
  const url = await Linking.getInitialURL();
  if (!url) return;
  await attempt(() => keepReferral(url, readLink(url)));
  await openLink(url);
}

/** Takes the links that the system hands to the app, and opens the one that waits as soon as its screen exists. */
export function Links() {
  useEffect(() => {
    void attempt(openLaunchLink);
    const later = Linking.addEventListener('url', ({ url }) => openLink(url));
    return () => later.remove();
  }, []);

  const state = useSignInState();
  const link = useAppSelector(({ user }) => user.deepLink);
  const isMutualFundsEnabled = useAppSelector(
    ({ authReducer }) => authReducer.authState.isMutualFundsEnabled,
  );
  const { navigation = '', tenant } = link;
  const mayOpen = state === 'signedIn' || findRoute(navigation)?.when === 'always';
  const canOpen = navigation !== '' && mayOpen && (tenant !== 'mf' || isMutualFundsEnabled);
  useEffect(() => {
    if (!canOpen) return undefined;
    // a moment later, so that going back in a browser leads to the screen beneath
    const soon = setTimeout(() => {
      store.dispatch(setDeepLink({}));
      handleNavigate({ page: navigation, params: link });
    });
    return () => clearTimeout(soon);
  }, [canOpen, link, navigation]);
  return null;
}
