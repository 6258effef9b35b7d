import { calculatedENV } from '@/core/config/settings';

const tab = (id: string, displayName: string, more = {}) => ({
  id,
  name: id.toUpperCase(),
  displayName,
  lottie: id,
  headerShown: false,
  headerTransparent: true,
  ...more,
});

/** The bottom tabs of the signed-in app, unless the server has sent others. */
export const dashboardConfig = ({
  ASSET_URL = calculatedENV('ASSET_URL'),
  VANTOR_WEB_ORIGIN = calculatedENV('VANTOR_WEB_ORIGIN'),
} = {}) => [
  tab('home', 'Home'),
  tab('market', 'Market', { headerTransparent: false }),
  tab('portfolio', 'Portfolio', {
    props: { isFocused: true, pageName: 'PORTFOLIO_SCREEN', assetClass: 'CRYPTO' },
  }),
  tab('genericWebView', 'Vantor', {
    name: 'VANTOR_WEBVIEW',
    lottie: undefined,
    isIcon: true,
    iconSrc: `${ASSET_URL}/assets/vantor_tab_icon.png`,
    props: {
      noHeader: true,
      webURL: `${VANTOR_WEB_ORIGIN}/vantor`,
      disablePointerEvents: false,
    },
  }),
  tab('rewards', 'Rewards'),
];

/** For users of mutual funds, whose home leads to every asset class. */
export const superAppTabs = [
  tab('learn', 'Learn'),
  tab('home', 'Home', { lottie: 'newHome' }),
  tab('rewards', 'Rewards'),
];
