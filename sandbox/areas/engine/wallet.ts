/*
 * Lays out how money is added and withdrawn; the nodes name hooks and actions, and state entries
 * connect them. For a deposit, the amount goes out with the mutation payIn, and while
 * wallet_isPaying is set a tile polls for progress. For a withdrawal, the Withdraw button comes
 * first, and the mutation is sent from the confirmation sheet. A page that shows these nodes also
 * needs walletState among its initial state.
 */
import type { ActionRequest, TypedNode } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import {
  all,
  amountField,
  byAmount,
  checkedAmount,
  choice,
  keyed,
  naming,
  pill,
  pills,
  row,
  section,
  spending,
  strong,
  tile,
  whenAmountIsFine,
} from '../../parts';
import { rupees } from '../../world/market';

/**
 * This entry holds an object with value and error, so the fee query reads the path that ends in
 * ".value". Answers that empty the field have to set both parts.
 */
export const AMOUNT = 'wallet_amount_textInput_main';
/**
 * Both limits are themselves allowed: the deposit operation refuses only sums below 100 or above
 * 100,000.
 */
export const LEAST = 100;
export const MOST = 100_000;
/**
 * These are names of state entries, not numbers. walletState has to fill both, or the field and
 * the pills have no limits to look up.
 */
const limits = { min_state_indentifier: 'wallet_least', max_state_indentifier: 'wallet_most' };
const complaints = {
  minErrorMessage: `Add ${rupees(LEAST, 0)} or more`,
  maxErrorMessage: `You can add ${rupees(MOST, 0)} a day`,
};
/**
 * The meaning of the value depends on the type: with ADDITION it is rupees, with PERCENTAGE a
 * share of the entry wallet_most. There, 50 means half of 100,000, which is 50,000.
 */
const amountPill = (label: string, actionType: string, value: number) =>
  pill(label, {
    name: 'handleDepositWithdrawPillClick',
    params: {
      stateIdentifier: AMOUNT,
      actionType,
      value,
      valueIdentifier: 'wallet_most',
      ...limits,
      ...complaints,
    },
  });

/** Sends the amount that the entry holds when the user presses. */
const send = (name: string, amount: string): ActionRequest => ({
  name: 'callAPI',
  params: { queries: [{ name, type: 'mutation', variables: { identifiers: { amount } } }] },
});

/** Shows the result of a calculation with the amount in an entry, in rupees. */
const worked = (hook: 'expression_main' | 'ie_trade_assetCard_main', entry: string, what: string) =>
  fed(
    hook,
    strong('–', {
      expression: `parseFloat("${entry}_exp") ${what}`,
      expressionKey: 'text',
      applyFormatting: true,
      currencyFormatter: true,
    }),
  );

/**
 * The poller sits inside the tile and starts on render, so setting wallet_isPaying starts the
 * polling too. At one poll every 600 ms, the four steps of 25 percent take about 2.4 seconds, far
 * below the timeout of 20 seconds. The last answer sets the entry to false.
 */
const payment = fed(
  'updateSubcomponent_main',
  keyed(
    'payment',
    tile(
      row(strong('Checking with your bank'), note('Stay on this page')),
      fed(
        'genericProgressBarContainer_main',
        box({}, node('progressBar', { progressPercentage: 0, height: 4 })),
      ),
      fed('usePollingWithTimeout', node('fragment'), {
        query: 'getPaymentProgress',
        pollInterval: 600,
        startOnRender: true,
        timeout: 20000,
        timeoutFunctionName: 'handleShowToast',
        timeoutNavigationParams: { params: { toastType: 'error', message: 'Your bank is not responding' } },
      }),
    ),
  ),
  { stateKey: 'wallet_isPaying' },
);

/**
 * The list at the end starts empty. The final answer of the polling fills wallet_payments with
 * finished tiles, so their look is decided there and not here.
 */
