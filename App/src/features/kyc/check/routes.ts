import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'KYC', title: 'Verify your identity' },
  { name: 'KYC_MAIN', title: 'Verify your identity', initialParams: { isMainPage: true } },
  { name: 'KYC_INTRO', title: 'Documents' },
  { name: 'KYC_ID_VERIFICATION', title: 'Documents' },
  { name: 'KYC_ID_CARDS_INTRO', title: 'Identity cards' },
  { name: 'KYC_ADDITONAL_DETAILS', title: 'More about you' },
  { name: 'KCP', title: 'Verify your identity' },
  { name: 'DIGIO_KYC_STATUS', title: 'Verification status' },
];
