import { useEffect } from 'react';
import { isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_HOME_INITIAL_LOAD_DATA } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { authState, lastAccessToken, sameSession } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import {
  setIndianEquitiesEnabledFlag,
  setIsSuperAppHome,
  setMutualFundsEnabledFlag,
  updateCryptoFlag,
  updateFixedDepositFlag,
  updateUSStockFlag,
} from '@/data/store/authReducer';
import { setPortfolioData } from '@/data/store/localState';
import type { PortfolioAnswer } from '@/data/store/portfolioRecord';
import { store } from '@/data/store/store';
import { setMFUserProperties } from '@/data/store/user';
import { getEnabledAssetClasses, rememberMutualFunds } from '@/features/shared/enabledAssetClasses';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';

/**
 * Loads what the home shows first, and which tabs it has. While the user still types the PIN, the token of the last
 * unlock serves.
 */
export async function loadHomeData(): Promise<void> {
  const isStillOurs = sameSession();
  if (isTokenExpired(authState().access_token || (await lastAccessToken()))) return;
  const { data } = await client.query({
    query: GET_HOME_INITIAL_LOAD_DATA,
    variables: { params: { xpData: store.getState().user.xpData } },
    fetchPolicy: 'no-cache',
  });
  const answer = data?.getHomeInitialLoadData;
  if (!isRecord(answer) || !isStillOurs()) return;
  const { portfolioData, componentStateData } = answer;
  const entries = isRecord(componentStateData) ? componentStateData : {};
  const isMutualFundsEnabled = entries.isMutualFundsEnabled === true;

  rememberMutualFunds(isMutualFundsEnabled);
  if (portfolioData) store.dispatch(setPortfolioData(portfolioData as PortfolioAnswer));
  modifyMultipleLocalState(entries);
  store.dispatch(setIsSuperAppHome(isMutualFundsEnabled));
  store.dispatch(setMutualFundsEnabledFlag(isMutualFundsEnabled));
  if (isMutualFundsEnabled) store.dispatch(setMFUserProperties({ MF_enabled: true }));
}

/** Learns which other asset classes are open to the user. */
async function loadAssetClasses(): Promise<void> {
  const isStillOurs = sameSession();
  const switches = await getEnabledAssetClasses();
  if (!isStillOurs()) return;
  store.dispatch(updateCryptoFlag(switches.isCryptoEnabled === true));
  store.dispatch(updateFixedDepositFlag(switches.isFixedDepositEnabled === true));
  store.dispatch(updateUSStockFlag(switches.isUSStockEnabled === true));
  store.dispatch(setIndianEquitiesEnabledFlag(switches.isIndianEquitiesEnabled === true));
}

export function useAssetClasses(): void {
  useEffect(() => {
    void attempt(loadAssetClasses);
  }, []);
}
