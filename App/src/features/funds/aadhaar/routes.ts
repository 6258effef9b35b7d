import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MF_DIGIO', title: 'Verify Aadhaar', getComponent: screen('FundAadhaarPage'), isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
  { name: 'MF_SIGNATURE', title: 'Sign', getComponent: screen('SignPage'), isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
];
