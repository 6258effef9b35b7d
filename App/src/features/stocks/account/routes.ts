import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'US_STOCK_KYC_TNC', title: 'Terms and policies' },
  { name: 'PERSONALDETAILS', title: 'Personal details' },
  { name: 'FINANCIALDETAILS', title: 'Financial details' },
  { name: 'LEGALDETAILS', title: 'Legal details' },
];
