/*
 * Checks what is made of a stored order: the data sent to the issuer and the figures shown before
 * payment. Each case spreads its own fields over `emptyDepositOrder`, so whatever it leaves out
 * keeps the empty default.
 */
import { expect, test } from 'vitest';
import { emptyDepositOrder } from '@/data/store/depositOrder';
import { figuresOf, writeOrder } from './orderData';

const order_details = {
  interest_payout_freq: 'Cumulative',
  fd_amount: 100_000,
  tenor_month: 24,
  interest: 7.5,
};
const nominee = {
  first_name: 'Asha Devi',
  last_name: 'Rao',
  dob: '2001-12-31',
  nominee_relationship: 'Spouse',
  address: { address_details: '4 Hill Road', pin_code: 411001 },
};
/**
 * Has no `accountType`, so the fallback account is compared with `toMatchObject`, on the listed
 * fields only.
 */
const own = { accountNumber: '111122223333', ifscCode: 'HDFC0001234', bankName: 'HDFC Bank' };

test('a nominee is sent in the format of the issuer, and a missing one as skipped', () => {
  const named = writeOrder({ ...emptyDepositOrder, order_details, nominee_details: nominee }, own);
  expect(named.nominee_details).toEqual({
    ...nominee,
    dob: '31/12/2001',
    nominee_relationship: 'SPOUSE',
    address: { address_details: '4 Hill Road', pin_code: '411001' },
  });
  expect(named.additional_data.skipped_nominee).toBe(false);

  // even if an earlier step has stored that the nominee is not skipped
  const skipped = writeOrder({ ...emptyDepositOrder, nominee_details: {}, skipped_nominee: false }, own);
  // The flag is derived from the missing first name, so the stored `false` has no say.
  expect(skipped.additional_data.skipped_nominee).toBe(true);
  expect(skipped.nominee_details.address.pin_code).toBe('');
});

test('the number of one bank account is never sent with the bank of another', () => {
  const account_details = {
    account_no: '444455556666',
    ifsc_code: '',
    bank_name: '',
    account_type: 'SAVINGS',
  };
  const sent = (order: object) => writeOrder({ ...emptyDepositOrder, ...order }, own).account_details;
  // The given account number decides for the whole account: its blank code and bank name stay
  // blank and are not filled from `own`.
  expect(sent({ account_details })).toEqual(account_details);
  expect(sent({})).toMatchObject({ account_no: '111122223333', ifsc_code: 'HDFC0001234' });
});

test('the user reads amounts to the paisa before they pay', () => {
  // The interest keeps its 50 paise, while the maturity value is in whole rupees. `maturityDate`
  // is left out, since it depends on the day of the run.
  expect(figuresOf({ ...emptyDepositOrder, order_details, nominee_details: nominee })).toMatchObject({
    amount: '₹1,00,000.00',
    totalInterest: '₹15,562.50',
    maturityValue: '₹1,15,562.00',
    interestRate: '~7.5%',
    nominee: 'Asha Devi Rao (Spouse)',
  });
});
