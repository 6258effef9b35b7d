/*
 * Serves dollars on their way into and out of the wallet: a page with the details for a bank
 * transfer, a page for a withdrawal, and a question about the transfer under way. Both pages first
 * ask noDollarsYet and return its page instead if it gives one. The question rests on a record per
 * account: isWanted compares the current transfer with the one answered last, which hear and
 * hearAmount write down.
 */
import type { TypedNode } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { box, fed, node } from '@/core/nodes';
import { choice, initialState, page, set, tile, withFooter } from '../../parts';
import { type Answer, type Area, type Caller, type PageAnswer, signedIn, webPage } from '../../server/area';
import { perAccount } from '../../world/accounts';
import { announceTransfer, transferOf } from '../../world/payments';
import { balanceOf } from '../../world/wallet';
import { noDollarsYet, ownBank, sharesToPick, usPayee } from '../payments/parts';
import { bankRecordOf } from '../shell/records';

const whole = (amount: number) => formatCurrency(amount, { currency: 'USD', stripTrailingZeros: true });

/** The transfer about which the user has answered already: they are not asked again. */
const toldBy = perAccount((): { of?: object | undefined } => ({}));

/**
 * Gives undefined both without a transfer and for one in another currency, so callers need a
 * single test.
 */
function transferUnderWay(caller: Caller) {
  const transfer = transferOf(signedIn(caller));
  return transfer?.currency === 'usd' ? transfer : undefined;
}

const hear: Answer = (_, caller) => {
  // Keeps the transfer itself and not a flag, so the answer counts for this object alone and a
  // later transfer brings the question back.
  toldBy(signedIn(caller)).of = transferUnderWay(caller);
  return null;
};

const isWanted: Answer = (_, caller) => {
  const transfer = transferUnderWay(caller);
  return { show: transfer !== undefined && toldBy(signedIn(caller)).of !== transfer };
};

/** The user says how much they have sent, and the transfer then has that amount. */
const hearAmount: Answer = ({ amount = 0 }: { amount?: number }, caller) => {
  // An amount of zero, or none, announces nothing but still counts as an answer. hear has to come
  // second: it looks the transfer up again, so if the announcement puts a new object in place,
  // that one is marked as answered. The other way round, the user would be asked once more.
  if (amount > 0 && transferUnderWay(caller)) announceTransfer(signedIn(caller), { currency: 'usd', amount });
  return hear({}, caller);
};

/** The page with the details that the user's bank needs for a transfer in dollars. */
function transferPage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const missing = noDollarsYet(account, 'Send dollars');
  if (missing) return missing;
  // The order of the keys is the order of the rows and of the copied lines.
  const payee = {
    ...usPayee(account),
    Bank: 'Demo Bank',
    Address: '400 Market Street, Wilmington, DE 19801, United States',
    Purpose: 'S0001, investment in foreign shares',
  };
  // One list feeds the table and the copied text, so the two cannot differ. A pair becomes a line
  // such as “Bank: Demo Bank”.
  const rows = Object.entries(payee);
  return page(
    'Send dollars',
    tile(
      node('usStockTransferDetailRow', {
        label: 'Send your dollars to',
        value: payee.Beneficiary,
        hasBorder: false,
        enableButton: true,
        buttonEvent: { event_name: 'Transfer Details Clicked' },
      }),
    ),
    box({ height: 24 }),
    node('usBeneficiaryCopyHeader', {
      label: 'Your bank will ask for this',
      labelColor: 'white',
      justifyContent: 'space-between',
      copyText: rows.map((each) => each.join(': ')).join('\n'),
      pillLabel: 'Copy',
    }),
    box({ height: 12 }),
    tile(
      node(
        'tableContainer',
        {},
        ...rows.map(([label, value], i) =>
          node('usStockBeneficiaryRow', { label, value, hasBorder: i < rows.length - 1 }),
        ),
      ),
    ),
    box({ height: 24 }),
    node('viewInstructionButton', {
      label: 'Step by step',
      url: `${caller.origin}/articles/send-dollars`,
    }),
    node('usStockFeedbackLoop'),
  );
}

const LEAST = 10;
const MOST = 10_000;

function share(label: string): TypedNode {
  const { attributes, ...pill } = choice('activePill', label, label, {
    name: 'onPillClickWithdrawal',
    params: { asset: 'USST' },
  });
  // Adds isFluid to a copy of the attributes; the rest of the pill stays as choice made it.
  return { ...pill, attributes: { ...attributes, isFluid: true } };
}

/** The page for a withdrawal of dollars. */
function withdrawalPage(_: unknown, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const missing = noDollarsYet(account, 'Withdraw USD');
  if (missing) return missing;
  // The empty defaults keep slice below from failing on a missing number. Of a number that ends in
  // 6789, the sheet shows “··6789”.
  const { bank_name = '', account_number = '' } = bankRecordOf(account);
  // The sheet follows isVisible in the state of the page, and closing it sets that to false. The
  // $x in its texts stands in plain quotes, so it goes out as these two characters.
  const confirmation = fed(
    'math_expression_main',
    node(
      'bottomSheet',
      { updateProps: { isVisible: 'isVisible' }, actions: { onClose: set({ isVisible: false }) } },
      node('usConfirmBankDetails', {
        title: 'Is this your account?',
        subTitle: 'We will send $x there. Your bank converts it to rupees.',
        fields: [
          { label: 'Bank', value: bank_name },
          { label: 'Account number', value: `··${account_number.slice(-4)}` },
        ],
        shouldShowSwiftCodeInput: true,
        input: { label: 'SWIFT code' },
        disclaimerMessage: 'It has 8 or 11 characters. You can find it in your bank’s app.',
        primaryButton: { title: 'Withdraw $x' },
      }),
    ),
  );
  // isVisible starts as false, so the sheet stays closed when the page opens.
  return withFooter(
    page(
      'Withdraw USD',
      initialState({ inputValue: '', errorMessage: '', isVisible: false, activePill: '' }),
      node('currentBalanceCard', {
        balance: balanceOf(account, 'usd'),
        currency: '$',
        backgroundColor: 'purple08',
      }),
      box({ height: 24 }),
      node('withdrawalInput', {
        asset: 'USST',
        title: 'How much?',
        prefix: '$',
        inputType: 'number',
        variant: 'primary',
        size: 'lg',
        wallet: { min: whole(LEAST), max: whole(MOST) },
      }),
      box({ height: 24 }),
      ...sharesToPick(share, `It reaches ${ownBank(account)} within two days.`),
      confirmation,
    ),
    node('withdrawButton', { title: 'Withdraw', asset: 'USST', isButtonFluid: true }),
  );
}

/** Deposits and withdrawals in dollars. */
export const usMoney: Area = {
  operations: {
    fetchFeedbackLoopStatus: isWanted,
    saveFeedbackLoop: hear,
    saveTransactionStarted: hearAmount,
  },
  pages: {
    US_TRANSFER: transferPage,
    US_WITHDRAWAL: withdrawalPage,
  },
  rest: {
    'GET /articles/send-dollars': () =>
      webPage(
        'How to send dollars',
        `<h1>How to send dollars</h1><ol><li>Open your bank’s app, and look for “Send money abroad”.
<li>Copy the details of the beneficiary.<li>Choose “Investment in foreign shares” as the purpose.
<li>Send the money. It is in your wallet within 2 to 5 business days.</ol>`,
      ),
  },
};
