import { useEffect } from 'react';
import { insist } from '@/core/react/poll';
import { type AnyRecord, isRecord } from '@/core/records';
import { GET_HOME_INITIAL_LOAD_DATA } from '@/data/catalogue/start';
import { ask } from '@/data/graphql/ask';
import { authState, lastAccessToken } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import { setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { coinsInOrder } from '@/features/shared/balances/holdings';
import {
  askAssetClasses,
  knownAssetClasses,
  rememberMutualFunds,
} from '@/features/shared/user/enabledAssetClasses';

/** Users of mutual funds have a home of their own, with other tabs. */
const chooseHome = (isMutualFundsEnabled: boolean) =>
  mergeField('authReducer', 'authState', { isSuperAppHome: isMutualFundsEnabled, isMutualFundsEnabled });

/**
 * Loads what the home shows first, and which tabs it has. While the user still types the PIN, the token of the last
 * unlock serves.
 */
export async function loadHomeData(): Promise<void> {
  if (isTokenExpired(authState().access_token || (await lastAccessToken()))) return;
  const { xpData } = store.getState().user;
  const takeCoins = coinsInOrder();
  const answer = await ask(GET_HOME_INITIAL_LOAD_DATA, { params: { xpData } }, { isAheadOfPin: true });
  if (!isRecord(answer)) throw new Error('the backend has no data for the home');
  const { portfolioData, componentStateData } = answer;
  const entries = isRecord(componentStateData) ? componentStateData : {};
  const isMutualFundsEnabled = entries.isMutualFundsEnabled === true;

  rememberMutualFunds(isMutualFundsEnabled);
  takeCoins(portfolioData);
  setEntries(entries);
  chooseHome(isMutualFundsEnabled);
  mergeField('authReducer', 'authState', { isHomeKnown: true });
  if (isMutualFundsEnabled) mergeField('user', 'mfUserProperties', { MF_enabled: true });
}

function openAssetClasses(switches: Readonly<AnyRecord>): void {
  mergeField('authReducer', 'authState', {
    isCryptoEnabled: switches.isCryptoEnabled === true,
    isFixedDepositEnabled: switches.isFixedDepositEnabled === true,
    isUSStockEnabled: switches.isUSStockEnabled === true,
    isIndianEquitiesEnabled: switches.isIndianEquitiesEnabled === true,
  });
  // while the home's data are late, the user already has the home that they had last
  if (!authState().isHomeKnown) chooseHome(switches.isMutualFundsEnabled === true);
}

/** Opens the asset classes that the device knows to be open, and after each unlock those that are. */
export function useAssetClasses(): void {
  useEffect(() => {
    const known = knownAssetClasses();
    if (known) openAssetClasses(known);
    return insist(async () => openAssetClasses(await askAssetClasses()));
  }, []);
}
