import type { TypedNode } from '@/core/layout';
import { backArrow, box, button, fed, node, note, text } from '@/core/nodes';
import { event, headerRow, line, open, page, tile, withFooter } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import { addBankAccount, isTheirs, type SentAccount } from '../../world/bankAccounts';
import { identityOf, isIdentified } from '../../world/identity';
import { begin } from '../../world/payments';
import { declarationPage, type IdentityStep } from '../kyc/declaration';
import { payAddresses } from '../outsideServices/payment';
import { bankRecordOf } from '../shell/records';
import { notYet } from './parts';

/** The message above the account, by the state of its check. */
const NEWS = {
  NOT_STARTED: '',
  PROCESSING: 'Your bank is verifying it. This can take a day.',
  PASS: 'Verified. You can deposit from this account, and withdraw to it.',
  FAIL: 'We could not verify this account.',
} as const;

const header = (title: string) =>
  headerRow(
    backArrow,
    box({ flex: 1 }, text(title, { variant: 'title1', weight: 700, renderAs: 'h1' })),
    fed(
      'bankAdditionFormHelp_main',
      node('icon', {
        name: 'support_white',
        accessibilityLabel: 'Help',
        isPadding: true,
        actions: { onClick: open('SUPPORT') },
      }),
    ),
  );

/** The user's bank account or, without one, the form to add it. */
function form(caller: Caller): TypedNode {
  const account = signedIn(caller);
  const { bank } = identityOf(account);
  return node('bankDetailsForm', {
    bankData: bank && bankRecordOf(account),
    cryptoToastMsg: bank && NEWS[bank.check],
    routes: [
      { key: 'crypto', title: 'Wallet' },
      { key: 'mf', title: 'Mutual funds' },
    ],
    formText: {
      textAccountNumber: { title: 'Account number', placeholder: '9 to 18 digits' },
      textConfirmAccountNumber: { title: 'Confirm account number', placeholder: '9 to 18 digits' },
      textIfscCode: { title: 'IFSC code', placeholder: 'e.g. HDFC0001234' },
      radioAccountType: { title: 'Account type', labels: ['Savings', 'Current'] },
    },
    logServiceEvent: {
      bankDetailsEditToggle: event('Bank Details Edit Clicked'),
      bankAssetTab: event('Bank Details Tab Clicked'),
    },
  });
}

/** An account must be the user's own, so the form waits until it is known who they are. */
function bankAccountsPage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const title = 'Bank accounts';
  if (identityOf(account).bank || isIdentified(account)) return [header(title), form(caller)];
  const { components, pageAttributes } = notYet(account, title);
  // the app gives this page no body, since the form has its own
  return [
    node(
      'viewHOC',
      { color: 'black01', horizontalPadding: 'sm', stickyFooterBackground: 'black1', ...pageAttributes },
      ...components,
    ),
  ];
}

/** The page on which a new user adds the last of what is missing. */
const firstAccount = (caller: Caller): PageAnswer => ({
  // the form has a body of its own
  pageAttributes: { fragmentContainer: true },
  components: [
    header('Your bank account'),
    box(
      { px: 'sm', pb: 'sm' },
      button('Pay ₹1 to verify instead', open('DYNAMIC', { pageName: 'REVERSE_PENNY_DROP' }), {
        variant: 'secondary',
      }),
    ),
    form(caller),
  ],
});

const testDeposit = withFooter(
  page(
    'Your bank account',
    text('Pay ₹1 to verify your account', { variant: 'header3', weight: 800, mb: 'xs', mt: 'lg' }),
    note('Your bank confirms the account number and the name for us. You do not have to type anything.', {
      mb: 'lg',
    }),
    tile(line('You pay', '₹1'), line('It is added to', 'Your wallet')),
  ),
  button('Pay ₹1', {
    name: 'callAPI',
    params: { queries: [{ name: 'payTestDeposit', type: 'mutation' }] },
  }),
);

/** The account that is found when the user pays ₹1 instead of typing their own. */
const paidFrom = { bank_account_number: '50200087654321', ifsc_code: 'ICIC0004321', account_type: 'SAVINGS' };

const payTestDeposit: Answer = (_, caller) => {
  const account = signedIn(caller);
  const payment = begin(account, { purpose: 'DEPOSIT', way: 'PAGE', currency: 'inr', amount: 1 }, () =>
    addBankAccount(account, paidFrom),
  );
  const callbackParams = {
    page: 'GENERIC_PAYMENT_GATEWAY',
    params: {
      ...payAddresses(payment, caller.origin),
      // this bank names the end without its host
      callbackURL: `/paid/${payment.id}`,
      // the page of the bank account shows the result, whatever it is
      onFeedbackData: { key: 'END', pageName: 'BANK_DETAILS' },
    },
  };
  return { callback: { functionName: 'goToPage', callbackParams } };
};

/** The user's bank accounts, to which withdrawals go. */
export const bankAccounts: Area = {
  operations: {
    getMutualFundsBankDetailsData: (_, caller) => {
      const { funds, bank } = identityOf(signedIn(caller));
      const isThere = funds.bank !== 'NOT_STARTED' && bank;
      return {
        mfBankData: {
          bank_account_details: isThere
            ? {
                account_number: bank.accountNumber,
                ifsc_code: bank.ifscCode,
                account_type: bank.accountType,
              }
            : {},
          is_bank_account_verified: funds.bank === 'PASS',
        },
      };
    },
    payTestDeposit,
    // this service tells its reason a level deeper than others
    updateBankDetails: ({ params = {} }: { params?: SentAccount }, caller) => {
      const account = signedIn(caller);
      if (!isTheirs(params.bank_account_number ?? '')) return { statusCode: 400, data: { msg: NEWS.FAIL } };
      addBankAccount(account, params);
      return { statusCode: 200, data: {} };
    },
  },
  pages: {
    'getLayout bankDetails': bankAccountsPage,
    'getLayout pendingKYCMutualFundBankDetails': [
      text('No mutual fund account yet', { variant: 'header4', weight: 800, textAlign: 'center', mt: 'xxl' }),
      note('You add your bank account when you open your mutual fund account.', {
        textAlign: 'center',
        mt: 'xs',
      }),
      box({ height: 24 }),
      button('Explore funds', open('ASSETHOME', { asset: 'MF' }), { variant: 'secondary' }),
    ],
    IDENTITY_ADDITIONAL_DETAILS: (args: IdentityStep, caller) =>
      Number(args.params?.userStep) === 2 ? firstAccount(caller) : declarationPage(args),
    REVERSE_PENNY_DROP: testDeposit,
  },
  endings: { 'A bank account that ends in 0': 'It cannot be verified.' },
};
