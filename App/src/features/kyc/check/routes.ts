import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'KYC', title: 'Verify your identity', getComponent: screen('KYC') },
  { name: 'KYC_MAIN', title: 'Verify your identity', getComponent: screen('KYC'), initialParams: { isMainPage: true } },
  { name: 'KYC_INTRO', title: 'Documents', getComponent: screen('DocumentGuide') },
  { name: 'KYC_ID_VERIFICATION', title: 'Documents', getComponent: screen('DocumentGuide') },
  { name: 'KYC_ID_CARDS_INTRO', title: 'Identity cards', getComponent: screen('DocumentChoice') },
  // its address would tell where the user lives, and what they own
  { name: 'KYC_ADDITONAL_DETAILS', title: 'More about you', getComponent: screen('AdditionalDetails'), isClosedToLinks: true },
  { name: 'KCP', title: 'Verify your identity', getComponent: screen('DigioKyc') },
  { name: 'DIGIO_KYC_STATUS', title: 'Verification status', getComponent: screen('DigioKYCStatus') },
];
