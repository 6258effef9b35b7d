import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { AnyRecord } from '@/core/records';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { ask } from '@/data/graphql/ask';
import { handleLogout } from '@/data/session/session';
import { allRoutes } from '@/sdui/kit/registries';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs, type Turn } from '@/testing/sandbox';
import { faultsWhenTurned } from '@/testing/turned';

const order = { symbol: 'btc', mode: 'BUY' };
/** What the pages need in order to show something. */
const params: Readonly<Record<string, AnyRecord>> = {
  ASSET: { symbol: 'btc' },
  ASSET_HOLDINGS: { symbol: 'LIQUID' },
  ASSET_MUTUAL_FUND: { symbol: 'LIQUID' },
  BANK_VA: { depositAmount: 500 },
  BUY_FD: { clientId: 1 },
  FD_FEEDBACK: { orderId: 1 },
  MANAGE_ADDRESS: { currency: 'btc' },
  MF_PORTFOLIO_ORDER_DETAILS: { symbol: 'LIQUID' },
  STAKING_TRADE_FORM: { symbol: 'eth', queryDetails: { name: 'getStakeFormLayout', params: {} } },
  SUPPORTARTICLES: { topicId: 190, subtopicId: 213 },
  SUPPORTSUBTOPICS: { topicId: 190 },
  TRADE: { pageQuery: 'TradeInput', assetCoinSymbol: 'btc', mode: 'buy' },
  TRADEFEEDBACK: { ...order, pageName: 'TradeFeedback', apiData: {} },
  TRADELIMIT: { ...order, pageQuery: 'TradeLimit' },
  TRADEPREVIEW: { ...order, pageName: 'TradePreview', orderType: 'INSTANT', depositCoinAmount: 500 },
};
/** The app is open at one of them, a user who is signed in cannot see the others, and the gallery is for developers. */
const LEFT_OUT = ['DASHBOARD', 'GALLERY', 'LoginPin', 'OTP', 'PHONE'];

let list = '';
beforeEach(async () => {
  await sandbox.reset();
  // holds something of each asset class
  await openAppSignedIn(() => signInAs('9876543212'));
  list = JSON.stringify(await ask(FETCH_DYNAMIC_LAYOUT, { page: 'PAGES' }));
});
afterEach(() => act(handleLogout));

// `SEED=7 PAGES=^MF_ PRESS=1 npx vitest run turnedAnswers` leaves out other fields, opens only some of the pages, and
// presses all that they offer
const { SEED = 3, PAGES = '', PRESS } = process.env;

test.each<[what: string, way: Turn]>([
  ['whatever types the answers have and whichever fields are missing', Number(SEED)],
  ['though there is nothing to tell yet', 'noData'],
  ['though there are no pages', 'nothing'],
])(
  'every page stands, %s',
  async (_, way) => {
    const described = [...list.matchAll(/"pageName":"(\w+)"/g)].map(
      ([, pageName]) => ['DYNAMIC', { pageName, symbol: 'INFY' }] as const,
    );
    const names = new Set(allRoutes().map(({ name }) => name));
    for (const name of LEFT_OUT) names.delete(name);
    const pages = [...[...names].map((name) => [name, params[name]] as const), ...described];
    const chosen = pages.filter(([name, given]) => RegExp(PAGES).test(String(given?.pageName ?? name)));
    expect(await faultsWhenTurned(chosen, way, !!PRESS)).toEqual([]);
  },
  // 15 s each, but many times as long beside all other tests on two cores
  1_200_000,
);
