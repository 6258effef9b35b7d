import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { GET_XP_SERVICES } from '@/data/catalogue/auth';
import { GET_MAIN_HOME_LAYOUT, GET_MARKET_LAYOUT } from '@/data/catalogue/home';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { GET_PORTFOLIO_COINS } from '@/data/catalogue/portfolio';
import { client } from '@/data/graphql/client';
import { lastAccessToken, sameSession } from '@/data/session/session';
import { isTokenExpired } from '@/data/session/tokens';
import { store } from '@/data/store/store';
import { setXPData } from '@/data/store/user';
import { componentState, updateLocalState } from '@/sdui/kit/componentState';

const crypto = { assetClass: 'CRYPTO', isSuperAppHome: false };

const homeParams = (experiments: AnyRecord) => ({
  isMutualFundsEnabled: false,
  stakingVersion: 'v5',
  tenant: 'CRYPTO',
  userBankDetails: {},
  userInfo: componentState().userInfo,
  showLmTos_main: false,
  showMfTos_main: false,
  version: 'v901',
  exptagKYC: readPath(experiments, 'kycDigioFirst.exptag'),
});

/** What the first signed-in pages show until their own answers arrive: its name on the device, and where it lies. */
const pages = (experiments: AnyRecord) =>
  [
    {
      name: 'homeLayout',
      query: GET_MAIN_HOME_LAYOUT,
      variables: { pageName: 'Home', params: homeParams(experiments) },
      part: 'getMainHomeLayoutV5.pageLayout',
    },
    {
      name: 'coinListData',
      query: GET_PORTFOLIO_COINS,
      variables: { params: { ...crypto, userId: store.getState().user.userId } },
      part: '',
    },
    {
      name: 'portfolioLayout',
      query: FETCH_DYNAMIC_LAYOUT,
      variables: { page: 'PORTFOLIO_SCREEN', params: { ...crypto, userId: null } },
      part: 'fetchDynamicLayout',
    },
    { name: 'marketLayout', query: GET_MARKET_LAYOUT, variables: {}, part: 'getMarketLayout.pageLayout' },
  ] as const;

/**
 * Loads the experiments that the user takes part in and, as long as the token of the last unlock lasts, the pages
 * that follow the PIN.
 */
export async function warmUp(): Promise<void> {
  const isStillOurs = sameSession();
  const ask = { context: { tenant: 'CRYPTO' }, fetchPolicy: 'no-cache' } as const;
  const { data } = await client.query({ query: GET_XP_SERVICES, ...ask });
  const experiments = data?.getXPServices;
  if (!isRecord(experiments) || !isStillOurs()) return;
  store.dispatch(setXPData(experiments as Record<string, AnyRecord>));
  updateLocalState('xpData', experiments);

  if (isTokenExpired(await lastAccessToken())) return;
  await Promise.all(
    pages(experiments).map(async ({ name, query, variables, part }) => {
      const answer = await client.query<unknown>({ query, variables, ...ask }).catch(() => undefined);
      const page = readPath(answer?.data, part);
      if (page && isStillOurs()) Storage.writeJson(name, page);
    }),
  );
}
