/*
 * Links a bank account in two steps: a form that looks up the bank of a typed code, and a page
 * that confirms the link. `bankOfCode` answers the lookup and also remembers the bank for the
 * signed-in account. `linkedPage` compares its parameter with that memory, so the lookup has to
 * come first. If they differ, the form is shown again.
 */
import { button, fed, node, note } from '@/core/nodes';
import { choice, live, outcome, page, pills, section, tile } from '../../parts';
import { type Caller, signedIn } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { bankOf } from '../../world/bankAccounts';

/**
 * Used as the input's target, as its state identifier and as the key in `bankState`, which have to
 * agree.
 */
const CODE = 'account_ifsc_textInput_main';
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
                  validationMessage: { ifsc: 'An IFSC code has 11 characters, e.g. HDFC0001234' },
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

/** The bank whose code the user has typed. An address could name any bank, so only this one counts. */
const typedBy = perAccount(() => ({ bank: '' }));

/**
 * The bank is both remembered and returned for `account_bank`, so the page and the server hold the
 * same name. The memory is overwritten at every lookup: after a full code, deleting one character
 * leaves ten, and the remembered bank becomes empty again.
 */
export function bankOfCode({ params: { code = '' } = {} }: { params?: { code?: string } }, caller: Caller) {
  const bank = code.length === 11 ? bankOf(code) : '';
  typedBy(signedIn(caller)).bank = bank;
  return { stateIdentifier: 'account_bank', data: bank };
}

/**
 * Both fields are optional because the page can be opened without parameters. An absent or empty
 * bank has to be refused before the comparison, since the memory also starts empty and two empty
 * strings would be equal.
 */
interface Linked {
  account_bank?: string;
  account_kind?: string;
}
/** Says which account was linked, and then opens the bank accounts by itself. */
export const linkedPage = ({ params = {} }: { params?: Linked }, caller: Caller) =>
  params.account_bank && params.account_bank === typedBy(signedIn(caller)).bank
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
 * The kind has a starting value because the button passes it on even if no pill was tapped.
 */
export const bankState = {
  [CODE]: { value: '', error: '' },
  account_bank: '',
  account_kind: 'Savings',
  state_is_time_based_loader_percentage: 0,
};
