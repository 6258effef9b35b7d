import type { Action } from '@/core/layout';
import { goBack } from '@/core/navigation/navigation';
import { type AnyRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { entries, mergeEntry, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { closeBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { showErrorToast } from '@/design-system/sheets/messages';
import { consent, sendConsents } from '@/features/funds/consents';
import { runAction } from '@/sdui/kit/runAction';
import { orTell } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** The answers of the questionnaire, which are sent to be judged and then again to be saved. */
const ANSWERS = 'riskProfileUserInputJSON';
/** Moves the bar in the button of the questionnaire. */
const PROGRESS = 'riskProfileSubmitButtonLoadingStatus';

interface Fetch {
  /** The mutation's name. */
  query?: string;
  params?: { calculateOnly?: unknown };
}

/** "MODERATE CLIENT" as "Moderate Client". */
const titled = (text: string) =>
  text
    .toLowerCase()
    .replace(/(^| )([^ ])/g, (_, before: string, first: string) => before + first.toUpperCase());

/** "MODERATE CLIENT" as "Moderate", for texts that the user reads. */
export const profileInWords = (profile: string) => titled(profile).replace(/ client/gi, '');

/**
 * Asks the backend which risk profile the answers make, and has it saved unless `calculateOnly` is set. `told` gets its
 * name, or nothing when there is none.
 */
const judge = (answers: unknown, { query, params }: Fetch, told: (profile?: string) => void) =>
  runAction('callMutation', {
    Mutation: query,
    variables: { params: { params: answers, calculateOnly: params?.calculateOnly } },
    context: { tenant: 'MUTUAL_FUNDS' },
    skipSaving: true,
    cb(outcome: unknown) {
      const profile = readPath(outcome, 'result.data.saveRiskProfile.data.user_risk_profile');
      told(typeof profile === 'string' && profile ? profile : undefined);
    },
  });

/** Shows an error, and leaves the questionnaire if the user is still there. */
function giveUp(screen: ReturnType<typeof thisScreen>) {
  showErrorToast({ type: 'error', message: 'Unable to generate your risk profile. Try again later.' });
  if (screen.isInFront()) goBack();
}

interface Questionnaire {
  formIdentifier?: string;
  dataFetchDetails?: Fetch;
}

/** Tells the user which profile their answers make. */
export const handleRiskProfileFormSubmit: Action<AnyRecord, Questionnaire> = async (request) => {
  const { params, formIdentifier, dataFetchDetails = {} } = request;
  if (formIdentifier !== 'riskProfileForm') return;
  const screen = thisScreen();
  mergeEntry(ANSWERS, params);
  setEntries({ [PROGRESS]: 99 });
  await judge(params, dataFetchDetails, (profile) => {
    if (profile) setEntries({ riskProfileValue_main: profileInWords(profile), riskProfileSheet_main: true });
    else giveUp(screen);
  });
  setEntries({ [PROGRESS]: 100 });
};

function take(profile: string) {
  const words = profileInWords(profile);
  setEntries({ disableMFRiskProfile: true, riskProfileValue_main: words });
  put('user', {
    riskProfileMutualFunds: profile,
    riskProfileMutualFundsBadgeLabel: words,
    riskProfileMutualFundsBadgeVariant: 'done',
  });
  void attempt(() =>
    sendConsents([consent(8, 'Risk Profiling Addition/Update', [{ riskProfile: titled(profile) }])]),
  );
}

/** Saves the risk profile that the user has just been shown. */
export const riskProfileBottomSheetOnSave: Action<unknown, Questionnaire> = ({ dataFetchDetails }) => {
  const screen = thisScreen();
  setEntries({ riskProfileSheet_main: false });
  return judge(entries()[ANSWERS], { query: dataFetchDetails?.query }, (profile) => {
    if (!profile) return giveUp(screen);
    take(profile);
    if (screen.isInFront()) goBack();
  });
};

interface RiskyFund extends AnyRecord {
  schemeRiskStatus?: string;
  assetCoinSymbol?: string;
}

/** Records that the user accepts a fund that is riskier than their profile, and opens the next page. */
export const proceedWithRiskProfileCheck: Action<RiskyFund> = async ({ page, params }) => {
  closeBottomSheet();
  const screen = thisScreen();
  const funds = {
    current_risk_profile: store.getState().user.riskProfileMutualFunds,
    fund_risk_profile: params.schemeRiskStatus ?? '',
    fund_isin: params.assetCoinSymbol ?? '',
  };
  await orTell(() => sendConsents([consent(2, 'Risk Profiling Nudge: Asset Page', [funds])]));
  if (screen.isInFront()) await runAction('goToPage', { page, params });
};
