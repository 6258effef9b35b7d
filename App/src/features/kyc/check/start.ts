import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { GET_ASSET_SPECIFIC_LM_USER_DETAILS, RESET_KYC, SET_ACTIVE_KYC_FLOW } from '@/data/catalogue/kyc';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { storeProfile } from '@/data/store/mirrored';
import { store } from '@/data/store/store';
import { knownProfile } from '@/features/shared/user/userData';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { openEntrance } from './flow';

/** The kind of identity check: "Express" by the Aadhaar, "Manual" by pictures of documents. */
export type Flow = 'Express' | 'Manual';

/** Entries that are true while a check of that kind starts. */
const starting = {
  Express: 'expressKycStartCtaLoading',
  Manual: 'manualKycStartCtaLoading',
} as const satisfies Record<Flow, string>;

function keep(activeKycFlow: Flow) {
  const { additional_data } = store.getState().user.userInfo;
  storeProfile({ additional_data: { ...additional_data, activeKycFlow } });
  setEntries({ currentActiveKycFlow: activeKycFlow, currentAssetTypeForKyc: 'CRYPTO' });
}

/**
 * Opens the first page of the check. A user who has not entered name, birthday and PAN yet does that first, in a form
 * that shows what is known of them.
 */
function leadOn(flow: Flow, details: unknown) {
  if (readPath(details, 'lm_basic_kyc_status') === 'PASS')
    return navigate(flow === 'Express' ? 'DIGIO_WV' : 'KYC');
  setEntries({ state_basic_details_main: details });
  return openEntrance('BASIC_DETAILS_VERIFICATION_FORM', {
    basicDetailsScreenParams: 'state_basic_details_main',
  });
}

/**
 * Begins the check that the user has chosen, or goes on with it. `isAgain` discards the result of an older check; unless
 * told, the profile decides.
 */
export async function startKyc(flow: Flow, isAgain?: boolean) {
  const screen = thisScreen();
  let step = 'load the profile';
  setEntries({ [starting[flow]]: true });
  try {
    const { is_rekyc_enabled } = await knownProfile();
    step = 'reset KYC';
    if (isAgain ?? is_rekyc_enabled) await send(RESET_KYC, {}, { mayBeEmpty: true });
    step = 'save active kyc flow';
    await send(SET_ACTIVE_KYC_FLOW, { activeFlow: flow }, { tellsSuccess: true });
    keep(flow);
    step = 'load basic details';
    const details = readPath(await ask(GET_ASSET_SPECIFIC_LM_USER_DETAILS), 'data');
    if (screen.isInFront()) leadOn(flow, details);
  } catch (error) {
    if (isOver(error)) return;
    handleError(error);
    logService({ name: 'Toast shown', allProperties: { errorMsg: `Failed to ${step}`, kycFlowType: flow } });
    tellEnd('error', 'Something went wrong, please try again!');
  } finally {
    setEntries({ [starting[flow]]: false });
  }
}

interface StartParams {
  activeFlowType?: Flow;
  is_rekyc_enabled?: boolean;
}

/** `startKyc` as an action for layouts. Without a choice it starts the manual check. */
export const startManualKyc: Action<StartParams> = ({ params: { activeFlowType, is_rekyc_enabled } }) =>
  startKyc(activeFlowType ?? 'Manual', is_rekyc_enabled);