const addMoney = section(
  'Deposit',
  tile(
    checkedAmount(AMOUNT, { min: LEAST, max: MOST, ...limits, ...complaints }),
    pills(
      amountPill('+ ₹500', 'ADDITION', 500),
      amountPill('+ ₹5,000', 'ADDITION', 5000),
      amountPill('Half of the limit', 'PERCENTAGE', 50),
    ),
    row(
      note('Fee'),
      fed('dynamic_component_state_main', strong('–'), {
        query: 'getPaymentFee',
        identifiers: { amount: `componentState.${AMOUNT}.value` },
      }),
    ),
    row(note('If added every month, in a year'), worked('expression_main', AMOUNT, '* 12')),
    ...spending(AMOUNT, 'Pay from my bank', send('payIn', AMOUNT)),
    fed('useKeyboard', node('fragment'), { keyboardVisibleStateKey: 'wallet_isTyping' }),
  ),
  payment,
  {
    ...fed('updateChildrenContent_main', box({ gap: 8 }, note('Payments of this visit appear here.'))),
    stateIdentifier: 'wallet_payments',
    stateType: 'array',
  },
);

/**
 * Unlike AMOUNT, this entry holds the plain amount. The withdrawal actions are given no entry
 * names, so inputValue, activePill and isVisible cannot be renamed here alone.
 */
const WITHDRAWN = 'inputValue';
/**
 * The path of the user's free balance, which walletState does not supply. The warning and the
 * Withdraw button both measure the amount against it.
 */
const BALANCE = 'portfolioData.portfolio_summary.inr_free_balance';
const share = (label: string) =>
  choice('activePill', label, label, { name: 'onPillClickWithdrawal', params: {} });

/**
 * The warning is hidden by a negated comparison for the sake of an empty field: parseFloat then
 * gives NaN, "greater than" is false, and the note stays hidden. With a balance of 500, an amount
 * of 500 hides it and 501 shows it.
 */
const withdraw = section(
  'Withdraw',
  tile(
    {
      ...fed(
        'form_textInput_main',
        amountField({
          isValueFormatted: true,
          placeholder: 'Amount to withdraw',
          actions: { onChange: { name: 'onWithdrawalInputChange' } },
        }),
      ),
      stateIdentifier: WITHDRAWN,
    },
    byAmount(WITHDRAWN, note('Your balance is too low', { color: 'error', isHide: true }), BALANCE, {
      isHide: '!(parseFloat(amount) > parseFloat(most))',
    }),
    pills(share('25%'), share('50%'), share('100%')),
    row(note('You get'), worked('ie_trade_assetCard_main', WITHDRAWN, '')),
    row(note('It reaches your bank within'), {
      ...fed('componentState_main', strong('…')),
      stateIdentifier: 'wallet_wait',
    }),
    fed('usePolling', node('fragment'), { query: 'getBankWait', startOnRender: true }),
    whenAmountIsFine(WITHDRAWN, button('Withdraw', { name: 'onWithdrawClick' }), BALANCE),
  ),
);

/**
 * The Withdraw button of the section sends no mutation itself. It is the button in this sheet that
 * closes the sheet and sends the amount.
 */
const confirmation = fed(
  'updateAttributes_main',
  node(
    'bottomSheet',
    { actions: { onClose: { name: 'onBottomSheetClose' } } },
    text('Withdraw to HDFC Bank ··4821?', { variant: 'header4', weight: 700, mb: 'sm' }),
    row(
      note('You get'),
      fed('updateAttributes_main', strong('₹0'), {
        mapper: { text: { functionName: 'formatCurrency', params: WITHDRAWN } },
      }),
    ),
    box(
      { pt: 'sm' },
      naming(WITHDRAWN, 'Withdraw', all({ name: 'onBottomSheetClose' }, send('withdraw', WITHDRAWN))),
    ),
  ),
  { mapper: { isVisible: 'isVisible' } },
);

export const wallet: readonly TypedNode[] = [addMoney, withdraw, confirmation];

/**
 * wallet_wait has no start value, so the row shows its "…" until getBankWait has answered.
 */
export const walletState = {
  [AMOUNT]: { value: '', error: '' },
  wallet_least: LEAST,
  wallet_most: MOST,
  wallet_isPaying: false,
  wallet_payments: [],
  [WITHDRAWN]: '',
  activePill: '',
  isVisible: false,
};
