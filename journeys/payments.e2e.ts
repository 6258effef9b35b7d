import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR } from '../sandbox/world/accounts';
import { fundOrdersOf } from '../sandbox/world/fundOrders';
import { keep, setOut } from './support';

const FORM = '/DYNAMIC?pageName=PAY_OUTSIDE';
const UNKNOWN = 'We could not confirm this. Please check your orders before you try again';

/** Where the user orders a fund; from there the way leads to the page of a bank, and back. */
async function openForm() {
  const journey = await setOut();
  const { page, server, press, sees, signIn } = journey;
  const isThere = () => sees('You pay on your bank’s page, in multiples of ₹100.');
  await signIn(FORM, INVESTOR);
  await isThere();
  const account = server.world.accounts.ofPhone(INVESTOR.phone)!;
  const bank = page.frameLocator('iframe');
  return {
    ...journey,
    isThere,
    newest: () => fundOrdersOf(account)[0]!,
    begin: async (amount: string) => {
      await page.getByPlaceholder('Amount').locator('visible=true').fill(amount);
      await sees(`Invest ₹${amount}.00`);
      // found by the start of its title, because it is the same button each time
      await press(/^Invest ₹/);
      await bank.getByRole('button', { name: 'Decline' }).waitFor();
    },
    choose: (name: string) => bank.getByRole('button', { name }).click(),
    open: async (address: string) => {
      await page.goto(new URL(address, page.url()).href);
      await sees('Enter Your PIN');
      await page.keyboard.type(INVESTOR.pin);
    },
  };
}

test('the bank tells the result of a payment, and the user comes back to where it began', async () => {
  const { page, isQuiet, sees, press, isThere, begin, choose, newest } = await openForm();
  await begin('500');
  await keep(page, 'payment-bank');
  await choose('Pay ₹500');
  await sees('Payment successful');
  await keep(page, 'payment-done');
  assert.deepEqual([newest().amount, newest().state], [500, 'DONE']);
  await press('Done');
  await isThere();
  await page.waitForURL((url) => url.href.endsWith(FORM));

  await begin('300');
  await choose('Decline');
  await sees('Your payment has failed');
  await keep(page, 'payment-declined');
  // the browser's button leads back as well, past the steps on the page of the bank
  await page.goBack();
  await isThere();
  await page.waitForURL((url) => url.href.endsWith(FORM));
  assert.deepEqual([newest().amount, newest().state], [300, 'FAILED']);
  isQuiet();
});

test('after a payment without a known result the user is led to their orders, and nothing is claimed', async () => {
  const { page, isQuiet, sees, press, isAt, isThere, begin, choose, newest, open } = await openForm();
  const looks = async () => {
    await sees(UNKNOWN);
    await isAt('ORDERS');
  };
  await begin('200');
  await choose('The bank is slow');
  await looks();
  await keep(page, 'payment-unknown');
  assert.equal(newest().state, 'PENDING');
  await page.goBack();
  await isThere();

  await begin('100');
  await choose('Leave without an answer');
  await page.frameLocator('iframe').getByText('Payment pending').waitFor();
  await press('Back');
  await looks();
  await page.goBack();
  await isThere();

  await begin('400');
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(INVESTOR.pin);
  await isAt('ORDERS');
  assert.equal(newest().state, 'INITIATED');

  for (const [address, screen] of [
    ['/GENERIC_PAYMENT_GATEWAY?paymentURL=https://a.example', 'ORDERS'],
    ['/SUCCESS?amount=5', 'TRANSACTION_HISTORY'],
  ] as const) {
    await open(address);
    await isAt(screen);
    assert.equal(await page.locator('iframe').count(), 0);
  }
  isQuiet();
});
