import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', title: 'Autopay', getComponent: screen('ProfileMandates') },
  { name: 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN', title: 'Confirm autopay', getComponent: screen('ConfirmAutopay'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN', title: 'Set up autopay', getComponent: screen('CountdownSetup'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2', title: 'Set up autopay', getComponent: screen('DirectSetup'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
  { name: 'MUTUAL_FUNDS_AUTOPAY_FEEDBACK_SCREEN', title: 'Autopay', getComponent: screen('AutopayResult'), isClosedToLinks: true, reopensAs: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN' },
];
