import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Linking, Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import type { SettingKey, Settings } from '@/core/config/build';
import { currentRoute, navigate, rootState } from '@/core/navigation/navigation';
import { handleLogout } from '@/data/session/session';
import { mergeField, put } from '@/data/store/put';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { openAppSignedIn } from '@/testing/app';
import { sandbox } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { Links } from './Links';
import { openLink, openPush } from './openLink';
import { readOwnLink } from './target';
import { webAddress } from './webAddress';

beforeEach(() => sandbox.reset());
afterEach(async () => {
  vi.restoreAllMocks();
  await act(handleLogout);
});

/** Does something, and gives a link the time to set out. */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(5);
  });
/** Waits until no link is waiting any more. */
const isDone = () => waitFor(() => expect(store.getState().user.deepLink).toEqual({}));

/** The screen that is shown, with its parameters. */
function shown() {
  const { name, params } = currentRoute() ?? {};
  const { navigation: _, ...rest } = (params ?? {}) as Record<string, unknown>;
  return [name, rest];
}

const settings = vi.hoisted(
  (): Partial<Settings> => ({
    ATTRIBUTION_LINK_DOMAIN: 'go.orvanta.example',
    DYNAMIC_LINK_DOMAIN: 'link.orvanta.example',
    WEB_LINK_PREFIX: 'http://127.0.0.1:4010/in',
  }),
);
const SITE = settings.WEB_LINK_PREFIX;
const FOREIGN = 'https://a.example/offer';
vi.mock('@/core/config/settings', async (original) => {
  const real = await original<typeof import('@/core/config/settings')>();
  const calculatedENV = (key: SettingKey) => settings[key] ?? real.calculatedENV(key);
  return { ...real, calculatedENV };
});

const friendly: [link: string, page: string, params: object][] = [
  ['ovd://?navigation=US_STOCKS_ASSET&currency=aapl', 'ASSET', { symbol: 'aapl', assetType: 'USST' }],
  [
    'ovd://x/y?navigation=asset&asset_symbol=a%20b+c&assettype=Crypto=1',
    'ASSET',
    { symbol: 'a b+c', assetType: 'Crypto' },
  ],
  ['ovd://WALLET?isUpi=1', 'WALLET', { isUpi: '1' }],
  ['ovd://?navigation=market', 'MARKET', {}],
  ['ovd://?navigation=ASSET&symbol=btc#chart', 'ASSET', { symbol: 'btc' }],
  ['ovd://?navigation=REFERRAL', 'REWARDS', {}],
  ['ovd://?navigation=US_STOCK_ACCOUNT', 'BANK_VA', { asset: 'USST' }],
  ['ovd://?navigation=portfolio_analysis', 'PORTFOLIO_ANALYSIS', {}],
  [`${SITE}?navigation=SUPPORT`, 'SUPPORT', {}],
  ...[`${SITE}/blog/what-is-bitcoin`, `${SITE}/terms?lang=en#fees`, `${location.origin}/articles/1`].map(
    (webURL): (typeof friendly)[number] => [
      webURL,
      'GENERIC_WEBVIEW',
      { webURL, disablePointerEvents: false },
    ],
  ),
  ['https://go.orvanta.example/abc?navigation=ASSET&currency=btc', 'ASSET', { symbol: 'btc' }],
  // a result page that a browser loads again
  [`${location.origin}/TRADEFEEDBACK`, 'ORDERS', {}],
  [`${location.origin}/REWARDS`, 'REWARDS', {}],
  [
    'ovd://?navigation=GENERIC_WEBVIEW&webURL=https%3A%2F%2Fa.example%2Fb',
    'GENERIC_WEBVIEW',
    { webURL: 'https://a.example/b' },
  ],
  [
    'ovd://?navigation=NEW_ARTICLEWV&title=x&articleUrl=https://a.example/b?c=1&d=2',
    'ARTICLE_WEBVIEW',
    { webURL: 'https://a.example/b?c=1&d=2' },
  ],
  [
    `ovd://?navigation=NEW_ARTICLEWV&title=x&articleUrl=${SITE}/b#c`,
    'ARTICLE_WEBVIEW',
    { webURL: `${SITE}/b#c` },
  ],
  [
    'https://news.example/?navigation=WALLET',
    'GENERIC_WEBVIEW',
    { webURL: 'https://news.example/?navigation=WALLET', disablePointerEvents: false },
  ],
];

