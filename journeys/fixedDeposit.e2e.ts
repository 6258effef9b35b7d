import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { depositsOf, stateOf } from '../sandbox/world/fixedDeposits';
import { keep, setOut } from './support';

async function begin() {
  const journey = await setOut();
  const { page, server, press, sees, signIn } = journey;
  const account = server.world.accounts.ofPhone(INVESTOR.phone)!;
  await signIn('/FD_HOME', INVESTOR);
  const amount = page.getByRole('textbox', { name: 'How much?' }).locator('visible=true');
  return {
    ...journey,
    newest: () => depositsOf(account)[0]!,
    enter: async (text: string) => {
      await amount.click();
      await amount.fill(text);
    },
    agree: () => page.getByRole('checkbox').locator('visible=true').click(),
    atBank: (name: string) => page.frameLocator('iframe').getByRole('button', { name }).click(),
    toPayment: async () => {
      await press('Continue');
      await sees('A few questions');
      await press('Continue');
      await sees('Check your deposit');
      await keep(page, 'fd-preview');
      await press('Continue');
      await sees('Pay for your deposit');
    },
  };
}

test('a deposit runs when the bank has paid, and not when it has declined', async () => {
  const { page, press, sees, isAt, enter, agree, atBank, toPayment, newest, isQuiet } = await begin();
  await sees('Open a fixed deposit');
  await keep(page, 'fd-issuers');
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await sees('For how long?');
  await keep(page, 'fd-form');
  await enter('4000');
  await sees('Minimum allowed amount is 5000');
  await keep(page, 'fd-form-error');
  await enter('50000');
  await agree();
  await toPayment();
  await keep(page, 'fd-payment');
  await press('Pay ₹50,000');
  await page.frameLocator('iframe').getByText('Sahyadri Small Finance Bank').waitFor();
  await atBank('Pay ₹50,000');
  await sees('Your deposit is booked');
  await keep(page, 'fd-begun');
  assert.deepEqual([newest().amount, newest().plan.months, stateOf(newest())], [50_000, 24, 'ACTIVE']);
  await press('Close');
  await isAt('FD_HOME');

  await press('Open a fixed deposit with Godavari Finance');
  await page.getByRole('button', { name: 'At maturity: At maturity' }).click();
  await page.getByRole('radio', { name: 'Every month' }).click();
  await press('24 Months @7.7%');
  await sees('Confirm');
  await keep(page, 'fd-lengths');
  await page.mouse.click(195, 60);
  await page.getByRole('radio', { name: /^18 months/ }).click();
  await sees('Monthly Interest Payment');
  await agree();
  await keep(page, 'fd-monthly');
  await toPayment();
  await press('Terms and conditions');
  await sees('Early withdrawal');
  await keep(page, 'fd-terms');
  await press('Back');
  await press('Pay ₹5,000');
  await atBank('Decline');
  await sees('Your deposit was not booked');
  await keep(page, 'fd-declined');
  const { plan } = newest();
  assert.deepEqual([plan.payout, plan.months, stateOf(newest())], ['Monthly', 18, 'FAILED']);
  isQuiet();
});

test('a deposit is paid back to the bank account that the user has entered last', async () => {
  const { page, press, sees, agree, toPayment, newest, until, arrived, isQuiet } = await begin();
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await agree();
  await toPayment();
  await press('Change your bank account');
  for (const [name, text] of [
    ['Account Number', '999988887'],
    ['Confirm Account Number', '999988887'],
    ['IFSC Code', 'ICIC0001234'],
  ] as const) {
    const field = page.getByLabel(name, { exact: true }).locator('visible=true');
    await field.click();
    await field.fill(text);
  }
  await press('Submit');
  await sees(/ ··8887$/);
  await press('Pay ₹5,000');
  await until(() => newest().amount === 5000);
  const { orderData } = arrived('initFDOrder')[0]!.args!.data as {
    orderData: { account_details: object };
  };
  assert.deepEqual(orderData.account_details, {
    account_no: '999988887',
    ifsc_code: 'ICIC0001234',
    bank_name: 'ICICI Bank',
    account_type: 'SAVINGS',
  });
  isQuiet();
});

test('a user who leaves before the page of the bank opens is told that the deposit is not paid', async () => {
  const { page, server, press, sees, isAt, enter, agree, toPayment, newest, arrived, isQuiet } =
    await begin();
  await press('Open a fixed deposit with Sahyadri Small Finance Bank');
  await enter('10300');
  await agree();
  await toPayment();
  await press('Pay ₹10,300');
  await sees('The bank did not accept this deposit');
  await press('Back');
  await press('Back');
  await press('Back');
  await enter('7000');
  await toPayment();
  const answer = server.faults.hold('initFDOrder');
  await press('Pay ₹7,000');
  await page.goBack();
  answer();
  await sees('Your deposit is ordered, but not paid. You can see it in your orders');
  await sees('Check your deposit');
  assert.deepEqual(
    [newest().amount, stateOf(newest()), arrived('initFDOrder').length],
    [7000, 'INITIATED', 2],
  );
  await press('Back');
  await press('Back');
  await press('Back');
  await isAt('FD_HOME');
  isQuiet();
});
