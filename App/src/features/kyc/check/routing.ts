import type { Action } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { isExpress } from '@/features/shared/identity/express';
import { onceUserIsKnown } from '@/features/shared/user/userData';
import { runAction } from '@/sdui/kit/runAction';
import { isCheckUnderWay, leaveCheck, openEntrance } from './flow';

/** The page on which the user chooses how to show who they are. */
export const openChoice = () =>
  openEntrance('KCP', {
    kycProgressStatus: 'kycProgressStatus',
    userInfo: 'userInfo',
    intentScreen: 'crypto_kyc_start_intent_screen_name',
    symbol: 'currentAssetSymbol',
  });

/** The page that tells how far the user's check is. */
export const statusPage = () => (isExpress() ? 'DIGIO_KYC_STATUS' : 'KYC');

/** Opens the choice of identity checks, or the result if the check is complete. */
export const handleKycNavigation = () =>
  onceUserIsKnown(() =>
    store.getState().user.userInfo.is_kyc_complete ? navigate(statusPage()) : openChoice(),
  );

function openNext() {
  const { is_kyc_complete, deposit_exists, email, is_verified_email } = store.getState().user.userInfo;
  if (!is_kyc_complete) return openChoice();
  const page = statusPage();
  if (page === 'KYC' || deposit_exists) return navigate('KYC');
  return navigate(email && is_verified_email ? page : 'EMAIL');
}
/**
 * Opens the choice of identity checks or the result. A user who must confirm their email address before the first
 * deposit does that first.
 */
export const handleKycRoute = () => onceUserIsKnown(openNext);

/** The way back from a page of the server that tells how far the check is. */
export const digioStatusScreenBackAction: Action = ({ page = 'KYC_MAIN' }) => {
  if (isCheckUnderWay()) return leaveCheck();
  const { crypto_kyc_start_intent_screen_name: start, currentAssetSymbol: symbol } = entries();
  return runAction('goToPage', start ? { page: String(start), params: { symbol } } : { page });
};

interface AfterAadhaar {
  /** The user has just shared the Aadhaar, and the page for that is gone. */
  routedFromDigio?: boolean;
}

export const handleAfterDigioBack: Action<AfterAadhaar, AfterAadhaar> = ({ params, routedFromDigio }) =>
  params.routedFromDigio || routedFromDigio ? navigate('KYC_MAIN') : goBack();
