/*
 * Builds the list of steps a user must pass before a trade, and the page that shows it. The state
 * of the identity and the missing steps become cards, the cards become rows through `lookOf`, and
 * the first card that can be acted on supplies the button at the bottom. The order of the cards is
 * therefore also the order in which the user is led through them. `lookOf` and `stepRows` are
 * shared with the page of all accounts, so a step looks the same in both places.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, node, note, text } from '@/core/nodes';
import { keyed, link, open, outcome, page, tile, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { type Identity, identityOf, missingSteps, type Progress } from '../../world/identity';
import { reachedGoal } from './identityFirst';
import { flawOf, isTooEarly, MARKS, TOO_EARLY, WAYS, wayOf } from './missing';

/**
 * What the page needs to know of one step. `lookOf` draws it, and `invitation` serves only the
 * button at the bottom.
 */
interface Card {
  title: string;
  state: Progress;
  /** Another step comes first. */
  isTooEarly?: boolean;
  /** Why it was refused. */
  flaw?: string | undefined;
  /** What the button under all steps says, when this one comes next. */
  invitation: string;
  onClick: ActionRequest;
}

const start = (activeFlowType: 'Express' | 'Manual') =>
  ({ name: 'startManualKyc', params: { activeFlowType } }) as const;
const AGAIN = 'We could not read it. Please take another photo';

/**
 * What the chosen way asks for, one by one. A user who has not chosen a way yet, or has to start again, does that
 * first.
 */
function identityCards(identity: Identity): readonly Card[] {
  // The cards depend on three questions in this order: whether a recheck is due, whether a way is
  // chosen or the check has passed, and which way it is.
  const { flow, basic, express, pan, document, check, isRecheckDue, hasPanMismatch } = identity;
  const { title, invitation, page: choice } = WAYS[isRecheckDue ? 'recheck' : 'identity'];
  const whole = { title, invitation, onClick: open(choice) };
  // A due recheck hides everything else, even a check that has passed, and shows as a single step
  // still to do.
  if (isRecheckDue) return [{ ...whole, state: 'NOT_STARTED' }];
  // Without a chosen way there are no details to list, and after a pass they no longer matter. One
  // card then stands for the whole check and carries its state.
  if (!flow || check === 'PASS') return [{ ...whole, state: check }];
  const details = {
    title: 'Name, date of birth and PAN',
    state: basic,
    invitation: 'Tell us about you',
    onClick: start(flow),
  };
  if (flow === 'Express') {
    // The reason is set whatever the state is, because `lookOf` shows it only for a FAIL. The same
    // holds for `AGAIN` below.
    const flaw = hasPanMismatch ? 'It does not match your PAN' : 'We could not verify it';
    const aadhaar = { title: 'Aadhaar', state: express, flaw, invitation: 'Share your Aadhaar' };
    // After a refusal the user goes back to the choice of a way; otherwise a press continues the
    // way already chosen.
    return [details, { ...aadhaar, onClick: express === 'FAIL' ? open(choice) : start(flow) }];
  }
  return [
    details,
    {
      title: 'PAN card',
      state: pan,
      flaw: AGAIN,
      invitation: 'Take a photo of your PAN card',
      onClick: open('KYC_INTRO', { selectedDoc: 'PAN Card' }),
    },
    {
      title: 'Passport, Voter ID or Aadhaar card',
      state: document,
      flaw: AGAIN,
      invitation: 'Take a photo of your document',
      onClick: open('KYC_ID_CARDS_INTRO'),
    },
  ];
}

/** All steps that a trade needs. */
function cardsOf(account: Account): readonly Card[] {
  const identity = identityOf(account);
  // A step that is absent from this list counts as PASS below, so the list decides what is done
  // and `identity` only adds the details.
  const missing = missingSteps(account);
  const others = (['declaration', 'email', 'bank'] as const).map((step): Card => {
    const { title, invitation, page: to, params } = wayOf(step, identity);
    // Only the bank account has a check of its own. If it is missing with a check of PROCESSING,
    // the row says "Under review"; with no bank account yet the expression falls through to
    // NOT_STARTED.
    const state = !missing.includes(step)
      ? 'PASS'
      : (step === 'bank' && identity.bank?.check) || 'NOT_STARTED';
    return {
      title,
      invitation,
      state,
      isTooEarly: isTooEarly(step, identity),
      flaw: flawOf(step, identity),
      onClick: open(to, params),
    };
  });
  // The identity comes first, since `status` takes the first open card as the next step.
  return [...identityCards(identity), ...others];
}

