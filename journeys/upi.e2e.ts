/*
 * Takes deposits through a payment app or a bank's page and checks both what the user reads and
 * what the backend's wallet then holds. `begin` signs in and adds helpers that play the user, the
 * payment app and the bank; `fallShort` builds on it and stops at the choice of UPI IDs for an
 * order that the wallet cannot cover. A payment is started with `pay`, which leaves the app
 * hidden, so a test has to call `cover('visible')` before it goes on as a returning user.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, RETURNING } from '../sandbox/world/accounts';
import { hurryBanks } from '../sandbox/world/payments';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

async function begin(address: string) {
  const journey = await setOut();
  const { page, context, server, press, sees, signIn } = journey;
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  /** Leaves the app, or comes back. The browser of journeys never covers its first page by itself. */
  const cover = (state: 'hidden' | 'visible') =>
    page.evaluate((value) => {
      // An own property on `document` hides the browser's read-only one. It has to be
      // configurable, or the second call, which brings the user back, would throw. Setting it
      // fires nothing, so the event is sent by hand in the next step.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await signIn(address);
  return {
    ...journey,
    cover,
    rupees: () => balanceOf(asha, 'inr'),
    aside: () => balanceOf(asha, 'inr', 'inOrders'),
    /** Lets the user's bank finish what it has begun. */
    hurryBank: () => hurryBanks(asha),
    type: async (amount: string) => {
      // Narrowed to what is visible, since `fill` refuses a locator that matches more than one
      // field.
      await page.getByRole('textbox').locator('visible=true').fill(amount);
    },
    /** From the amount to the UPI IDs. */
    toIds: async (amount: string) => {
      await press(`Deposit ${amount}`);
      await sees('How do you want to pay?');
      await page.getByText('UPI', { exact: true }).locator('visible=true').click();
      await sees('Pay by UPI');
    },
    /** Goes to the payment app, which here is a page of the browser, and does that there. */
    pay: async (amount: string, choice: string) => {
      // The wait begins before the press and is awaited after it; begun later, it could miss a
      // page that opens at once.
      const opened = context.waitForEvent('page');
      await press(`Pay ${amount}`);
      const app = await opened;
      // The app is hidden before the choice is made, so the payment ends while the user is away.
      await cover('hidden');
      await app.getByRole('button', { name: choice }).click();
      await page.bringToFront();
    },
  };
}

/** An order for more than there is in the wallet. */
async function fallShort() {
  const journey = await begin('/ASSET?symbol=btc');
  const { sees, press, type, toIds } = journey;
  await sees('About Bitcoin');
  await press('Buy');
  // The wallet holds ₹1,00,000, so this order lacks ₹50,000.50. The deposit offered below is the
  // next whole rupee, ₹50,001.
  await type('150000.5');
  await press('Limit');
  await press('Recharge Wallet');
  await toIds('₹50,001');
  return journey;
}

test('money that an order lacks comes from a payment app, and the order goes on', async () => {
  const { page, server, isQuiet, sees, press, isAt, arrived, rupees, aside, pay, cover, hurryBank } =
    await fallShort();
  await keep(page, 'upi-ids');
  const addId = async (id: string) => {
    await page.getByPlaceholder('Enter UPI ID').fill(id);
    await press('Verify');
  };
  await press(/^Another UPI ID/);
  await sees('May we send you payment requests?');
  await keep(page, 'upi-consent');
  await press('Yes, I agree');
  await addId('nobody@demo');
  await sees('This UPI ID does not exist');
  await keep(page, 'upi-unknown');
  // The spaces around the ID are deliberate: the page shows it without them, and the request
  // checked further down carries it without them, too.
  await addId(' asha@another ');
  await sees('asha@another');

  // One question about the payment's status fails, and the page is still expected to show the wait
  // and later the result.
  server.faults.add({ operation: 'getUpiDepositStatus', kind: 'fail', times: 1 });
  await pay('₹50,001', 'The bank is slow');
  await cover('visible');
  await isAt('UPIDEPOSITLOADER');
  await sees('Waiting for ₹50,001');
  await keep(page, 'upi-wait');
  // the next page follows the payment by itself
  await page.goBack();
  await sees('Your payment is being processed');
  await keep(page, 'upi-pending');
  // Until this call the payment counts as being processed; only then can the page show the money
  // as received.
  hurryBank();
  await sees('₹50,001 is in your wallet');
  await keep(page, 'upi-paid');
  // 100,000 and the 50,001 paid in. The list compared next has a single entry, so the failed
  // status question must not lead to a second payment link.
  assert.equal(rupees(), 150_001);
  assert.deepEqual(
    arrived('getRedirectionLink').map(({ args }) => args),
    [{ Amount: '50001', UpiId: 'asha@another', DeviceOs: 'web' }],
  );

  await press('Done');
  await press('Set your price');
  await press('Check your order');
  await press('Buy for ₹1,50,000.50');
  await sees('Your limit order is placed');
  await keep(page, 'upi-bought');
  // The order takes 150,000.50 of the 150,001 and leaves half a rupee. The sum set aside is 12,000
  // from earlier orders and this 150,000.50.
  assert.deepEqual([rupees(), aside()], [0.5, 162_000.5]);
  isQuiet();
});

test('a first payment by UPI needs an ID and the consent, which the user may put off', async () => {
  const { page, signIn, fill, press, sees, isGone, isQuiet } = await setOut({ width: 360, height: 640 });
  await signIn('/DEPOSIT', BEGINNER);
  await fill('How much?', '500');
  await press('Deposit ₹500');
  await press(/^UPI/);
  const pay = page.getByRole('button', { name: 'Pay ₹500' });
  await pay.waitFor();
  assert.ok(await pay.isDisabled());
  await keep(page, 'upi-first');
  // The first answer closes the question without giving consent, so pressing the row has to raise
  // it again. Only after the second answer can the ID be typed, and only a verified ID enables the
  // payment button, which was disabled above.
  for (const answer of ['Not now', 'Yes, I agree']) {
    await press(/^Your UPI ID/);
    await press(answer);
    await isGone('May we send you payment requests?');
  }
  await page.getByPlaceholder('Enter UPI ID').fill('kabir@bank');
  await press('Verify');
  await sees('kabir@bank');
  assert.ok(await pay.isEnabled());
  isQuiet();
});

test('a user who is locked out while they pay is told how the payment has ended', async () => {
  const { page, server, sees, rupees, pay, cover } = await fallShort();
  await pay('₹50,001', 'Pay');
  // The refusal and the later clock are both in place while the app is still hidden, so that the
  // return at `cover('visible')` is what runs into the lock.
  server.faults.add({ path: '/auth/api/v1/new_access_token', kind: 'status', status: 400 });
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 700_000;
  });
  await cover('visible');
  await sees('Enter Your PIN');
  server.faults.clear();
  await page.keyboard.type(RETURNING.pin);
  await sees('₹50,001 is in your wallet');
  await keep(page, 'upi-told');
  assert.equal(rupees(), 150_001);
});

