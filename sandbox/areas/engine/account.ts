/*
 * Lays out five sections about a user's account, each pairing inputs with texts or buttons that
 * react through shared state entries. Inputs write to an entry, and nodes wrapped in `fed` or
 * `live` name the same entry to show it or to switch a button on. `accountState` holds the
 * starting values, so it has to be loaded together with `account`. The bank form leads to
 * `linkedPage`, a page of its own, which receives the chosen bank and kind as parameters and moves
 * on after 2000 ms, the same time that its progress bar takes.
 */
import type { Page } from '@/core/layout';
import { button, fed, note } from '@/core/nodes';
import {
  chosenBy,
  header,
  live,
  outcome,
  pill,
  pills,
  row,
  section,
  set,
  stored,
  strong,
  tile,
} from '../../parts';

/**
 * The entry is an object with `value` and `error`, which is why the message below the input reads
 * `account_ifsc_textInput_main.error`.
 */
const CODE = 'account_ifsc_textInput_main';
/**
 * Typing removes spaces and turns letters into capitals, so "hdfc 0001234" becomes the eleven
 * characters that the check expects. The `code: ''` in the query is a starting value. The button
 * lists `account_bank` and `account_kind` as the state to pass on, and the next page reads its
 * parameters under exactly these names.
 */
const bankForm = section(
  'Link a bank account',
  tile(
    {
      ...fed(
        'form_textInput_main',
        {
          type: 'input',
          uid: 'ifsc',
          attributes: {
            placeholder: 'IFSC code',
            maxLength: 11,
            actions: {
              onChange: {
                name: 'onInputChange',
                params: {
                  stateIdentifier: CODE,
                  formatting: ['UPPERCASE', 'NO_SPACE'],
                  validations: {
                    ifsc: true,
                    validationMessage: { ifsc: 'A code has eleven characters, such as HDFC0001234' },
                  },
                },
              },
            },
          },
        },
        { query: 'getBankOfCode', params: { code: '' } },
      ),
      stateIdentifier: CODE,
    },
    live(`${CODE}.error`, { variant: 'label2', color: 'error' }),
    live('account_bank', { color: 'marketUp' }),
    pills(
      ...['Savings', 'Current'].map((kind) =>
        chosenBy('account_kind', kind, pill(kind, set({ account_kind: kind }))),
      ),
    ),
    {
      ...fed(
        'submitForm_main',
        button('Link this account', {
          name: 'push',
          page: 'DYNAMIC',
          params: { pageName: 'HOOKS_LINKED' },
          stateIdentifier: ['account_bank', 'account_kind'],
        }),
      ),
      componentIdentifier: 'submitForm_main',
    },
  ),
);

/** Tells what was linked, and leads on by itself. */
export const linkedPage = ({
  params = {},
}: {
  /**
   * These names repeat the state entries listed in the push action of the bank form, so a rename
   * has to be made in both places and in `accountState`.
   */
  params?: { account_bank?: string; account_kind?: string };
}) => ({
  pageAttributes: { stickyHeaderIndex: 1 },
  components: [
    header('Bank account'),
    outcome(
      'Account linked',
      note(`${params.account_kind} account at ${params.account_bank}`),
      fed(
        'updateAttributes_main',
        { type: 'progressBar', attributes: { progressPercentage: 0, duration: 2000, height: 4 } },
        { mapper: { progressPercentage: 'state_is_time_based_loader_percentage' } },
      ),
      fed('timeBasedNavigation_main', {
        ...note('Your bank accounts open in a moment.'),
        attributes: {
          ...note('Your bank accounts open in a moment.').attributes,
          actionName: 'goToPage',
          page: 'BANK_DETAILS',
          redirectionTime: 2000,
          isProgressBar: true,
        },
      }),
    ),
  ] satisfies readonly Page[],
});

/**
 * Each word is both the label of a pill and the value sent as `profile`, so a new wording also
 * changes what the mutation receives.
 */
const profiles = ['Careful', 'Balanced', 'Bold'];
/**
 * The answer is read from the store by the name of the mutation: `saveRiskProfile` in the action
 * and in the path of the text have to stay the same. The question is the text given for the time
 * before an answer exists.
 */
const risk = section(
  'Your risk profile',
  tile(
    pills(
      ...profiles.map((profile) =>
        pill(profile, {
          name: 'callMutation',
          Mutation: 'saveRiskProfile',
          variables: { params: { profile } },
        }),
      ),
    ),
    stored('localState.mutationResult.data.saveRiskProfile.label', {
      value: 'How much may your money move?',
      variant: 'body',
      weight: 400,
    }),
  ),
);