const hostile: [link: string, page: string, params: object][] = [
  // scripts, and addresses that are not of the web
  [
    'ovd://?navigation=ARTICLE_WEBVIEW&webURL=https://a.example&injectedJavaScript=x',
    'ARTICLE_WEBVIEW',
    { webURL: 'https://a.example' },
  ],
  ['ovd://?navigation=ARTICLE_WEBVIEW&injectedJavascript=x&webURL=%01java%0Ascript:x', 'ARTICLE_WEBVIEW', {}],
  ['ovd://?navigation=GENERIC_WEBVIEW&articleUrl=file:///etc/hosts', 'HOME', {}],
  // a sheet that opens when the page closes
  ['ovd://PROFILE?oneClickKyc=true', 'PROFILE', {}],
  ['javascript:alert(1)?navigation=WALLET', 'HOME', {}],
  ['ovd://?navigation=WALLET&stateIdentifiersToUpdate=x&eventDetails=x', 'WALLET', {}],
  // texts that a page would show as the app's own words
  ['ovd://?navigation=WALLET&msg=Call%20us&warning=Pay%20now', 'WALLET', {}],
  [`${location.origin}/ARTICLE_WEBVIEW?title=You%20won&articleTitle=You%20won`, 'ARTICLE_WEBVIEW', {}],
  [`${location.origin}/LEARN?id=42&heading=You%20won`, 'LEARN', { id: '42' }],
  // an account to send money to
  ['ovd://?navigation=BANK_VA&additional_data=x&asset=USST', 'BANK_VA', { asset: 'USST' }],
  // payments and steps of a check, also if another screen would lead there
  ['ovd://?navigation=success&flowType=withdraw&amount=5', 'HOME', {}],
  ['ovd://?navigation=GENERIC_PAYMENT_GATEWAY&paymentURL=https://a.example', 'HOME', {}],
  [
    'ovd://GENERIC_PAYMENT_GATEWAY?paymentURL=https://a.example',
    'ORDERS',
    { asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'open' },
  ],
  [`${location.origin}/SUCCESS?amount=5`, 'TRANSACTION_HISTORY', {}],
  ['ovd://?navigation=staking_feedback&amount=5', 'HOME', {}],
  ['ovd://?navigation=RESET_ACTIVITY_VERIFY_PIN', 'HOME', {}],
  ['ovd://?navigation=BIO_PERM', 'HOME', {}],
  ['ovd://?navigation=KYC_OTP&email=x', 'HOME', {}],
  [
    'ovd://?navigation=MUTUAL_FUNDS_PAYMENT_MODE_SCREEN&autoNavigate=1&navigateToPageName=SUCCESS',
    'HOME',
    {},
  ],
  ['ovd://?navigation=ORDERS&symbol=eth&redirectTo=STAKING_FEEDBACK', 'HOME', {}],
  [`${location.origin}/ORDERS?symbol=eth&redirectTo=staking_feedback`, 'HOME', {}],
  // addresses that only look like ours
  [
    `${SITE}.evil.example?navigation=WALLET`,
    'GENERIC_WEBVIEW',
    { webURL: `${SITE}.evil.example?navigation=WALLET`, disablePointerEvents: false },
  ],
  ['https://orvanta.example:login@a.example/', 'HOME', {}],
  ['ovd://ARTICLE_WEBVIEW?webURL=https://orvanta.example@a.example/', 'ARTICLE_WEBVIEW', {}],
  ['ovd://?navigation=constructor', 'HOME', {}],
  ['ovd://?navigation=WALLET&x=%E0%A4%A', 'HOME', {}],
  ['ovd://', 'HOME', {}],
];

test('links open the screens that they may open', async () => {
  await openAppSignedIn();
  for (const [link, ...expected] of [...friendly, ...hostile]) {
    act(() => navigate('HOME'));
    await after(() => openLink(link));
    await isDone();
    await waitFor(() => expect([link, ...shown()]).toEqual([link, ...expected]));
  }
});

test('a link to another app opens that one', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await openLink('mailto:help@orvanta.example');
  expect(open).toHaveBeenCalledExactlyOnceWith('mailto:help@orvanta.example', '_self');
});

test.each([
  ['a link', () => openLink(`ovd://?navigation=GENERIC_WEBVIEW&webURL=${encodeURIComponent(FOREIGN)}`)],
  ['a short link', () => openLink(FOREIGN)],
  ['a push', () => openPush({ navigation: 'ARTICLE_WEBVIEW', params: { webURL: FOREIGN } })],
])('on a phone, %s to a foreign page opens the browser, even if the app is locked', async (_, come) => {
  const open = vi.spyOn(window, 'open').mockReturnValue({} as Window);
  Platform.OS = 'android';
  await come();
  Platform.OS = 'web';
  expect(open).toHaveBeenCalledExactlyOnceWith(FOREIGN, '_blank');
  expect(store.getState().user.deepLink).toEqual({});
});

test('without domains for links, other apps still open, and a web page stays one', async () => {
  vi.spyOn(settings, 'ATTRIBUTION_LINK_DOMAIN', 'get').mockReturnValue('');
  vi.spyOn(settings, 'DYNAMIC_LINK_DOMAIN', 'get').mockReturnValue('');
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  await openLink('tel:+911234567890');
  expect(open).toHaveBeenCalledExactlyOnceWith('tel:+911234567890', '_self');
  expect(readOwnLink('https://a.example/?navigation=WALLET')).toBe(false);
});