const WORDS = {
  PASS: 'Done',
  PROCESSING: 'Under review',
  NOT_STARTED: 'To do',
  FAIL: 'Rejected',
} as const;
const markOf = { PASS: 'done', PROCESSING: 'underReview', NOT_STARTED: 'missing', FAIL: 'refused' } as const;

/**
 * A rejected step counts as missing, because the user has to act again. One under review does not,
 * as there is nothing to do but wait.
 */
const isMissing = ({ state }: Pick<Card, 'state'>) => state === 'NOT_STARTED' || state === 'FAIL';
/**
 * A step can be missing and still not open, when another has to come first. `lookOf` then shows
 * `TOO_EARLY` and leaves out the arrow and the press.
 */
const isOpen = (card: Pick<Card, 'state' | 'isTooEarly'>) => !card.isTooEarly && isMissing(card);

/** The look of one step. While it is missing, a press opens it. */
export const lookOf = (card: Pick<Card, 'title' | 'state' | 'isTooEarly' | 'flaw' | 'onClick'>) => ({
  title: card.title,
  subTitle:
    card.isTooEarly && isMissing(card)
      ? TOO_EARLY
      : (card.state === 'FAIL' && card.flaw) || WORDS[card.state],
  icon: MARKS[markOf[card.state]].name,
  ...(isOpen(card) && {
    iconRight: 'right_triangle_arrow_white' as const,
    actions: { onClick: card.onClick },
  }),
});

/**
 * The title is also the key of the row, so two cards on one page must not share a title.
 */
const row = (card: Card): TypedNode => keyed(card.title, node('verificationCard', lookOf(card)));

/** The steps of the identity check as a part of a page. */
export const stepRows = (account: Account) => cardsOf(account).map(row);

const leave = { name: 'digioStatusScreenBackAction' } as const;

const otherAccounts = tile(
  link(
    'mutual_funds',
    'Mutual fund and deposit accounts',
    open('DYNAMIC', { pageName: 'ACCOUNTS', tab: 'mf' }),
  ),
);

/** How far the user is, and the way to each step that is missing. */
function status(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const cards = cardsOf(account);
  // Steps that are done, under review or too early are passed over. This is undefined when all is
  // done, but also when the user can only wait.
  const next = cards.find(isOpen);
  const isDone = cards.every(({ state }) => state === 'PASS');
  const goal = reachedGoal(account);
  // If the user came with a goal that is now reached, the goal takes the primary button and the
  // next step becomes secondary.
  const toNext =
    next &&
    keyed(next.title, button(next.invitation, next.onClick, { variant: goal ? 'secondary' : 'primary' }));
  // There are three cases: all done, something to do, or only waiting. In the last one the outlook
  // follows the heading, which is why its bottom margin is small.
  const head = isDone
    ? outcome('You can trade now', note('Your account is ready.', { mb: 'lg' }))
    : text(next ? 'Your progress' : 'Under review', {
        variant: 'header3',
        weight: 800,
        mt: 'xs',
        mb: next ? 'lg' : 'xs',
      });
  // This is shown only when no step is open, so a step that is NOT_STARTED here must be one that
  // is too early. With the identity under review and the bank account still to come, the first
  // text applies; with the bank account itself under review and nothing left to start, the second.
  const outlook = cards.some(({ state }) => state === 'NOT_STARTED')
    ? 'This can take a day. Then add your bank account, and you can trade.'
    : 'This can take a day. You can trade as soon as it is done.';
  return withFooter(
    page(
      'Verify your identity',
      head,
      ...(isDone || next ? [] : [note(outlook, { mb: 'lg' })]),
      box({ gap: 12, pb: 'lg' }, ...cards.map(row)),
      ...(account.hasFunds ? [otherAccounts] : []),
    ),
    goal
      ? box({ gap: 8 }, button(goal.title, goal.onClick), ...(toNext ? [toNext] : []))
      : (toNext ?? button('Done', leave)),
  );
}

/**
 * Both names lead to the same page.
 */
export const steps: Area = {
  pages: { getDigioKycStatusV3: status, getKYCUserSpecificLayoutV3: status },
};
