import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'MF_MANAGE_SIP', title: 'Your SIPs' },
  { name: 'MF_NOMINEE_ADD', title: 'Add a nominee' },
  { name: 'MF_NOMINEE_SCREEN', title: 'Nominees' },
];
