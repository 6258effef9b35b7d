/*
 * Asks four questions about risk and turns the answers into one of three profiles. The form first
 * has the profile calculated without keeping it, and shows it in a sheet. Saving from that sheet
 * sends the request without `calculateOnly`, which keeps the profile for the account. Other pages
 * can then read the kept profile, or use the action and the sheets at the end to show it or to ask
 * again.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, note, text } from '@/core/nodes';
import { choice, initialState, live, page, pills, section, set, sheet, withFooter } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';

/** The questions, with their answers from cautious to bold. */
const QUESTIONS = {
  risk_time: ['When do you need the money?', 'Within a year', 'In a few years', 'Much later'],
  risk_loss: ['Your fund falls by 20%. What do you do?', 'Sell', 'Wait', 'Buy more'],
  risk_income: ['How safe is your income?', 'It may stop', 'Quite safe', 'Very safe'],
  risk_past: ['What have you invested in?', 'Nothing yet', 'Deposits', 'Stocks or funds'],
} as const;
/**
 * These keys serve as names of the states, as keys of the answers and as the order of the
 * questions on the page.
 */
const entries = Object.keys(QUESTIONS) as (keyof typeof QUESTIONS)[];

interface Profile {
  /** The name that the backend uses. */
  name: string;
  /**
   * Shown to the user as the description of their profile.
   */
  about: string;
  colour: string;
}
/**
 * The order matters: `profileFor` picks by position, from cautious to bold.
 */
const PROFILES: readonly Profile[] = [
  {
    name: 'CONSERVATIVE CLIENT',
    about: 'You prefer small ups and downs. Debt and liquid funds suit you.',
    colour: 'marketUp',
  },
  {
    name: 'MODERATE CLIENT',
    about: 'You accept some ups and downs for higher growth. A mix of equity and debt funds suits you.',
    colour: 'blue01',
  },
  {
    name: 'AGGRESSIVE CLIENT',
    about: 'You accept large ups and downs, and can stay invested for years. Equity funds suit you.',
    colour: 'marketDown',
  },
];

/**
 * Maps a key such as `risk_time` to the text of the chosen answer, not to its number.
 */
type Answers = Readonly<Record<string, string>>;

function profileFor(answers: Answers): Profile {
  // The question itself is at index 0, so the three answers score 0, 1 and 2. A missing or unknown
  // answer gives -2, which the next line raises to 0.
  const points = entries.map((entry) => (QUESTIONS[entry] as readonly string[]).indexOf(answers[entry]!) - 1);
  const sum = points.reduce((all, each) => all + Math.max(0, each), 0);
  // Four questions give 0 to 8 points: up to 2 is conservative, 3 to 5 moderate, and 6 or more
  // aggressive. For example, 1 + 2 + 1 + 1 = 5 points, and 5 / 3 rounds down to 1, the moderate
  // profile. The cap of 2 keeps the index valid if questions are added.
  return PROFILES[Math.min(2, Math.floor(sum / 3))]!;
}

/**
 * An account starts without a profile, and saving again replaces the earlier one.
 */
const kept = perAccount<{ profile?: Profile }>(() => ({}));

interface Asked {
  /**
   * The inner `params` are the answers, one level deeper than the options beside them.
   */
  params?: { params?: Answers; calculateOnly?: boolean; profile?: string };
}

/**
 * Judges the answers, and keeps the profile unless it is only to be shown. A request that names a profile only gets a
 * label for it.
 */
export function saveRiskProfile({ params = {} }: Asked, caller: Caller) {
  const { params: answers = {}, calculateOnly, profile: named } = params;
  // Returns before any answers are judged, so a kept profile stays as it is.
  if (named) return { label: `Saved: ${named}` };
  const profile = profileFor(answers);
  if (!calculateOnly) kept(signedIn(caller)).profile = profile;
  return { data: { user_risk_profile: profile.name } };
}

