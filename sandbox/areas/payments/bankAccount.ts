/*
 * Builds the form that links a bank account and the page that confirms it. The form and
 * `bankState` share the names of the state: the button passes on `account_bank` and
 * `account_kind`, and `linkedPage` reads the same two from its params. Without a bank it shows the
 * form again instead of a result.
 */
import { button, fed, node, note } from '@/core/nodes';
import { choice, live, outcome, page, pills, section, tile } from '../../parts';

/**
 * The input, the tile's entry and the starting state must use the same key, so it is written once.
 */
const CODE = 'account_ifsc_textInput_main';
/**
 * Typed text is turned to capitals without spaces and stops at 11 characters, the length of an
 * IFSC code. The lookup of the bank starts with an empty code.
 */
export const bankForm = section(
  'Link a bank account',
  tile(
    {
      ...fed(
        'form_textInput_main',
        node('input', {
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
        }),
        { query: 'getBankOfCode', params: { code: '' } },
      ),
      stateIdentifier: CODE,
    },
    live('account_bank', { color: 'marketUp' }),
    pills(...['Savings', 'Current'].map((kind) => choice('account_kind', kind))),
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
export const linkedPage = ({ params = {} }: { params?: { account_bank?: string; account_kind?: string } }) =>
  params.account_bank
    ? page(
        'Bank account',
        outcome(
          'Account linked',
          note(`${params.account_kind} account at ${params.account_bank}`),
          fed(
            'updateAttributes_main',
            node('progressBar', { progressPercentage: 0, duration: 2000, height: 4 }),
            { mapper: { progressPercentage: 'state_is_time_based_loader_percentage' } },
          ),
          fed(
            'timeBasedNavigation_main',
            note('Your bank accounts open in a moment.', {
              actionName: 'goToPage',
              page: 'BANK_DETAILS',
              redirectionTime: 2000,
              isProgressBar: true,
            }),
          ),
        ),
      )
    : page('Bank account', bankForm);

/**
 * Savings is chosen from the start, so the kind is filled even if the user presses neither pill.
 * The percentage is the value that the progress bar of `linkedPage` maps to.
 */
export const bankState = {
  [CODE]: { value: '', error: '' },
  account_bank: '',
  account_kind: 'Savings',
  state_is_time_based_loader_percentage: 0,
};
