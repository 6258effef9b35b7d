import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

/** Screens whose code is in a file of its own: a browser loads it when it first shows one of them. */
export const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'ORDERS', title: 'Orders', getComponent: screen('Order'), when: 'notSuperApp' },
  { name: 'ASSET_ORDERS', title: 'Orders', getComponent: screen('Order') },
  { name: 'portfolio_analysis', title: 'Portfolio analysis', getComponent: screen('PortfolioAnalysis') },
  { name: 'PORTFOLIO_ANALYSIS', title: 'Portfolio analysis', getComponent: screen('PortfolioAnalysis') },
  { name: 'REPORTS', title: 'Reports', getComponent: screen('Reports') },
  { name: 'CRYPTO_REPORTS', title: 'Crypto statements', getComponent: screen('CryptoReports') },
  { name: 'PL_REPORTS', title: 'Profit and loss', getComponent: screen('ProfitStatement') },
  { name: 'TDS_CERTIFICATE', title: 'TDS certificate', getComponent: screen('TaxCertificate') },
  { name: 'US_STOCK_REPORTS', title: 'US stock reports', getComponent: screen('UsStockReport') },
];