export function profileOf(_: unknown, caller: Caller) {
  const { profile } = kept(signedIn(caller));
  // A user who hasn't saved a profile gets an empty object, not a default profile.
  if (!profile) return {};
  // Shows the first word alone, so 'MODERATE CLIENT' becomes 'Moderate'.
  const [name = ''] = profile.name.split(' ');
  return {
    userRiskProfile: name[0] + name.slice(1).toLowerCase(),
    curatingFundsDescription: profile.about,
    userRiskProfileTextColor: profile.colour,
  };
}

/**
 * Names both the sheet and the state that opens it. The state starts as false, and "Change an
 * answer" sets it back to false.
 */
const RESULT = 'riskProfileSheet_main';

/**
 * Only calculates, so a user can look at the result and change an answer without replacing their
 * kept profile.
 */
const submit: TypedNode = {
  ...fed(
    'submitForm_main',
    button('See your profile', {
      name: 'handleRiskProfileFormSubmit',
      formIdentifier: 'riskProfileForm',
      dataFetchDetails: { query: 'saveRiskProfile', params: { calculateOnly: true } },
      stateIdentifier: entries,
    }),
  ),
  componentIdentifier: 'submitForm_main',
};

/** The questions about how much risk the user wants to take. */
export const questionnaire = withFooter(
  page(
    'Risk profile',
    initialState({ ...Object.fromEntries(entries.map((entry) => [entry, ''])), [RESULT]: false }),
    ...entries.map((entry) => {
      // The first text is the question and the rest are the answers, which is the layout that
      // `profileFor` counts on.
      const [question, ...answers] = QUESTIONS[entry];
      // The choice uses the answer's own text, which `profileFor` must find again letter for
      // letter.
      return section(question, pills(...answers.map((answer) => choice(entry, answer))));
    }),
    sheet(
      RESULT,
      'Your profile',
      live('riskProfileValue_main', { variant: 'header2', weight: 800, mb: 'xs' }),
      note('We will warn you when a fund is riskier than that.', { mb: 'lg' }),
      box(
        { gap: 8 },
        button('Save profile', {
          name: 'riskProfileBottomSheetOnSave',
          dataFetchDetails: { query: 'saveRiskProfile' },
        }),
        button('Change an answer', set({ [RESULT]: false }), { variant: 'secondary' }),
      ),
    ),
  ),
  submit,
);

const ask = { pageName: 'RISK_PROFILE' };

/** Opens the questions, or the profile of a user who has answered them. The page needs the sheets below for it. */
export const toRiskProfile: ActionRequest = {
  name: 'handleNavigationPostValidationMutualFund',
  page: 'DYNAMIC',
  params: { ...ask, validateMutualFundsKyc: true, checkRiskProfile: true },
};

/**
 * Both sheets share one identifier, so the name is what tells them apart.
 */
const profileSheet = (name: string, ...nodes: TypedNode[]): TypedNode => ({
  ...fed('profileBottomSheet_main', { type: 'bottomSheet', attributes: {}, subComponents: nodes }),
  name,
});

/**
 * The texts that begin with `$` are placeholders, and are sent just as they stand.
 */
export const profileSheets: readonly TypedNode[] = [
  profileSheet(
    'riskProfile',
    note('Your risk profile'),
    text('$USER_RISK_PROFILE', { variant: 'header2', weight: 800, mb: 'xs' }),
    note('$USER_RISK_DESCRIPTION', { mb: 'lg' }),
    button('Answer again', { name: 'closeBottomSheetAndNavigate', page: 'DYNAMIC', params: ask }),
  ),
  profileSheet(
    'pendingKyc',
    text('Open a mutual fund account first', { variant: 'header3', weight: 700, mb: 'xs' }),
    note('Then answer four questions to find your risk profile.', { mb: 'lg' }),
    button('Open account', { name: 'closeBottomSheetAndNavigate', page: 'MF_PROCEED' }),
  ),
];
