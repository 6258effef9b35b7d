import { useEffect } from 'react';
import { insist } from '@/core/react/poll';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { GET_XP_SERVICES } from '@/data/catalogue/auth';
import { GET_MAIN_HOME_LAYOUT, GET_MARKET_LAYOUT } from '@/data/catalogue/home';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { GET_PORTFOLIO_COINS } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { lastAccessToken } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { unknownExperiments } from '@/data/store/user';
import { isUserKnown } from '@/features/shared/user/userData';

const crypto = { assetClass: 'CRYPTO', isSuperAppHome: false };

const homeParams = (experiments: AnyRecord) => ({
  isMutualFundsEnabled: false,
  stakingVersion: 'v5',
  tenant: 'CRYPTO',
  userBankDetails: {},
  userInfo: entries().userInfo,
  showLmTos_main: false,
  showMfTos_main: false,
  version: 'v901',
  exptagKYC: readPath(experiments, 'kycDigioFirst.exptag'),
});

const ahead = { tenant: 'CRYPTO', isAheadOfPin: true };

/**
 * The requests for the first pages after the unlock, each under the name by which the device stores the answer. A
 * stored page is shown until a fresh one arrives.
 */
const pages = (experiments: AnyRecord): Readonly<Record<string, () => Promise<unknown>>> => ({
  homeLayout: async () => {
    // to the backend, a user whom the app does not know yet looks unverified: the home of their last visit is truer
    if (!isUserKnown()) return undefined;
    const variables = { pageName: 'Home', params: homeParams(experiments) };
    return readPath(await ask(GET_MAIN_HOME_LAYOUT, variables, ahead), 'pageLayout');
  },
  coinListData: async () => {
    const params = { ...crypto, userId: store.getState().user.userId };
    const fetchPortfolioCoinList = await ask(GET_PORTFOLIO_COINS, { params }, ahead);
    return fetchPortfolioCoinList && { fetchPortfolioCoinList };
  },
  portfolioLayout: () =>
    ask(FETCH_DYNAMIC_LAYOUT, { page: 'PORTFOLIO_SCREEN', params: { ...crypto, userId: null } }, ahead),
  marketLayout: async () => readPath(await ask(GET_MARKET_LAYOUT, {}, ahead), 'pageLayout'),
});

/** Loads the experiments that the user takes part in: what pages are like depends on them. */
export async function loadExperiments(): Promise<AnyRecord | undefined> {
  const experiments = await ask(GET_XP_SERVICES, {}, ahead);
  if (!isRecord(experiments)) return undefined;
  put('user', { xpData: experiments as Record<string, AnyRecord> });
  setEntries({ xpData: experiments });
  return experiments;
}

/** Asks for the experiments until they come, if they have not come before the unlock. */
export function useExperiments() {
  useEffect(() => {
    const isUnknown = store.getState().user.xpData === unknownExperiments;
    return isUnknown ? insist(loadExperiments) : undefined;
  }, []);
}

/** Loads the experiments, and if the access token of the last unlock is still valid, the pages that follow the PIN. */
export async function warmUp(): Promise<void> {
  const experiments = await loadExperiments();
  if (!experiments) return;
  if (isTokenExpired(await lastAccessToken())) return;
  await Promise.allSettled(
    Object.entries(pages(experiments)).map(async ([name, load]) => {
      const page = await load();
      if (page) Storage.writeJson(name, page);
    }),
  );
}
