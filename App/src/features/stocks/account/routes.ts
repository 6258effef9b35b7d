import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  // the title is a parameter: a link from outside could show the user any text there
  { name: 'US_STOCK_KYC_TNC', title: 'Terms and policies', getComponent: screen('UsStockTerms'), isClosedToLinks: true },
  { name: 'PERSONALDETAILS', title: 'Personal details', getComponent: screen('PersonalDetails') },
  // these rely on what the first step has loaded
  { name: 'FINANCIALDETAILS', title: 'Financial details', getComponent: screen('FinancialDetails'), isClosedToLinks: true, reopensAs: 'PERSONALDETAILS' },
  { name: 'LEGALDETAILS', title: 'Legal details', getComponent: screen('LegalDetails'), isClosedToLinks: true, reopensAs: 'PERSONALDETAILS' },
];
