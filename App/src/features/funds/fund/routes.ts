import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'ASSET_MUTUAL_FUND', title: 'Mutual fund' },
  { name: 'ASSET_HOLDINGS', title: 'Holdings' },
  { name: 'MF_PORTFOLIO_ORDER_DETAILS', title: 'Order details' },
];