/**
 * The keys go into state paths and stream symbols: a key K gives `account_watched.K.isSelected`
 * and `K_NSE`. They may therefore not contain a dot, while the names on the right are only labels.
 */
const shares = { RELIANCE: 'Reliance', TCS: 'TCS', INFY: 'Infosys' };
/**
 * A tap on a share hands the action the names of the entries it works with: the selection, the
 * symbols, the payload and the flag for the button. The button reads that flag,
 * `account_isWatchOff`, as its `disabled` attribute. Its own action only shows a toast.
 */
const watchlist = section(
  'Watch a share',
  tile(
    pills(
      ...Object.entries(shares).map(([id, name]) =>
        chosenBy(
          `account_watched.${id}.isSelected`,
          true,
          pill(name, {
            name: 'handleWatchListClick',
            params: {
              id,
              actionType: 'ADD',
              stateIdentifier: 'account_watched',
              storeSymbolIdentifier: 'account_shares',
              buttonStateIdentifier: 'account_isWatchOff',
              stateToPayloadIdentifier: 'account_payload',
              symObj: { streamSym: `${id}_NSE` },
            },
          }),
        ),
      ),
    ),
    fed(
      'updateAttributes_main',
      button('Add to my watchlist', {
        name: 'handleShowToast',
        params: { toastType: 'positive', message: 'Added to your watchlist' },
      }),
      { mapper: { disabled: 'account_isWatchOff' } },
    ),
  ),
);

/**
 * The status text and the button meet in the store: the button passes the refund's data to
 * `onRefundShow`, and the text reads the value of the row with index 1, the second one, in
 * `refundOrderData.tableData`.
 */
const refund = section(
  'Refund',
  tile(
    row(
      note('₹1,250 to HDFC Bank'),
      stored('localState.refundOrderData.tableData.1.value', { color: 'pending' }),
    ),
    button(
      'Where is it?',
      {
        name: 'onRefundShow',
        params: { data: { current_status: 'REFUND_RAISED', amount: '1,250', bank_account_no: '··4821' } },
      },
      { variant: 'secondary', size: 'medium' },
    ),
  ),
);

/**
 * The name is also pasted into expressions, as in `account_voucher.length`, so it has to remain a
 * plain identifier without dots or dashes.
 */
const VOUCHER = 'account_voucher';
/**
 * Four nodes share the typed digits. After "91" two pins are active, the text says "4 digits to
 * go", and the pattern `^9` matches, which gives "Worth ₹500". After "12" the worth is ₹100. The
 * keypad is also given the flag that disables its button, so both have to name
 * `account_isVoucherOff`.
 */
const voucher = section(
  'Voucher',
  tile(
    fed(
      'customExpression_main',
      { type: 'pinInput', attributes: { numberOfPins: 6, numberOfActivePins: 0 } },
      {
        isExpression: true,
        allowFalsy: true,
        expressionParams: [VOUCHER],
        expressions: { numberOfActivePins: `${VOUCHER}.length` },
      },
    ),
    row(
      fed('useCustomExpression_main', note('Six digits'), {
        isExpression: true,
        expressionParams: [VOUCHER],
        expressions: { text: `${VOUCHER}.length < 6 ? 6 - ${VOUCHER}.length + " digits to go" : "Complete"` },
      }),
      fed(
        'regex_main',
        strong('', {
          expression: '^9',
          stateKey: VOUCHER,
          success: { text: 'Worth ₹500' },
          failure: { text: 'Worth ₹100' },
        }),
      ),
    ),
    {
      type: 'numKeypad',
      attributes: {
        actions: {
          onChange: {
            name: 'numPadChange',
            params: { stateIdentifier: VOUCHER, buttonDisableState: 'account_isVoucherOff' },
          },
        },
      },
      subComponents: [
        fed(
          'updateAttributes_main',
          button('Redeem', {
            name: 'handleShowToast',
            params: { toastType: 'positive', message: 'The voucher is yours' },
          }),
          { mapper: { disabled: 'account_isVoucherOff' } },
        ),
      ],
    },
  ),
);

/**
 * The order here is the order on the page.
 */
export const account: readonly Page[] = [bankForm, risk, watchlist, refund, voucher];

/**
 * Both `Off` flags start as true, so "Add to my watchlist" and "Redeem" are disabled at first.
 * "Savings" is set from the start, so that a pill is marked and the bank form has a kind to pass
 * on without a tap.
 */
export const accountState = {
  [CODE]: { value: '', error: '' },
  account_bank: '',
  account_kind: 'Savings',
  account_watched: {},
  account_shares: {},
  account_payload: {},
  account_isWatchOff: true,
  [VOUCHER]: '',
  account_isVoucherOff: true,
  state_is_time_based_loader_percentage: 0,
};
