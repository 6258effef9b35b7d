import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { navigatePop, push, rootState } from '@/core/navigation/navigation';
import { isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_PMLA_DETAILS } from '@/data/catalogue/kyc';
import { ask } from '@/data/graphql/ask';
import { setEntries } from '@/data/store/entries';
import { leaveCheck } from '@/features/kyc/check/flow';
import { loadProfile } from '@/features/kyc/check/profile';
import { openChoice } from '@/features/kyc/check/routing';
import { setDigioProgress } from '@/features/shared/identity/requests';
import { runAction } from '@/sdui/kit/runAction';
import { thisScreen } from '@/sdui/kit/thisScreen';

const mismatch = {
  pageName: 'GENERIC_ERROR_SCREEN',
  primaryMessage: 'Your Pan details are not matching',
  secondaryMessage: 'Please contact support',
  isFirstCtaVisible: true,
  errorScreenFirstCtaTitle: 'Contact Support',
  firstCtaNavigationRoute: 'SUPPORT',
  isSecondCtaVisible: true,
  errorScreenSecondCtaTitle: 'Close',
  secondCtaNavigationRoute: 'HOME',
  isCloseCtaVisible: true,
  closePillActionName: 'HOME',
};

/** The page that asks for the details which the law also requires. */
const details = {
  pageName: 'IDENTITY_ADDITIONAL_DETAILS',
  page: 'IDENTITY_ADDITIONAL_DETAILS',
  routedFromDigio: true,
  userStep: 0,
  kycFlowType: 'Express',
  version: 'v2',
};

/** Finds out which page comes next, and answers with a function that opens it. */
async function nextPage(): Promise<() => unknown> {
  const known = readPath(await attempt(() => ask(GET_PMLA_DETAILS)), 'data');
  const next = readPath(known, 'navigationDetails');
  if (isRecord(next)) return () => runAction('goToPage', next);
  if (known) return () => runAction('goToPage', { page: 'DIGIO_KYC_STATUS' });
  return () => {
    push('DYNAMIC', details);
    setEntries({ routedFromDigio: true });
  };
}

/**
 * Goes on after the user has shared their Aadhaar. The next page replaces all pages that led there, because each of
 * them would start a new check. If the PAN does not match, the choice of checks stays beneath.
 */
export async function goOn() {
  const screen = thisScreen();
  void setDigioProgress();
  const profile = await attempt(loadProfile);
  const isAnother = profile?.is_lm_pan_mismatch === true;
  const open = isAnother ? () => push('DYNAMIC', mismatch) : await nextPage();
  if (screen.isInFront()) leaveWebPage(isAnother ? navigatePop : leaveCheck, open);
}

/** Goes back to the page with the choice of checks, or opens it if the user has not come from there. */
export function backToChoice() {
  const screens = rootState()?.routes ?? [];
  const choice = screens.findLastIndex(({ name, params }) =>
    [name, readPath(params, 'page'), readPath(params, 'pageName')].includes('KCP'),
  );
  if (choice < 0) leaveWebPage(navigatePop, openChoice);
  else navigatePop(screens.length - 1 - choice);
}
