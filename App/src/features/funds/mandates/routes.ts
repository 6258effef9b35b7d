import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', title: 'Auto-pay', getComponent: screen('ProfileMandates') },
  { name: 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', title: 'Confirm auto-pay', getComponent: screen('ConfirmAutopay'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', title: 'Set up auto-pay', getComponent: screen('CountdownSetup'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', title: 'Set up auto-pay', getComponent: screen('DirectSetup'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN', title: 'Auto-pay', getComponent: screen('AutopayResult'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
];
