import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { entryAt } from '@/core/entries';
import { useTracked } from '@/core/react/tracked';
import { readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { GET_MAIN_HOME_LAYOUT } from '@/data/catalogue/home';
import { store } from '@/data/store/store';
import { InvertedRadius } from '@/design-system/screens/InvertedRadius';
import { loadCoins, loadFunds, useMissingCoins } from '@/features/shared/holdings';
import { componentState, updateLocalState } from '@/sdui/kit/componentState';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { useExitQuestion, useTermsQuestion } from './questions';

const tenantOf = (isMutualFundsEnabled: boolean) => (isMutualFundsEnabled ? 'SUPER_APP' : 'CRYPTO');

/** What the server wants to know of the user for this page. */
function variables() {
  const { authReducer, user } = store.getState();
  const { isMutualFundsEnabled } = authReducer.authState;
  const { userInfo, showLmTos_main, showMfTos_main, xpData } = componentState();
  return {
    pageName: 'Home',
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
  const { isMutualFundsEnabled, isOnline, isUserKnown, ...progress } = useTracked((get) => ({
    isMutualFundsEnabled: get('authReducer.authState.isMutualFundsEnabled') === true,
    isOnline: get('user.isInternetConnected') !== false,
    isUserKnown: get('authReducer.authState.hasUpdatedAssetStatus') === true,
    // how far the user has come: each step brings another page
    isVerified: entryAt(get, 'userInfo.is_kyc_complete'),
    isExpired: entryAt(get, 'userInfo.is_kyc_expired'),
    hasBankAccount: get('user.isBankAccountVerified'),
  }));
  const [isKept] = useState(() => Storage.getItem(STORED) !== undefined);
  const page = useServerPage({
    document: GET_MAIN_HOME_LAYOUT,
    variables: progress,
    complete: variables,
    tenant: tenantOf(isMutualFundsEnabled),
    stored: STORED,
    // asked before, it would have to be asked again: the page depends on what the backend knows of the user
    skip: isKept && !isUserKnown,
  });
  useExitQuestion();
  useTermsQuestion();
  useMissingCoins();

  useEffect(() => updateLocalState('homeDepositInrCtaLoading', false), []);
  useEffect(() => {
    if (isMutualFundsEnabled) void loadFunds();
  }, [isMutualFundsEnabled]);

  const refresh: typeof page.refresh = (reason) => {
    void loadCoins();
    if (isMutualFundsEnabled) void loadFunds();
    return page.refresh(reason);
  };
  const wake = useEffectEvent(() => void refresh());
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
