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

/** Asks what else the law wants to know of the user. */
const details = {
  pageName: 'IDENTITY_ADDITIONAL_DETAILS',
  page: 'IDENTITY_ADDITIONAL_DETAILS',
  routedFromDigio: true,
  userStep: 0,
  kycFlowType: 'Express',
  version: 'v2',
};

/** Finds out which page follows, and answers with what opens it. */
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
 * The user has shared the Aadhaar. What follows takes the place of all pages that led there: from each of them, a new
 * check of a verified user would begin. Who could not be verified still finds the choice beneath.
 */
export async function goOn() {
  const screen = thisScreen();
  void setDigioProgress();
  const profile = await attempt(loadProfile);
  const isAnother = profile?.is_lm_pan_mismatch === true;
  const open = isAnother ? () => push('DYNAMIC', mismatch) : await nextPage();
  if (screen.isInFront()) leaveWebPage(isAnother ? navigatePop : leaveCheck, open);
}

/** Back to where the user has chosen the Aadhaar, or could choose another way. */
export function backToChoice() {
  const screens = rootState()?.routes ?? [];
  const choice = screens.findLastIndex(({ name, params }) =>
    [name, readPath(params, 'page'), readPath(params, 'pageName')].includes('KCP'),
  );
  if (choice < 0) leaveWebPage(navigatePop, openChoice);
  else navigatePop(screens.length - 1 - choice);
}
