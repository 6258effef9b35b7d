import type { AppRoute } from '@/core/navigation/routes';

// biome-ignore format: a table reads best in rows
export const routes: readonly AppRoute[] = [
  { name: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', title: 'Auto-pay' },
  { name: 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', title: 'Confirm auto-pay', isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', title: 'Set up auto-pay', isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', title: 'Set up auto-pay', isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN', title: 'Auto-pay', isClosedToLinks: true },
];
