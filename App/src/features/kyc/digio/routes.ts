import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'DIGIO', title: 'Verify your identity', isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
  { name: 'DIGIO_WV', title: 'Verify Aadhaar', isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
];
