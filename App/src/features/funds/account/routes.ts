import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'MF_PROCEED', title: 'Open your account' },
  { name: 'MF_ADDITIONAL_DETAILS', title: 'More about you' },
  { name: 'MF_BANK_DETAIL', title: 'Bank account' },
  { name: 'MF_SUCCESS_KYC', title: 'Account opened', isClosedToLinks: true, reopensAs: 'MF_PROCEED' },
  { name: 'MF_ERROR', title: 'Account not opened' },
];
