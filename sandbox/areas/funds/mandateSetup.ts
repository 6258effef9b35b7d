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
const ends = ['SUCCESS', 'FAILURE', 'PENDING'].map((status) => ({
  key: status,
  pageName: RESULT,
  params: { status },
}));

const setupButton = (onClick: ActionRequest, look: object = {}) =>
  called(
    'setupAutopayButton_main',
    button('Set up auto-pay', onClick, { extraData: ends, logServiceEvent: events, ...look }),
  );

const about = (account: Account): readonly TypedNode[] => [
  section(
    'Your bank pays for your SIPs',
    note('You never miss a day, and you need not pay by hand.'),
    facts(account),
  ),
  note('You agree on the page of your bank, where you can also end it at any time.'),
];

const RUNNING = 'mfMandateButtonLoading';

/**
 * With the registrar, the page of the bank opens at once. The app takes along a plan that the mandate is to pay,
 * because it begins only after that.
 */
export const direct = ({ params = {} }: { params?: WantedPlan }, caller: Caller): PageAnswer =>
  asking(
    'Set up auto-pay',
    'setupAutopayConfirmExitBottomsheet_main',
    {
      entry: 'setupAutopayConfirmExitBottomsheet',
      title: 'Leave without auto-pay?',
      words: 'Then you pay for your SIPs by hand.',
      stay: 'Set up auto-pay',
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
      'Set up auto-pay',
      ...about(signedIn(caller)),
      called(
        'setupAutopayBottomsheetContainer_main',
        node(
          'bottomSheet',
          { keepOpenOnAppStateChange: true },
          box(
            { gap: 12 },
            text('We ask your bank', { variant: 'header3', weight: 700, textAlign: 'center' }),
            called(
              'setupAutopayBottomsheetCardTimerCardContainer',
              box({ alignItems: 'center', py: 'sm' }, node('text', { variant: 'header1', weight: 800 })),
            ),
            small('The page of your bank opens in a few seconds.'),
            called('setupAutopayBottomsheetCancelBtn', button('Not now', byApp, { variant: 'secondary' })),
          ),
        ),
      ),
    ),
    setupButton(byApp),
  );
