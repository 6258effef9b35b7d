/*
 * Shows the first page after sign-in from a layout that the server describes. The request joins
 * fixed variables with the user's state, which `complete` gathers, and names the key under which
 * the page is stored on the device. `useUserPage` turns it into the page that `PageView` draws.
 * Refreshing is wrapped so that the user's holdings load along with the layout, whether `PageView`
 * asks for it or the network has come back.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { readPath } from '@/core/records';
import { GET_MAIN_HOME_LAYOUT } from '@/data/catalogue/home';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { InvertedRadius } from '@/design-system/screens/InvertedRadius';
import { loadHoldings } from '@/features/shared/balances/holdings';
import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { useUserPage } from '@/features/shared/user/useUserPage';
import { PageView } from '@/sdui/page/ServerPage';
import { useExitQuestion, useTermsQuestion } from './questions';
import { useMissingCoins } from './useMissingCoins';

const tenantOf = (isMutualFundsEnabled: boolean) => (isMutualFundsEnabled ? 'SUPER_APP' : 'CRYPTO');

const variables = { pageName: 'Home' };

/** Adds what the server wants to know of the user for this page. */
function complete() {
  // The store is read directly and not through hooks, so the values are those of the moment of the
  // call and not of the last render.
  const { authReducer, user } = store.getState();
  const { isMutualFundsEnabled } = authReducer.authState;
  const { userInfo, showLmTos_main, showMfTos_main, xpData } = entries();
  return {
    ...variables,
    params: {
      isMutualFundsEnabled,
      stakingVersion: 'v5',
      tenant: tenantOf(isMutualFundsEnabled),
      userBankDetails: user.bankAccount,
      userInfo,
      showLmTos_main,
      showMfTos_main,
      version: 'v901',
      exptagKYC: readPath(xpData, 'kycDigioFirst.exptag') ?? '',
    },
  };
}

const STORED = 'homeLayout';
const steps = { size: 20, wait: 0 };
const body = { shimmerType: 'crypto_home', stickyHeaderIndex: 1 } as const;

/** The first page of a signed-in user. What the device has kept of it is there at once. */
export function Home() {
  const { isMutualFundsEnabled, isOnline } = useStore(({ authReducer, user }) => ({
    isMutualFundsEnabled: authReducer.authState.isMutualFundsEnabled,
    isOnline: user.isInternetConnected,
  }));
  const request = {
    document: GET_MAIN_HOME_LAYOUT,
    variables,
    complete,
    dependsOn: useIdentityProgress(),
    tenant: tenantOf(isMutualFundsEnabled),
    stored: STORED,
  };
  const page = useUserPage(request, { comesAnyway: true });
  useExitQuestion();
  useTermsQuestion();
  useMissingCoins();

  useEffect(() => setEntries({ homeDepositInrCtaLoading: false }), []);

  const refresh: typeof page.refresh = (reason) => {
    void loadHoldings();
    return page.refresh(reason);
  };
  // As an effect event it calls the latest `refresh`, without making the effect below run again at
  // each render.
  const wake = useEffectEvent(() => void refresh('changed'));
  // Remembers whether the last run of the effect was offline. Starting online leaves it false and
  // loads nothing extra; going offline sets it, and the next return wakes the page once and clears
  // it.
  const wasOffline = useRef(false);
  useEffect(() => {
    if (isOnline && wasOffline.current) wake();
    wasOffline.current = !isOnline;
  }, [isOnline]);

  return (
    <View style={{ flex: 1 }}>
      <PageView page={{ ...page, refresh }} steps={steps} body={body} />
      <InvertedRadius />
    </View>
  );
}
