import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'EMAIL', title: 'Your e-mail address' },
  { name: 'KYC_OTP', title: 'Verify your e-mail address', isClosedToLinks: true },
  { name: 'KYC_FEEDBACK', title: 'E-mail address verified', isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
  { name: 'BANK_FEEDBACK', title: 'Bank account', isClosedToLinks: true, reopensAs: 'BANK_DETAILS' },
];
