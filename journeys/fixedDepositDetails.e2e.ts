import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, INVESTOR, NOT_READY } from '../sandbox/world/accounts';
import { depositorOf } from '../sandbox/world/depositors';
import { depositsOf, stateOf } from '../sandbox/world/fixedDeposits';
import { nomineesOf } from '../sandbox/world/nominees';
import { personOf } from '../sandbox/world/person';
import { keep, setOut } from './support';

async function begin(user = BEGINNER) {
  const journey = await setOut();
  const { page, server, press, sees, signIn } = journey;
  const field = (name: string) => page.getByLabel(name, { exact: true }).locator('visible=true');
  await signIn('/FD_HOME', user);
  await sees('FD calculator');
  return {
    ...journey,
    account: server.world.accounts.ofPhone(user.phone)!,
    field,
    choose: async () => {
      await press('Open a fixed deposit with Sahyadri Small Finance Bank');
      await sees('For how long?');
      await page.getByRole('checkbox').locator('visible=true').click();
      await press('Continue');
    },
    answer: async () => {
      await sees('A few questions');
      // a bank must not be told what the user has never said
      for (const [question, answer] of [
        ['Occupation', 'Self-employed'],
        ['Gender', 'Male'],
        ['Marital status', 'Married'],
      ] as const) {
        await page.getByRole('group', { name: question }).getByRole('button', { name: 'Select' }).click();
        const option = page.getByRole('radio', { name: answer, exact: true });
        await option.click();
        await option.waitFor({ state: 'detached' });
      }
      await press('₹5–10 lakh');
      await press('Mother');
      await field("Mother's Name").click();
      await page.keyboard.type(' Lata 2 Rao');
      await press('Continue');
    },
  };
}

/** A user who has named a nominee for their funds, and answers the questions of a first deposit. */
async function beginWithNominee() {
  const journey = await begin();
  const { page, account, sees, choose, answer } = journey;
  nomineesOf(account).push({ name: 'Om Rao', percentage: 100, relationship: 'Father', dob: '1961-03-08' });
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(BEGINNER.pin);
  await choose();
  await answer();
  return journey;
}

test('for a first deposit the user enters personal details, a bank account and a nominee', async () => {
  const journey = await begin();
  const { page, account, field, fill, choose, answer, arrived, sees, press, isAt, isQuiet } = journey;
  await keep(page, 'fd-home');
  const slider = (name: string) => page.getByRole('slider', { name, exact: true });
  await slider('You deposit').press('End');
  await sees('₹10.00 Lac');
  await slider('Tenure').press('Home');
  await page.getByRole('radio', { name: 'Yes' }).click();
  await sees('8.6%');
  await press('6 months');
  await sees('₹10,37,304');
  await keep(page, 'fd-calculator');

  await choose();
  await sees('A few questions');
  await keep(page, 'fd-details');
  await answer();
  await sees('Pay from this account?');
  await keep(page, 'fd-account');
  await press('Use this account');

  await isAt('FD_BANK_VERIFICATION');
  assert.equal(await field('Account Number').inputValue(), '50100012345678');
  await keep(page, 'fd-bank');
  await fill('IFSC Code', 'ABCD0001234');
  await sees('This bank is not supported, please select another bank account');
  await keep(page, 'fd-bank-unknown');
  await fill('IFSC Code', 'icic0001234');
  await fill('Account Number', '123456780');
  await fill('Confirm Account Number', '123456780');
  await press('Submit');
  await sees('This account is not in your name.');
  await keep(page, 'fd-bank-refused');
  await press('Edit details');
  await fill('Account Number', '123456789');
  await fill('Confirm Account Number', '123456789');
  await press('Submit');
  await sees('Do you want to add a nominee?');
  await keep(page, 'fd-nominee-question');
  await press('Add a nominee');

  await sees('Relationship');
  await fill('Name', 'Kabir Rao');
  await press('Spouse');
  await press(/^Date of birth/);
  await press('Confirm');
  await sees('01/01/1940');
  await fill('Nominee’s address', '4 Hill Road, Pune');
  await fill('Nominee’s PIN code', '011 001');
  await sees('Please enter a valid PIN Code');
  await keep(page, 'fd-nominee-wrong');
  await fill('Nominee’s PIN code', '411 001');
  await press('Save');
  await sees('You cannot be your own nominee.');
  await fill('Name', 'Asha Devi Rao');
  await keep(page, 'fd-nominee');
  await press('Save');

  await sees('Asha Devi Rao (Spouse)');
  await press('Continue');
  await sees('ICICI Bank ··6789');
  await press('Pay ₹5,000');
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay ₹5,000' }).click();
  await sees('Your deposit is booked');
  assert.equal(stateOf(depositsOf(account)[0]!), 'ACTIVE');
  await press('My deposits');
  await isAt('PORTFOLIO');
  await sees('Sahyadri Small Finance Bank');
  await keep(page, 'fd-portfolio');
  const [{ args } = {}] = arrived('initFDOrder');
  const { orderData } = args!.data as { orderData: Record<string, Record<string, unknown>> };
  assert.equal(orderData.applicant_uuid, account.uuid);
  assert.equal(orderData.account_details!.account_no, '123456789');
  assert.equal(orderData.nominee_details!.dob, '01/01/1940');
  assert.equal(orderData.additional_data!.skipped_nominee, false);
  assert.deepEqual(personOf(account), {
    occupation: 'SELF_EMPLOYED',
    gender: 'MALE',
    marital_status: 'MARRIED',
    gross_annual_income: '5_10',
    mother_name: 'Lata Rao',
  });
  isQuiet();
});

