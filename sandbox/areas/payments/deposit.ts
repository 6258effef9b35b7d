/*
 * Builds the two pages of a deposit: one for the amount, one for the way to pay. The amount
 * travels between pages as text in `depositAmount` and is parsed again on arrival. Rupees go from
 * the form to the choice between UPI and bank transfer, while dollars get a form of their own that
 * leads straight to the page with the bank details. The limits kept here also serve the operation
 * for bank transfers and the deposits for shares.
 */
import { formatCurrency, groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { box, button, fed, node, note, text } from '@/core/nodes';
import { DEPOSIT, event, page, payable, pictureAt, withFooter } from '../../parts';
import { type Area, type Caller, type PageAnswer, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { mayTrade } from '../../world/identity';
import { rupees } from '../../world/market';
import { wantTransfer } from '../../world/payments';
import { balanceOf } from '../../world/wallet';
import { noDollarsYet, notYet, ownBank } from './parts';

/** The limits of a payment by UPI, in rupees. */
export const UPI = { min: 100, max: 100_000 } as const;
/**
 * In rupees, both ends included. The rupee form shows this range because it is the wider one: UPI
 * has the same minimum but ends at 100,000.
 */
export const BANK = { min: 100, max: 1_000_000 } as const;
/**
 * In dollars. These limits replace those of `BANK` when the asset is "USST".
 */
const DOLLARS = { min: 10, max: 10_000 } as const;

const pill = (label: string) => ({ label, variant: 'quaternary', size: 'md' }) as const;

interface Asked {
  /**
   * Text as it comes from the app. On the amount page it is what an order lacks, on the gateway
   * what the user has chosen to pay.
   */
  depositAmount?: string;
  /** "USST" for dollars. */
  asset?: string;
}

/** From which account to pay. It stands wherever the user is about to do so. */
const payFrom = (account: Account) => [
  note(`Pay from ${ownBank(account)}.`, { variant: 'label1', textAlign: 'center' }),
  note('Money from any other account is refunded.', { variant: 'label2', textAlign: 'center', mb: 'xs' }),
];

/** The page for the amount of a deposit. */
function addMoney({ params = {} }: { params?: Asked }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  const isDollars = params.asset === 'USST';
  const missing = isDollars && noDollarsYet(account, 'Deposit USD');
  if (missing) return missing;
  const title = 'Deposit INR';
  if (!mayTrade(account)) return notYet(account, title);
  // what an order lacks may be less than the least deposit
  const lacking = parseAmount(params.depositAmount);
  // Raises a small shortfall to the minimum of the currency: 40 rupees become '100' and 4 dollars
  // become '10', while 2,500 stays as it is. There is no cap at the maximum here. Without a usable
  // amount the field starts empty.
  const value = lacking ? String(Math.max(lacking, (isDollars ? DOLLARS : BANK).min)) : '';
  if (isDollars) {
    // The wish for dollars is recorded when the page opens, as the dollar path does not pass
    // through the operation that does this for rupees.
    wantTransfer(account, 'usd');
    return [dollarForm(value, caller.origin)];
  }
  // The form gets the bank's range for the field as a whole, and the range of each way in
  // `paymentConfig`, so that an amount such as 200,000 fits the bank but not UPI.
  const form = node('depositForm', {
    depositInput: {
      title: 'How much?',
      prefix: '₹',
      inputType: 'number',
      variant: 'primary',
      size: 'lg',
      value,
      wallet: { min: rupees(BANK.min, 0), max: rupees(BANK.max, 0), bankName: '' },
    },
    pillData: ['+500', '+1,000', '+5,000', '+10,000'].map(pill),
    horizontalGap: 8,
    paymentConfig: {
      UPI: { isAvailable: true, limitMessage: 'UPI', ...UPI },
      BANK: { isAvailable: true, limitMessage: 'Bank transfer', ...BANK },
    },
    logServiceEvent: event('Deposit Amount Pill Clicked'),
  });
  // The identifier is added after `button` has built the node, and the node is then wrapped in a
  // fed box. Only that inner box is fed, so the notes from `payFrom` stay outside of it.
  const next = {
    ...button(DEPOSIT, { name: 'handleOnDepositClick', page: 'GATEWAY' }),
    componentIdentifier: 'depositFormButton_main',
  };
  // in the part that the app fills in, notes would be hidden while the user types
  const footer = box({ gap: 8 }, ...payFrom(account), fed('deposit_cardContainer_main', box({}, next)));
  const card = node('currentBalanceCard', { balance: balanceOf(account, 'inr'), currency: '₹' });
  return withFooter(
    page(title, fed('depositCurrentBalanceCard_main', card), box({ height: 24 }), form),
    footer,
  );
}

/** A form that keeps its amount to itself, not in an entry. */
const dollarForm = (value: string, origin: string) =>
  node('usDepositForm', {
    isUSStock: true,
    depositInput: {
      title: 'How much?',
      prefix: '$',
      inputType: 'number',
      variant: 'primary',
      size: 'lg',
      value,
      wallet: { min: `$${DOLLARS.min}`, max: `$${groupIndian(DOLLARS.max)}`, bankName: '' },
    },
    pillData: ['+50', '+100', '+500', '+1,000'].map(pill),
    horizontalGap: 8,
    textLabel: { children: 'Your bank converts your rupees to dollars.', variant: 'label1' },
    depositButton: {
      icon: 'right_arrow_black',
      disabledIcon: 'right_arrow_grey',
      iconSize: 'xs',
      disabledIconSize: 'xs',
      iconPosition: 'right',
      onClickInfo: { page: 'BANK_VA', params: { asset: 'USST' } },
    },
    shouldShowDisclaimer: true,
    disclaimerMessage: 'Your bank charges a fee',
    infoIcon: pictureAt(origin, 'bank_fees'),
    infoTitle: 'What does it cost?',
    infoSubTitle:
      'Most banks charge ₹500 to ₹1,500 per transfer, and collect tax (TCS) above ₹10 lakh a year.',
  });

/** The page on which the user chooses how to pay. */
function gateway({ params = {} }: { params?: Asked }, caller: Caller): PageAnswer {
  const account = signedIn(caller);
  // An amount that is missing or cannot be parsed counts as 0, which is small, so both ways are
  // then offered.
  const amount = parseAmount(params.depositAmount) ?? 0;
  // The limit itself still counts as small. At 100,000 the UPI card is shown; at 100,001 it is
  // left out and a note gives the reason.
  const isSmall = amount <= UPI.max;
  const small = (words: string) => text(words, { variant: 'label1', weight: 700, color: 'black03' });
  // The names matter: the shorthand below turns them into the keys of the action's parameters.
  const [upiDepositMinLimit, upiDepositMaxLimit] = [UPI.min, UPI.max];
  const byUpi = node(
    'paymentMethodCard',
    {
      title: 'UPI',
      titleColor: 'black01',
      backgroundColor: 'purple08',
      badgeLabel: 'INSTANT',
      badgeTextColor: 'white_white',
      actions: { onClick: { name: 'handleUpiPayment', params: { upiDepositMinLimit, upiDepositMaxLimit } } },
    },
    small(`With any UPI app, up to ${rupees(UPI.max, 0)}`),
  );
  // Unlike the UPI card this one has no action of its own. It gets the identifier 'BANK' where it
  // is placed on the page.
  const byBank = node(
    'paymentMethodCard',
    { title: 'Bank transfer', titleColor: 'black01', backgroundColor: 'green08' },
    small('By net banking, within 30 minutes'),
  );
  return [
    ...payable(formatCurrency(amount, { stripTrailingZeros: true }), 'How do you want to pay?'),
    box({ gap: 12 }, ...(isSmall ? [byUpi] : []), { ...byBank, componentIdentifier: 'BANK' }),
    ...(isSmall
      ? []
      : [
          note(`UPI payments are limited to ${rupees(UPI.max, 0)}.`, {
            variant: 'label1',
            textAlign: 'center',
            mt: 'sm',
          }),
        ]),
    box({ gap: 8, mt: 'lg' }, ...payFrom(account)),
  ];
}

/** Deposits into the wallet: the amount, and the way to pay. */
export const deposit: Area = {
  pages: {
    getAddMoneyLayout: addMoney,
    getPaymentGatewayLayout: gateway,
  },
};
