import type { Page } from '@/core/layout';
import { box, button, fed, node, note, text } from '@/core/nodes';
import {
  all,
  amountField,
  checkedAmount,
  choice,
  keyed,
  pill,
  pills,
  row,
  section,
  set,
  strong,
  tile,
  whenAmountIsFine,
} from '../../parts';

export const AMOUNT = 'wallet_amount_textInput_main';
const limits = { min_state_indentifier: 'wallet_least', max_state_indentifier: 'wallet_most' };
const complaints = {
  minErrorMessage: 'Add ₹100 or more',
  maxErrorMessage: 'You can add ₹1,00,000 a day',
};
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

/** What becomes of the amount in an entry, in rupees. */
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

const payment = fed(
  'updateSubcomponent_main',
  keyed(
    'payment',
    tile(
      row(strong('Your bank is being asked'), note('Stay on this page')),
      fed(
        'genericProgressBarContainer_main',
        box({}, node('progressBar', { progressPercentage: 0, height: 4 })),
      ),
      fed('usePollingWithTimeout', node('fragment'), {
        query: 'getPaymentProgress',
        identifiers: { amount: AMOUNT },
        pollInterval: 600,
        startOnRender: true,
        timeout: 20000,
        timeoutFunctionName: 'handleShowToast',
        timeoutNavigationParams: { params: { toastType: 'error', message: 'Your bank does not answer' } },
      }),
    ),
  ),
  { stateKey: 'wallet_isPaying' },
);

const addMoney = section(
  'Add money',
  tile(
    checkedAmount(AMOUNT, { min: 100, max: 100_000, ...limits, ...complaints }),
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
    row(note('Every month, that makes a year'), worked('expression_main', AMOUNT, '* 12')),
    whenAmountIsFine(AMOUNT, button('Pay from my bank', set({ wallet_isPaying: true }))),
    whenAmountIsFine(
      AMOUNT,
      button(
        'Pay by UPI',
        {
          name: 'handleIEUPIPaymentIntent',
          params: { title: 'UPI', webURL: 'https://pay.example', stateIdentifiers: { amount: AMOUNT } },
        },
        { variant: 'secondary' },
      ),
    ),
    fed('useKeyboard', node('fragment'), { keyboardVisibleStateKey: 'wallet_isTyping' }),
  ),
  payment,
  {
    ...fed('updateChildrenContent_main', box({ gap: 8 }, note('Payments of this visit appear here.'))),
    stateIdentifier: 'wallet_payments',
    stateType: 'array',
  },
);

const WITHDRAWN = 'inputValue';
const share = (label: string) =>
  choice('activePill', label, label, { name: 'onPillClickWithdrawal', params: {} });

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
    pills(share('25%'), share('50%'), share('100%')),
    row(note('You get'), worked('ie_trade_assetCard_main', WITHDRAWN, '')),
    row(note('It arrives within'), {
      ...fed('componentState_main', strong('…')),
      stateIdentifier: 'wallet_wait',
    }),
    fed('usePolling', node('fragment'), { query: 'getBankWait', startOnRender: true }),
    whenAmountIsFine(WITHDRAWN, button('Withdraw', { name: 'onWithdrawClick' })),
  ),
);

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
      button(
        'Confirm',
        all(
          { name: 'onBottomSheetClose' },
          {
            name: 'callAPI',
            params: {
              queries: [
                { name: 'withdraw', type: 'mutation', variables: { identifiers: { amount: WITHDRAWN } } },
              ],
            },
          },
        ),
      ),
    ),
  ),
  { mapper: { isVisible: 'isVisible' } },
);

export const wallet: readonly Page[] = [addMoney, withdraw, confirmation];

export const walletState = {
  [AMOUNT]: { value: '', error: '' },
  wallet_least: '₹100',
  wallet_most: '₹1,00,000',
  wallet_isPaying: false,
  wallet_payments: [],
  [WITHDRAWN]: '',
  activePill: '',
  isVisible: false,
};
