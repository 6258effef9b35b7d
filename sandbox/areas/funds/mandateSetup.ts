/*
 * Builds the two pages on which a user sets up autopay. Both share the explanation and the button,
 * and differ in what follows a press: on one the button sets a flag in the page's state and may
 * carry a plan, on the other its action is a placeholder beside a sheet with a countdown. No
 * mandate is created here; the pages only describe the step and name the parts that the app looks
 * for.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { page, section, set, withFooter } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import type { WantedPlan } from './mandateOrder';
import { asking, called, facts, RESULT, small } from './mandateParts';

const event = (name: string) => ({ name, tenant: 'mutual_fund' });
const events = {
  setupAutopayClicked: event('Setup Autopay Clicked'),
  mandateIDcreationTriggered: event('Mandate ID Creation Triggered'),
  autopaySubmittedBE: event('Autopay Submitted'),
};
/**
 * Each status leads to the same page and differs only in its parameter: "FAILURE" becomes a key
 * with that name and the parameters { status: 'FAILURE' }.
 */
const ends = ['SUCCESS', 'FAILURE', 'PENDING'].map((status) => ({
  key: status,
  pageName: RESULT,
  params: { status },
}));

/**
 * The look is spread last, so it can add attributes or replace the shared ones. The direct page
 * uses this for its loading state and, only when paymentFlow is exactly false, for the plan; in
 * other cases a false value is spread, which adds nothing.
 */
const setupButton = (onClick: ActionRequest, look: object = {}) =>
  called(
    'setupAutopayButton_main',
    button('Set up autopay', onClick, { extraData: ends, logServiceEvent: events, ...look }),
  );

const about = (account: Account): readonly TypedNode[] => [
  section('Never miss a SIP', note('Your bank pays each instalment on its due date.'), facts(account)),
  note('You approve it with your bank, and can cancel it there at any time.'),
];

/**
 * The press sets this key and the button's isLoading reads it, so both must use the same name.
 */
const RUNNING = 'mfMandateButtonLoading';

/**
 * With the registrar, the page of the bank opens at once. The app takes along a plan that the mandate is to pay,
 * because it begins only after that.
 */
export const direct = ({ params = {} }: { params?: WantedPlan }, caller: Caller): PageAnswer =>
  asking(
    'Set up autopay',
    'setupAutopayConfirmExitBottomsheet_main',
    {
      entry: 'setupAutopayConfirmExitBottomsheet',
      title: 'Leave without autopay?',
      words: 'You will have to pay each SIP instalment yourself.',
      stay: 'Set up autopay',
    },
    ...about(signedIn(caller)),
    fed(
      'math_expression_main',
      setupButton(set({ [RUNNING]: true }), {
        updateProps: { isLoading: RUNNING },
        ...(params.paymentFlow === false && { extraParams: { plan: params } }),
      }),
    ),
  );

// only a placeholder: the app replaces this action by its own
const byApp = { name: 'closeBottomSheet' } as const;

/** With the exchange, the page of the bank opens after a countdown of a few seconds. */
export const byCountdown = (_: unknown, caller: Caller): PageAnswer =>
  withFooter(
    page(
      'Set up autopay',
      ...about(signedIn(caller)),
      called(
        'setupAutopayBottomsheetContainer_main',
        node(
          'bottomSheet',
          { keepOpenOnAppStateChange: true },
          box(
            { gap: 12 },
            text('Checking with your bank', { variant: 'header3', weight: 700, textAlign: 'center' }),
            called(
              'setupAutopayBottomsheetCardTimerCardContainer',
              box({ alignItems: 'center', py: 'sm' }, node('text', { variant: 'header1', weight: 800 })),
            ),
            small('Your bank’s page opens in a few seconds.'),
            called('setupAutopayBottomsheetCancelBtn', button('Not now', byApp, { variant: 'secondary' })),
          ),
        ),
      ),
    ),
    setupButton(byApp),
  );
