/*
 * Shows how far the user's accounts for crypto, funds and deposits are, one tab for each. The
 * crypto tab gets its finished rows at once, while the other two are sent as placeholders that the
 * app fills from the operations below. For those, the state of the account is turned into a list
 * of steps, and `progress` turns any such list into a percentage, a label and the looks of the
 * steps. The card that invites to a fund account counts the same fund steps, so it agrees with the
 * tab.
 */
import { backArrow, box, fed, node, note, text } from '@/core/nodes';
import { headerRow, open, placeholder, tile } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { depositorOf } from '../../world/depositors';
import { identityOf, isIdentified, type Progress } from '../../world/identity';
import { toHome } from '../portfolio/classes';
import { lookOf, stepRows } from './steps';

/**
 * One step in the form that `lookOf` can draw. `progress` counts it as done only when its state is
 * PASS.
 */
interface Step {
  title: string;
  state: Progress;
  onClick: ReturnType<typeof open>;
}

/** The steps to an account for funds. The app itself knows which page comes next. */
function fundSteps(account: Account): readonly Step[] {
  // The identity is checked once for the user, while the other four states belong to the fund
  // account alone. That is why only the identity step has a page of its own to open.
  const { check, funds } = identityOf(account);
  const onClick = open('MF_PROCEED');
  return [
    { title: 'Identity', state: check, onClick: open('KYC_MAIN') },
    { title: 'About you', state: funds.details, onClick },
    { title: 'Nominee', state: funds.nominee, onClick },
    { title: 'Bank account', state: funds.bank, onClick },
    { title: 'Signature', state: funds.signature, onClick },
  ];
}

/** What a first deposit asks for. All but the identity is a part of the order. */
function depositSteps(account: Account): readonly Step[] {
  // A deposit knows only done or not done, so `stateOf` maps a boolean to the two matching states.
  // These steps can never show as under review or rejected.
  const { hasDeclared, bank } = depositorOf(account);
  const onClick = toHome('FIXED_DEPOSIT', false);
  const stateOf = (isDone: boolean) => (isDone ? 'PASS' : 'NOT_STARTED');
  return [
    { title: 'Identity', state: stateOf(isIdentified(account)), onClick: open('KYC_MAIN') },
    { title: 'About you', state: stateOf(!!hasDeclared), onClick },
    { title: 'Bank account', state: stateOf(!!bank), onClick },
  ];
}

/** How far the steps are. The app fills the nodes of `stepsOf` with this. */
function progress(steps: readonly Step[]) {
  // Two of five fund steps give 40 percent and "2 of 5 steps done"; one of three deposit steps
  // gives 33 after rounding. Both callers pass lists of fixed length, so the division is never by
  // zero.
  const done = steps.filter(({ state }) => state === 'PASS').length;
  return {
    completedPercentage: Math.round((100 * done) / steps.length),
    completedPercentageLabel: `${done} of ${steps.length} steps done`,
    steps: steps.map(lookOf),
  };
}

function stepsOf(product: 'mf' | 'fd') {
  // The `as const` keeps the two possible names as literal types instead of a plain string. The
  // product is the prefix, as in `mf_kyc_verification_page_main`.
  const hook = `${product}_kyc_verification_page_main` as const;
  const card = tile(text('--', { variant: 'header2', weight: 800 }), note('We could not load your progress'));
  const list = box(
    { gap: 12, subComponentDetails: node('verificationCard', { title: '' }) },
    placeholder(72),
    placeholder(72),
    placeholder(72),
  );
  // Both nodes are fed by the same hook, so one answer fills the percentage and the list. The
  // identifier comes after the spread so that it wins over one that `fed` may have set, and the
  // two nodes stay distinct.
  return [
    { ...fed(hook, card), componentIdentifier: `${product}_kyc_percentage_card_main` },
    fed(hook, list),
  ];
}

/**
 * A step under review is not enough here: each of the five must be PASS.
 */
export const hasFundAccount = (account: Account) => fundSteps(account).every(({ state }) => state === 'PASS');

/** Invites the user to open an account for funds, or to continue with that. */
export const fundAccountCard = fed(
  'mf_kyc_verification_card',
  box({ width: '100%', subComponentDetails: node('verificationCard', { title: '' }) }, placeholder(72)),
);

const PAGE = 'ACCOUNTS';

function fundCard(account: Account) {
  const steps = fundSteps(account);
  // Steps under review or rejected count as missing too. With all five missing the card invites to
  // open the account; with one missing it says "One step left".
  const missing = steps.filter(({ state }) => state !== 'PASS').length;
  return {
    title: missing === steps.length ? 'Open a mutual fund account' : 'Continue with your mutual fund account',
    subTitle: missing === 1 ? 'One step left' : `${missing} steps left`,
    icon: 'mutual_funds_white',
    iconRight: 'right_triangle_arrow_white',
    actions: { onClick: open('DYNAMIC', { pageName: PAGE, tab: 'mf' }) },
  };
}

/**
 * Each `type` must equal a key of `bodyItems` in `accounts`, since that is how a tab finds its
 * body.
 */
const TABS = [
  { type: 'crypto', label: 'Crypto' },
  { type: 'mf', label: 'Funds' },
  { type: 'fd', label: 'Deposits' },
] as const;

/** The link to the help, which differs for each tab. */
const help = fed('userVerificationFormHelp_main', {
  type: 'icon',
  attributes: {
    name: 'support_white',
    accessibilityLabel: 'Help',
    isPadding: true,
    actions: {
      onClick: open('SUPPORT'),
      mfOnClick: open('SUPPORT', { asset: 'MF' }),
      fdOnClick: open('SUPPORT', { asset: 'FD' }),
    },
  },
});

/** How far each of the user's accounts is. */
function accounts({ params = {} }: { params?: { tab?: string } }, caller: Caller): PageAnswer {
  // The header and the body both get this value, so they start on the same tab. Without a tab in
  // the request that is crypto.
  const chosen = { defaultTabType: params.tab ?? 'crypto' };
  // Only the crypto rows need the signed-in user here. The other bodies hold nothing personal
  // until their operations are asked.
  const bodyItems = {
    crypto: [box({ gap: 12, py: 'sm' }, ...stepRows(signedIn(caller)))],
    mf: [box({ gap: 12, py: 'sm' }, ...stepsOf('mf'))],
    fd: [box({ gap: 12, py: 'sm' }, ...stepsOf('fd'))],
  };
  return {
    pageAttributes: { stickyHeaderIndex: 1, topPadding: 'xs' },
    components: [
      headerRow(
        backArrow,
        box({ flex: 1 }, text('Your accounts', { variant: 'title1', weight: 700, renderAs: 'h1' })),
        help,
      ),
      node('dynamicTabHeader', { tabs: TABS, ...chosen }),
      node('dynamicTabBody', { bodyItems, ...chosen }),
    ],
  };
}

export const status: Area = {
  operations: {
    getFDKycStatusPage: (_, caller) => progress(depositSteps(signedIn(caller))),
    getMFKycStatusPageV2: (_, caller) => progress(fundSteps(signedIn(caller))),
    getMFUserVerificationCard: (_, caller) => fundCard(signedIn(caller)),
  },
  pages: { [PAGE]: accounts },
};
