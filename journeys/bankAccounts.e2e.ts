import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

async function begin() {
  const journey = await setOut();
  const { page, server, press, sees, fill } = journey;
  const account = server.world.accounts.ofPhone(RETURNING.phone)!;
  return {
    ...journey,
    account,
    enter: async (number: string) => {
      await fill('Account number', number);
      await fill('Confirm account number', number);
      await fill('IFSC code', 'icic0004321');
    },
    submit: async () => {
      await press('Submit');
      await sees(/^Add ICICI Bank ··/);
      await page.keyboard.type(OTP);
      await press('Verify OTP');
    },
  };
}

test('another bank account takes the place of the old one only if it can be verified', async () => {
  const { page, account, isQuiet, signIn, sees, isAt, press, fill, enter, submit } = await begin();
  const number = () => identityOf(account).bank?.accountNumber;
  await signIn('/BANK_DETAILS');
  await sees('Edit');
  await keep(page, 'bank-account');
  await press('Edit');
  // a user who changes their mind only leaves the form, not the page
  await press('Back');
  await press('Edit');
  await enter('50200087654321');
  await fill('Confirm account number', '5021');
  await sees('Enter same bank account number');
  await keep(page, 'bank-account-wrong');
  await fill('Confirm account number', '50200087654321');
  await submit();
  await sees('Your bank account verification has been successfully initiated.');
  await keep(page, 'bank-account-success');
  await press('Done');
  await isAt('HOME');
  assert.equal(number(), '50200087654321');

  await page.goto(new URL('/BANK_DETAILS', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await press('Edit');
  await enter('50200087654320');
  await submit();
  await sees('Failure');
  await keep(page, 'bank-account-failure');
  await page.goBack();
  await isAt('HOME');
  assert.equal(number(), '50200087654321');
  isQuiet();
});

test('a user without a bank account types one in, or pays ₹1 to have it found', async () => {
  const { page, account, isQuiet, signIn, sees, isAt, press, enter, submit } = await begin();
  Object.assign(identityOf(account), { bank: undefined });
  await signIn('/WITHDRAW');
  await press('Add your bank account');
  await enter('50200087654320');
  await submit();
  await press('Done');
  await isAt('HOME');
  await press('Correct your bank account');
  await sees('The account is not in your name');
  await keep(page, 'bank-account-refused');

  await page.goto(new URL('/DYNAMIC?pageName=IDENTITY_ADDITIONAL_DETAILS&userStep=2', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await press('Pay ₹1 to verify instead');
  await press('Pay ₹1');
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay ₹1' }).click();
  await isAt('BANK_DETAILS');
  await sees(/^Verified/);
  assert.equal(identityOf(account).bank?.bankName, 'ICICI Bank');
  isQuiet();
});
