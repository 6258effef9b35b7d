import { readDate } from '@/core/dates';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import type { DepositOrder } from '@/data/store/depositOrder';
import type { BankAccount } from '@/data/store/user';
import { maturedAmount, maturityDate, totalInterest } from './interest';

/** Whether the user has chosen an amount and a length. Otherwise there is nothing to preview or to pay. */
export const isChosen = ({ order_details: { fd_amount, tenor_month } }: DepositOrder) =>
  fd_amount > 0 && !!tenor_month;

/** What the user reads before they pay. */
export function figuresOf({ order_details, nominee_details }: DepositOrder) {
  const { fd_amount, interest, tenor_month, interest_payout_freq } = order_details;
  const { first_name, last_name, nominee_relationship } = nominee_details;
  const deposit = [fd_amount, interest, tenor_month ?? 0, interest_payout_freq] as const;
  const amount = formatCurrency(fd_amount);
  return {
    amount,
    amountPayable: amount,
    nominee: first_name ? `${first_name} ${last_name} (${nominee_relationship})` : '',
    interestRate: `~${interest}%`,
    totalInterest: formatCurrency(roundAmount(totalInterest(...deposit), 2)),
    maturityValue: formatCurrency(maturedAmount(...deposit)),
    maturityDate: maturityDate(tenor_month ?? 0),
  };
}

/** The account that the user has given for the deposit, or else the one that they have given the app. Never a mixture. */
function accountOf({ account_details: given }: DepositOrder, own: BankAccount) {
  const [account_no, ifsc_code, bank_name, account_type] = given.account_no
    ? [given.account_no, given.ifsc_code, given.bank_name, given.account_type]
    : [own.accountNumber, own.ifscCode, own.bankName, own.accountType];
  return { account_no, ifsc_code, bank_name, account_type };
}

/** The order, as the issuer wants it. */
export function writeOrder(order: DepositOrder, own: BankAccount) {
  const { applicant_uuid, client_id, plan_id, order_details, nominee_details: nominee } = order;
  const { first_name = '', last_name = '', dob, nominee_relationship = '', address } = nominee;
  return {
    applicant_uuid,
    client_id,
    plan_id,
    order_details,
    account_details: accountOf(order, own),
    nominee_details: {
      first_name,
      last_name,
      dob: dob ? readDate(dob).format('DD/MM/YYYY') : '',
      nominee_relationship: nominee_relationship.toUpperCase(),
      address: {
        address_details: address?.address_details ?? '',
        pin_code: address?.pin_code ? String(address.pin_code) : '',
      },
    },
    additional_data: {
      skipped_nominee: !first_name,
      bfl_disclaimer_1: order.bfl_disclaimer_1,
      bfl_disclaimer_2: order.bfl_disclaimer_2,
      bfl_tnc: order.bfl_tnc,
      indian_resident: order.indian_resident,
      not_bajaj_employee: order.not_bajaj_employee,
      not_politically_exposed: order.not_politically_exposed,
      fatca_verified: order.fatca_verified,
    },
  };
}
