import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'MF_DIGIO', title: 'Verify Aadhaar', isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
  { name: 'MF_SIGNATURE', title: 'Sign', isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
];
