import type { ActionParams, TypedNode } from '@/core/layout';
import { box, button, node, note } from '@/core/nodes';
import { open, strong, tile } from '../../parts';
import { type Answer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { type Identity, identityOf, missingSteps, type Step } from '../../world/identity';

interface Way {
  /** The title in the list of all steps. */
  title: string;
  /** The title of its button. */
  invitation: string;
  page: string;
  params?: ActionParams;
}

export const WAYS: Readonly<Record<Step, Way>> = {
  identity: { title: 'Identity', invitation: 'Verify your identity', page: 'KCP' },
  recheck: { title: 'Identity', invitation: 'Verify your identity again', page: 'KCP' },
  declaration: {
    title: 'Public office',
    invitation: 'Answer one more question',
    page: 'DYNAMIC',
    params: { pageName: 'IDENTITY_ADDITIONAL_DETAILS', userStep: 0 },
  },
  email: { title: 'Email address', invitation: 'Verify your email address', page: 'EMAIL' },
  bank: { title: 'Bank account', invitation: 'Add your bank account', page: 'BANK_DETAILS' },
};

const isInReview = (step: Step, { check, bank }: Identity) =>
  (step === 'identity' && check === 'PROCESSING') || (step === 'bank' && bank?.check === 'PROCESSING');

/** The app only takes a bank account from a user whose identity is known. */
export const isTooEarly = (step: Step, { check }: Identity) => step === 'bank' && check !== 'PASS';
/** Why a step that is too early cannot be pressed. */
export const TOO_EARLY = 'Once your identity is verified';

/** How the user makes a step, also when they have made it before and were refused. */
export const wayOf = (step: Step, { bank }: Identity): Way =>
  step === 'bank' && bank ? { ...WAYS.bank, invitation: 'Correct your bank account' } : WAYS[step];

/** For a user whose steps are all under review. */
const REVIEW: Way = { title: 'Identity', invitation: 'See your verification status', page: 'KYC_MAIN' };

/** The next step for a user who may not trade yet. */
function nextWay(account: Account): Way {
  const identity = identityOf(account);
  const step = missingSteps(account).find(
    (each) => !isInReview(each, identity) && !isTooEarly(each, identity),
  );
  return step ? wayOf(step, identity) : REVIEW;
}

export function toNextStep(account: Account, purpose = ''): TypedNode {
  const way = nextWay(account);
  return button(way.invitation + (way === REVIEW ? '' : purpose), open(way.page, way.params));
}

/** How the user proves who they are, where nothing else is asked for. */
export function wayToIdentity(account: Account): Way {
  const identity = identityOf(account);
  if (isInReview('identity', identity)) return REVIEW;
  return WAYS[identity.isRecheckDue ? 'recheck' : 'identity'];
}

/** An answer that opens the page of a step. */
export const goTo = ({ page, params = {} }: Way) => ({
  callback: { functionName: 'goToPage', callbackParams: { page, params } },
});

/** Sends the user to the next step when the app has stopped a trade. */
export const leadToNextStep: Answer = (_, caller) => goTo(nextWay(signedIn(caller)));

/** Why a step counts as missing although the user has made it before. */
export function flawOf(step: Step, { check, bank }: Identity): string | undefined {
  if (step === 'identity' && check === 'FAIL') return 'We could not verify it';
  return step === 'recheck' ? 'Your last KYC is out of date' : step === 'bank' ? bank?.flaw : undefined;
}

export const MARKS = {
  done: { name: 'circled_tick_green', accessibilityLabel: 'Done' },
  missing: { name: 'circle_grey', accessibilityLabel: 'To do' },
  underReview: { name: 'time_grey', accessibilityLabel: 'Under review' },
  refused: { name: 'circled_cross_red', accessibilityLabel: 'Rejected' },
} as const;

function stepRow(step: Step, isMissing: boolean, identity: Identity): TypedNode {
  const flaw = isMissing ? flawOf(step, identity) : undefined;
  const isWaiting = isMissing && isInReview(step, identity);
  const isRefused = flaw && step !== 'recheck';
  const mark = !isMissing ? 'done' : isWaiting ? 'underReview' : isRefused ? 'refused' : 'missing';
  const isBlocked = isMissing && isTooEarly(step, identity);
  const words = isWaiting ? MARKS.underReview.accessibilityLabel : isBlocked ? TOO_EARLY : flaw;
  const { title, page, params } = WAYS[step];
  const isOpen = isMissing && !isWaiting && !isBlocked;
  return box(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      py: 'xxs',
      ...(isOpen && {
        accessibilityLabel: `${title}: ${words ?? 'to do'}`,
        actions: { onClick: open(page, params) },
      }),
    },
    node('icon', { ...MARKS[mark], size: 'sm' }),
    box(
      { flex: 1 },
      strong(title, { color: isMissing ? 'white' : 'grey01_black04' }),
      ...(words ? [note(words, { variant: 'label2' })] : []),
    ),
    ...(isOpen ? [node('icon', { name: 'right_triangle_arrow_grey', size: 'xs' })] : []),
  );
}

const COUNTS = ['', 'One step', 'Two steps', 'Three steps', 'Four steps'];
export const stepsLeft = (account: Account) => `${COUNTS[missingSteps(account).length]} left`;

/** All steps: which are done, which are missing, and why. */
export function stepList(account: Account): TypedNode {
  const missing = missingSteps(account);
  const identity = identityOf(account);
  const all: readonly Step[] = [
    identity.isRecheckDue ? 'recheck' : 'identity',
    'declaration',
    'email',
    'bank',
  ];
  return tile(...all.map((step) => stepRow(step, missing.includes(step), identity)));
}

/** The card at the top of the home of a user who may not trade yet. It lists the steps, and opens the next one. */
export function stepsToTrade(account: Account): TypedNode {
  const missing = missingSteps(account);
  const isNew = missing.length === 4;
  const praise = missing.length === 3 ? 'A good start' : 'Almost there';
  return node(
    'userInvestmentInfo',
    {
      variant: 'new',
      title: isNew ? 'Invest in minutes' : [praise, account.firstName].filter(Boolean).join(', '),
      description: isNew ? 'Four steps to your first investment' : stepsLeft(account),
    },
    stepList(account),
    toNextStep(account),
  );
}
