import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

/** Screens whose code is in a file of its own: a browser loads it when it first shows one of them. */
export const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'ASSET', title: 'Asset', getComponent: screen('Asset') },
  { name: 'ASSETSEARCH', title: 'Search', getComponent: screen('Search') },
  { name: 'ASSETHOME', title: 'Asset classes', getComponent: screen('AssetHome'), when: 'superApp', followsParams: true },
  { name: 'MARKET', title: 'Market', getComponent: screen('AssetHome'), when: 'superApp', followsParams: true },
  { name: 'PORTFOLIO', title: 'Portfolio', getComponent: screen('AssetHome'), when: 'superApp', followsParams: true },
  { name: 'ORDERS', title: 'Orders', getComponent: screen('AssetHome'), when: 'superApp', followsParams: true },
  { name: 'FD_HOME', title: 'Fixed deposits', getComponent: screen('AssetHome'), initialParams: { asset: 'FD' }, followsParams: true },
  { name: 'PRICE_ALERT_LISTING', title: 'Price alerts', getComponent: screen('PriceAlerts') },
  { name: 'CREATE_PRICE_ALERT', title: 'New price alert', getComponent: screen('CreatePriceAlerts'), followsParams: true },
];