test('in a browser, an address without a screen does not open the app within the app', async () => {
  await openAppSignedIn();
  const path = '/in/blog/what-is-bitcoin';
  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(location.origin + path);
  render(<Links />, { wrapper: Connected });
  await after(() => webAddress.getStateFromPath?.(path, undefined));
  await isDone();
  expect(shown()).toEqual(['HOME', {}]);
});

test('the tab of the professional traders keeps its page', async () => {
  await openAppSignedIn();
  await after(() => openLink('ovd://VANTOR_WEBVIEW'));
  await waitFor(() => expect(shown()[0]).toBe('VANTOR_WEBVIEW'));
  const own = shown();
  await after(() => openLink('ovd://VANTOR_WEBVIEW?webURL=https://a.example&isHeader=true'));
  await isDone();
  expect(own).toEqual(['VANTOR_WEBVIEW', expect.objectContaining({ noHeader: true })]);
  expect(shown()).toEqual(own);
});

test('a link closes the sheet that would lie above its page', async () => {
  await openAppSignedIn();
  act(() => openBottomSheet('completeKyc'));
  await after(() => openLink('ovd://?navigation=PROFILE'));
  await waitFor(() => expect(shown()).toEqual(['PROFILE', {}]));
  expect(store.getState().bottomSheet.currentBottomSheet).toBe('');
});

test('a short link is looked up once', async () => {
  await openAppSignedIn();
  const answer = (url: string) => vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce({ url } as Response);
  answer('ovd://?navigation=PROFILE');
  await after(() => openLink('https://link.orvanta.example/abc'));
  await waitFor(() => expect(shown()).toEqual(['PROFILE', {}]));

  answer('https://link.orvanta.example/abc');
  await after(() => openLink('https://link.orvanta.example/abc'));
  expect(shown()).toEqual(['PROFILE', {}]);
});

test.each([
  ['a short one', 'https://link.orvanta.example/abc', `${SITE}?ref_tag=X`],
  [
    'one that carries another',
    'https://a.example/?link=https%3A%2F%2Fb.example%2F%3Fx%3D1%26ref_tag%3DX&y=2',
    undefined,
  ],
])("a friend's code is kept when the app is opened by %s", async (_, link, long) => {
  put('authReducer', { referralInformation: { refInfo: {} } });
  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  // the app that the last test has opened may still ask for something else
  const { fetch } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (asked, init) =>
    long && String(asked).startsWith(link) ? ({ url: long } as Response) : fetch(asked, init),
  );
  // the page of that app may have got its entry in the browser's history only now
  history.replaceState(null, '');
  render(<Links />, { wrapper: Connected });
  await waitFor(() => expect(store.getState().authReducer.referralInformation.refInfo.passthrough).toBe('X'));
});

test('when a link names an unknown page to return to, the arrow leads back as usual', async () => {
  await openAppSignedIn();
  await after(() => openLink('ovd://?navigation=ORDERS&symbol=btc&redirectTo=NOWHERE'));
  await isDone();
  await screen.findByText('Orders & History');
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(shown()[0]).toBe('HOME'));
});

test('a link to mutual funds waits until the user has access to them', async () => {
  await openAppSignedIn();
  await after(() => openLink('ovd://?navigation=MF_MANAGE_SIP&tenant=mf'));
  expect(shown()).toEqual(['HOME', {}]);
  await after(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  await waitFor(() => expect(shown()).toEqual(['MF_MANAGE_SIP', { tenant: 'mf' }]));
});

test('a link waits until the app knows whether its page is a tab', async () => {
  await sandbox.fault({ operation: 'getHomeInitialLoadData', kind: 'empty' });
  await openAppSignedIn();
  await after(() => openLink('ovd://?navigation=MARKET'));
  expect(shown()).toEqual(['HOME', {}]);
  const home = { isSuperAppHome: true, isMutualFundsEnabled: true, isHomeKnown: true };
  await after(() => mergeField('authReducer', 'authState', home));
  const stack = () => rootState()?.routes.map(({ name }) => name);
  await waitFor(() => expect(stack()).toEqual(['DASHBOARD', 'MARKET']));
});

test('a push opens its link or, without one, the screen that it names', async () => {
  await openAppSignedIn();
  await after(() => openPush({ click_action: 'ovd://?navigation=WALLET', navigation: 'ASSET' }));
  await waitFor(() => expect(shown()).toEqual(['WALLET', {}]));
  await after(() => openPush({ navigation: 'ASSET', params: { symbol: 'btc', injectedJavaScript: 'x' } }));
  const asset = ['ASSET', { symbol: 'btc', params: { symbol: 'btc' } }];
  await waitFor(() => expect(shown()).toEqual(asset));
  await after(() => openPush({ navigation: 'PG' }));
  await after(() => openPush({ navigation: 'ORDERS', params: { redirectTo: 'LOADINGSCREEN' } }));
  expect(shown()).toEqual(asset);
});
