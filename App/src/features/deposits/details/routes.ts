import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'FD_ADD_DETAILS', title: 'More about you' },
  { name: 'FD_NOMINEE_SCREEN', title: 'Nominee' },
  { name: 'FD_BANK_VERIFICATION', title: 'Bank account' },
];