test('money for Indian shares is paid on a page or in an app, and the backend leads on', async () => {
  const { page, isQuiet, sees, press, type, rupees, hurryBank } = await begin(
    '/DYNAMIC?pageName=IE_ADD_MONEY',
  );
  await sees('Deposit for Indian stocks');
  // Taken before either payment, so the check at the end counts just these two: 500 and 600 make
  // 1,100.
  const before = rupees();
  await type('500');
  await press('Pay on a web page ₹500.00');
  const bank = page.frameLocator('iframe');
  await bank.getByRole('button', { name: 'Decline' }).waitFor();
  await keep(page, 'shares-page');
  await bank.getByRole('button', { name: 'Pay ₹500' }).click();
  await sees('₹500 is in your wallet');
  await press('Done');

  await type('600');
  await press('Pay in an app ₹600.00');
  await sees('Waiting for your bank');
  // Leaves the waiting page alone for three seconds, to see that it still waits as long as the
  // bank has not finished.
  await page.waitForTimeout(3000);
  await keep(page, 'shares-wait');
  hurryBank();
  await sees('₹600 is in your wallet');
  await keep(page, 'shares-paid');
  await page.goBack();
  await sees('Deposit for Indian stocks');
  assert.equal(rupees() - before, 1100);
  isQuiet();
});
