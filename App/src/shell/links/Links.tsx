import { useEffect } from 'react';
import { Linking } from 'react-native';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { useSignInState } from '@/data/session/signInState';
import { setReferralInformation } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { useAppSelector } from '@/data/store/useAppSelector';
import { setDeepLink } from '@/data/store/user';
import { handleNavigate } from '@/sdui/actions/goToPage';
import { findRoute } from '@/shell/routes/routes';
import { openLink } from './openLink';
import { readLink } from './readLink';

/** A new user who comes by a friend's link tells the friend's code when the OTP is sent. */
function keepReferral(url: string) {
  const { ref_tag, deep_link_sub1 } = readLink(url);
  const passthrough = ref_tag || deep_link_sub1;
  logService({ name: 'Deeplink Link Properties', allProperties: { url, retrievedParams: passthrough } });
  if (!passthrough || store.getState().authReducer.referralInformation.refInfo.passthrough) return;
  logService({ name: 'Referral Link Received', allProperties: { url, passThroughCode: passthrough } });
  store.dispatch(setReferralInformation({ referralInformation: { refInfo: { passthrough } } }));
}

async function openLaunchLink() {
  const url = await Linking.getInitialURL();
  if (!url) return;
  await attempt(() => keepReferral(url));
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
