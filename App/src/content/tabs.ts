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
export const dashboardConfig = () => [
  tab('home', 'Home'),
  tab('market', 'Market', { headerTransparent: false }),
  tab('portfolio', 'Portfolio', {
    props: { isFocused: true, pageName: 'PORTFOLIO_SCREEN', assetClass: 'CRYPTO' },
  }),
  tab('genericWebView', 'Vantor', {
    name: 'VANTOR_WEBVIEW',
    lottie: undefined,
    isIcon: true,
    iconSrc: `${calculatedENV('ASSET_URL')}/assets/vantor_tab_icon.png`,
    props: {
      noHeader: true,
      webURL: `${calculatedENV('VANTOR_WEB_ORIGIN')}/vantor`,
      disablePointerEvents: false,
    },
  }),
  tab('rewards', 'Rewards'),
];
