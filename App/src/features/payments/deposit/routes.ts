import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'DEPOSIT', title: 'Add money' },
  { name: 'GATEWAY', title: 'How to pay' },
  { name: 'BANK_VA', title: 'Bank transfer' },
];
