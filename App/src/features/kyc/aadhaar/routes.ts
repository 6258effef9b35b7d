import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'DIGIO', title: 'Verify your identity', getComponent: screen('TaskPage'), isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
  { name: 'DIGIO_WV', title: 'Verify Aadhaar', getComponent: screen('AadhaarPage'), isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
];
