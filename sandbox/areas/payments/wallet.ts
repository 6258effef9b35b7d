import type { Page } from '@/core/layout';
import { box, button, fed, note, text } from '@/core/nodes';
import { amountField, chosenBy, live, pill, pills, row, section, set, strong, tile } from '../../parts';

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

const amount = {
  ...fed(
    'form_textInput_main',
    amountField({
      isValueFormatted: true,
      actions: {
        onChange: {
          name: 'onInputChangeV2',
          params: {
            inputType: 'number',
            stateIdentifier: AMOUNT,
            shouldNotUseAvoidKeyboardInput: true,
            currencyFormatting: { precision: 2 },
            validations: { min: 100, max: 100000, ...limits, ...complaints },
          },
        },
      },
    }),
  ),
  stateIdentifier: AMOUNT,
};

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

/** Off until there is an amount without a complaint. */
const whenAmountIsFine = (node: Page) =>
  fed('updateAttributes_main', node, {
    condition: { identifiers: [AMOUNT], success: { disabled: false }, failure: { disabled: true } },
  });

const payment = fed(
  'updateSubcomponent_main',
  {
    ...tile(
      row(strong('Your bank is being asked'), note('Stay on this page')),
      fed('genericProgressBarContainer_main', {
        ...box({}, { type: 'progressBar', attributes: { progressPercentage: 0, height: 4 } }),
      }),
      fed(
        'usePollingWithTimeout',
        { type: 'fragment' },
        {
          query: 'getPaymentProgress',
          identifiers: { amount: AMOUNT },
          pollInterval: 600,
          startOnRender: true,
          timeout: 20000,
          timeoutFunctionName: 'handleShowToast',
          timeoutNavigationParams: { params: { toastType: 'error', message: 'Your bank does not answer' } },
        },
      ),
    ),
    uid: 'payment',
  },
  { stateKey: 'wallet_isPaying' },
);

const addMoney = section(
  'Add money',
  tile(
    amount,
    live(`${AMOUNT}.error`, { variant: 'label2', color: 'error' }),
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
    whenAmountIsFine(button('Pay from my bank', set({ wallet_isPaying: true }))),
    whenAmountIsFine(
      button(
        'Pay by UPI',
        {
          name: 'handleIEUPIPaymentIntent',
          params: { title: 'UPI', webURL: 'https://pay.example', stateIdentifiers: { amount: AMOUNT } },
        },
        { variant: 'secondary' },
      ),
    ),
    fed('useKeyboard', { type: 'fragment' }, { keyboardVisibleStateKey: 'wallet_isTyping' }),
  ),
  payment,
  {
    ...fed('updateChildrenContent_main', box({ gap: 8 }, note('Payments of this visit appear here.'))),
    stateIdentifier: 'wallet_payments',
    stateType: 'array',
  },
);

const share = (label: string) =>
  chosenBy('activePill', label, pill(label, { name: 'onPillClickWithdrawal', params: {} }));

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
      stateIdentifier: 'inputValue',
    },
    pills(share('25%'), share('50%'), share('100%')),
    row(note('Tax at the source'), worked('ie_trade_assetCard_main', 'inputValue', '/ 100')),
    row(note('It arrives within'), {
      ...fed('componentState_main', strong('…')),
      stateIdentifier: 'wallet_wait',
    }),
    fed('usePolling', { type: 'fragment' }, { query: 'getBankWait', startOnRender: true }),
    fed('updateAttributes_main', button('Withdraw', { name: 'onWithdrawClick' }), {
      condition: { identifiers: ['inputValue'], success: { disabled: false }, failure: { disabled: true } },
    }),
  ),
);

const confirmation = fed(
  'updateAttributes_main',
  {
    type: 'bottomSheet',
    uid: 'confirmation',
    attributes: { actions: { onClose: { name: 'onBottomSheetClose' } } },
    subComponents: [
      text('Withdraw to HDFC Bank ··4821?', { variant: 'header4', weight: 700, mb: 'sm' }),
      row(
        note('You get'),
        fed('updateAttributes_main', strong('₹0'), {
          mapper: { text: { functionName: 'formatCurrency', params: 'inputValue' } },
        }),
      ),
      box({ pt: 'sm' }, button('Confirm', { name: 'onConfirmWithdraw' })),
    ],
  },
  { mapper: { isVisible: 'isVisible' } },
);

export const wallet: readonly Page[] = [addMoney, withdraw, confirmation];

export const walletState = {
  [AMOUNT]: { value: '', error: '' },
  wallet_least: '₹100',
  wallet_most: '₹1,00,000',
  wallet_isPaying: false,
  wallet_payments: [],
  inputValue: '',
  activePill: '',
  isVisible: false,
};