test('the identity check comes before a first deposit, and leads back to what the user has chosen', async () => {
  const journey = await begin(NOT_READY);
  const { page, field, fill, press, proveIdentity, sees, isAt, isQuiet } = journey;
  await press('Open a fixed deposit with Godavari Finance');
  await sees(/^Before your first deposit/);
  await fill('How much?', '70000');
  await page.getByRole('radio', { name: /^18 months/ }).click();
  await page.getByRole('checkbox').locator('visible=true').click();
  await keep(page, 'fd-check-first');
  await press('Verify your identity');
  await proveIdentity();
  await isAt('DIGIO_KYC_STATUS');
  await sees('Continue with your deposit');
  await keep(page, 'fd-check-done');
  await press('Continue with your deposit');

  await isAt('BUY_FD');
  await sees('18 Months @7.85%');
  assert.equal(await field('How much?').inputValue(), '70,000');
  await press('Continue');
  await sees('A few questions');
  isQuiet();
});

test('the booking goes on after a bank check without an answer, with the nominee of the funds', async () => {
  const journey = await beginWithNominee();
  const { page, server, field, sees, press, isAt, isGone, isQuiet } = journey;
  await press('Use another account');

  await isAt('FD_BANK_VERIFICATION');
  for (const name of ['Account Number', 'Confirm Account Number']) await journey.fill(name, '123456789');
  await journey.fill('IFSC Code', 'SBIN0001234');
  server.faults.add({ operation: 'fdPennyDrop', kind: 'drop', times: 1 });
  await press('Submit');
  await sees('Something went wrong! Please try again later.');
  await isGone('Checking with your bank');
  await press('Submit');
  await sees('Om Rao is your nominee');
  await keep(page, 'fd-nominee-known');
  await press('Add their address');
  assert.equal(await field('Name').inputValue(), 'Om Rao');
  await sees('08/03/1961');
  await page.goBack();
  await isGone('Om Rao is your nominee');
  await press('Submit');
  await press('Not now');
  await sees('Not added yet');
  isQuiet();
});

test('a nominee without an address is asked for it before the payment, however the user comes there', async () => {
  const { page, fill, sees, press, isAt, isQuiet } = await beginWithNominee();
  await press('Use this account');
  await press('Submit');
  await sees('Om Rao is your nominee');
  await page.keyboard.press('Escape');
  await press('Back');
  await isAt('FD_ADD_DETAILS');
  await press('Back');
  await isAt('BUY_FD');
  await press('Continue');
  await sees('A few questions');
  await press('Continue');

  await sees('Om Rao (Father)');
  await press('Continue');
  await press('Add their address');
  await fill('Nominee’s address', '4 Hill Road, Pune');
  await fill('Nominee’s PIN code', '411 001');
  await press('Save');
  await sees('Om Rao (Father)');
  await press('Continue');
  await sees('Pay ₹5,000');
  isQuiet();
});

test('a new deposit has the nominee of the last one, until the user names another', async () => {
  const { page, account, field, fill, choose, sees, press, isQuiet } = await begin(INVESTOR);
  await choose();
  await sees('A few questions');
  await press('Continue');
  await sees('Kiran Iyer (Father)');
  await press('Change your nominee');
  assert.equal(await field('Nominee’s PIN code').inputValue(), '570001');
  await fill('Name', 'Lata Iyer');
  await press('Mother');
  await press('Save');
  await sees('Lata Iyer (Mother)');
  await keep(page, 'fd-preview-nominee');
  assert.equal(depositorOf(account).nominee!.dob, '08/03/1961');
  isQuiet();
});
