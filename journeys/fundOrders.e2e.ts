/*
 * Buys, sells and saves in mutual funds, and checks each outcome twice: in what the user reads,
 * and in the sandbox's orders, units, plans or mandates. The function begin prepares an account,
 * signs in and hands out the helpers with which the tests fill in an amount, confirm with a code
 * and answer as the bank. Its gateway decides by which route orders go, "bse" unless a test asks
 * for "rta". Several tests hold back or drop an answer of the server, to show that an order is
 * neither repeated nor misreported.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, INVESTOR, OTP } from '../sandbox/world/accounts';
import { fundOrdersOf } from '../sandbox/world/fundOrders';
import { identityOf } from '../sandbox/world/identity';
import { heldIn } from '../sandbox/world/ledger';
import { mandatesOf } from '../sandbox/world/mandates';
import { DAY } from '../sandbox/world/market';
import { plansOf } from '../sandbox/world/plans';
import { keep, setOut } from './support';

/** The first of these days, counted from today, on which an instalment can be due. */
const dayIn = (...days: number[]) =>
  days.map((each) => new Date(Date.now() + each * DAY).getUTCDate()).find((day) => day > 1 && day <= 28);

/** An investor on the page of a fund. */
async function begin(address: string, user = INVESTOR, gateway = 'bse') {
  const journey = await setOut();
  const { page, server, press, sees, signIn } = journey;
  const account = server.world.accounts.ofPhone(user.phone)!;
  // Set before the sign-in, so that no order is interrupted by a request to sign the forms.
  identityOf(account).funds.signature = 'PASS';
  // Writes the gateway into the user's document on the sandbox server. It must be there before the
  // app signs in, or the app could begin with another route.
  await fetch(`http://127.0.0.1:${server.port}/documents/mf_users/${account.documentId}`, {
    method: 'PUT',
    body: JSON.stringify({ [account.documentId]: { gateway } }),
  });
  await signIn(address, user);
  const amount = page.getByRole('textbox', { name: 'How much?' }).locator('visible=true');
  return {
    ...journey,
    // The list has the newest order first. There must be at least one, or reading a property of
    // the result throws.
    newest: () => fundOrdersOf(account)[0]!,
    // A fund that is not held has no entry, which counts as 0 units, so that a first purchase can
    // be compared too.
    units: (symbol: string) => heldIn(account, 'MUTUAL_FUNDS')[symbol]?.quantity ?? 0,
    enter: async (text: string) => {
      await amount.click();
      await amount.fill(text);
    },
    // Waits for the summary of this very order before typing. The code goes to whatever has the
    // focus, so typing earlier would lose it.
    confirm: async (what: string) => {
      await sees(what);
      await page.keyboard.type(OTP);
      await press('Verify OTP');
    },
    atBank: (name: string) => page.frameLocator('iframe').getByRole('button', { name }).click(),
  };
}

test('a fund is bought when the bank has paid, and not when it has declined', async () => {
  const { page, server, press, sees, isAt, enter, confirm, atBank, newest, units, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=GOLD',
  );
  const before = units('GOLD');
  // Goes as far as the choice of payment, where the order still has to be paid. The box has to be
  // ticked anew for each order.
  const order = async (amount: string) => {
    await press('Invest once');
    await enter(amount);
    await page.getByRole('checkbox').click();
    await press('Proceed');
    await confirm(`Invest ₹${amount}`);
    await sees('How do you want to pay?');
  };
  await press('Invest once');
  await sees('Sunbird Gold Fund');
  await keep(page, 'fund-pad');
  // 550 is no multiple of 100 and is refused on the pad; the 500, 700 and 100 used later are.
  await enter('550');
  await sees('Amount should be multiple of 100');
  await keep(page, 'fund-pad-error');
  await press('Back');

  await order('500');
  await keep(page, 'fund-ways');
  await press(/^UPI/);
  await atBank('Pay ₹500');
  await sees('You have invested');
  await keep(page, 'fund-bought');
  assert.deepEqual([newest().amount, newest().state], [500, 'DONE']);
  assert.ok(units('GOLD') > before);
  await press('Close');
  await isAt('ASSET_MUTUAL_FUND');

  // Taken after the first purchase, so that the declined one can be checked for leaving exactly
  // the same number of units.
  const held = units('GOLD');
  await order('700');
  await press(/^Net banking/);
  await atBank('Decline');
  await sees('Nothing was bought');
  await keep(page, 'fund-declined');
  assert.deepEqual([newest().amount, newest().state, units('GOLD')], [700, 'FAILED', held]);

  // a user who does not wait for the bank's page is told that the order is not paid
  await press('Try again');
  await enter('100');
  await page.getByRole('checkbox').click();
  await press('Proceed');
  await confirm('Invest ₹100');
  // Holds back the answer to the order until the returned function is called. The user goes back
  // in between, so the answer arrives when the loading page has been left.
  const answer = server.faults.hold('createMutualFundsTradeOrder');
  await press(/^UPI/);
  await sees('One moment');
  await keep(page, 'fund-loading');
  await page.goBack();
  answer();
  await sees('Your order was placed, but is not paid. You can see it in your orders');
  await sees('How do you want to pay?');
  // The order exists although the user left, but it stays unpaid.
  assert.equal(newest().state, 'INITIATED');
  // nothing is under way any more
  await page.goForward();
  // Going forward shows the loading page again. With no order to wait for, it has to leave for the
  // fund by itself instead of loading forever.
  await sees('One moment');
  await isAt('ASSET_MUTUAL_FUND');
  isQuiet();
});

test('a withdrawal whose answer is lost happens once, and is shown as pending', async () => {
  const { page, server, press, sees, isAt, enter, confirm, newest, units, arrived, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=FLEXI',
  );
  const before = units('FLEXI');
  await press('See your units');
  await press('Withdraw');
  await sees('Banyan Flexi Cap Fund');
  await enter('1000');
  await keep(page, 'fund-withdrawal');
  await press('Withdraw');
  // The exit load is 1%: of ₹1,000 it takes ₹10, which leaves ₹990.00.
  await sees('₹990.00');
  await keep(page, 'fund-exit-load');
  // Added just before the request it is meant for. The server carries out the withdrawal, but its
  // answer never reaches the app.
  server.faults.add({ operation: 'getLayout', kind: 'drop', times: 1 });
  await press('Yes, Withdraw');
  await confirm('Withdraw ₹1,000');
  await sees('Your withdrawal is pending');
  await keep(page, 'fund-withdrawal-unknown');
  // The order keeps the amount that was asked for, before the exit load.
  assert.deepEqual([newest().amount, newest().isSale], [1000, true]);
  assert.ok(units('FLEXI') < before);
  // The app must not send the request again on its own, as that could withdraw twice.
  assert.equal(arrived('getLayout').length, 1);
  await press('See your orders');
  await isAt('ORDERS');
  await page.getByRole('tab', { name: 'History' }).click();
  await sees('₹990.00');
  await page.getByText('₹990.00').locator('visible=true').first().click();
  await sees('Exit load');
  await keep(page, 'fund-withdrawal-order');
  isQuiet();
});

test('a first SIP asks for nominees, is paid, and then offers autopay', async () => {
  const { page, server, press, sees, isAt, confirm, atBank, newest, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=NIFTY50',
    BEGINNER,
  );
  await press('Start a SIP');
  await press('Edit Date');
  await page.getByRole('radio', { name: '12th' }).click();
  // the field is empty, so that nothing stands in front of what is typed
  await page.getByRole('textbox', { name: 'How much?' }).click();
  await page.keyboard.type('1000');
  await page.getByRole('checkbox').click();
  await keep(page, 'fund-sip');
  await press('Proceed');
  // The beginner has no nominee, so the question comes between the order and its confirmation.
  // Declining it does not stop the order.
  await sees('No nominee yet');
  await keep(page, 'fund-nominee');
  await press('Continue without');
  await confirm('Invest ₹1,000 every month');
  await sees('₹1,000 every month');
  await keep(page, 'fund-sip-ways');
  await press(/^UPI/);
  await atBank('Pay ₹1,000');
  await sees('Your SIP has started');
  await keep(page, 'fund-sip-begun');
  // The first instalment is an order like others, marked as coming from a plan.
  assert.deepEqual([newest().isFromPlan, newest().state], [true, 'DONE']);
  await press('Set up autopay');
  await sees('Never miss a SIP');
  await press('Back');
  await sees('Next instalment');
  // Looking at the offer of autopay and going back must leave no mandate behind.
  assert.deepEqual(mandatesOf(server.world.accounts.ofPhone(BEGINNER.phone)!), []);
  await page.goBack();
  await isAt('ASSET_MUTUAL_FUND');
  isQuiet();
});

test('with the registrar, an existing mandate pays for a new SIP', async () => {
  const { page, press, sees, isAt, enter, confirm, newest, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=LIQUID',
    INVESTOR,
    'rta',
  );
  await press('Start a SIP');
  await enter('2000');
  // Days outside 2 to 28 are skipped. On 29 January the candidates are 29, 30, 31, 1, 2 and 3, so
  // the 2nd is taken. At most four days in a row are skipped, so six candidates are enough.
  await press('Edit Date');
  // so soon that the first instalment is paid at once
  await page.getByRole('radio', { name: new RegExp(`^${dayIn(0, 1, 2, 3, 4, 5)}\\D`) }).click();
  await keep(page, 'fund-registrar-days');
  await press('Confirm');
  await press('Proceed');
  await confirm('Invest ₹2,000 every month');
  await press('Pay by autopay');
  // No page of the bank follows, because the mandate already permits the payment.
  await press('Start with ₹2,000');
  await sees('Your SIP has started');
  assert.deepEqual([newest().amount, newest().isFromPlan, newest().state], [2000, true, 'DONE']);
  await press('Done');
  await isAt('ORDERS');
  isQuiet();
});

test('a SIP by autopay is not offered again when the user has gone back, and its answer is lost', async () => {
  const { page, server, press, sees, isAt, enter, confirm, arrived, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=LIQUID',
    INVESTOR,
    'rta',
  );
  await press('Start a SIP');
  await enter('2000');
  await press('Proceed');
  await confirm('Invest ₹2,000 every month');
  await press('Pay by autopay');
  // The answer is lost after three seconds. That leaves time to go back and press the button again
  // while the first request is still under way.
  server.faults.add({ operation: 'payByMandate', kind: 'drop', ms: 3000, times: 1 });
  await press(/^Start /);
  await page.goBack();
  await press('Pay by autopay');
  await press(/^Start /);
  // The second press must not send anything: the app points to the order it has already sent, and
  // the count below stays at one.
  await sees('Your last order was sent');
  await press('Go to your SIPs');
  await isAt('MF_MANAGE_SIP');
  assert.equal(arrived('payByMandate').length, 1);
  isQuiet();
});

test('with the registrar, a SIP that begins later waits for the consent of the bank', async () => {
  const { page, server, press, sees, isAt, enter, confirm, atBank, isQuiet } = await begin(
    '/ASSET_MUTUAL_FUND?symbol=LIQUID',
    BEGINNER,
    'rta',
  );
  // Reads the plans at each call, since they change during the test.
  const plans = () => plansOf(server.world.accounts.ofPhone(BEGINNER.phone)!);
  await press('Start a SIP');
  await enter('2000');
  await press('Edit Date');
  // Far enough ahead that nothing is due at once: in 14 days, or in 10 if that day is not between
  // 2 and 28. On 17 January the first gives the 31st, so the 27th is taken. The \D ends the
  // number, so that 2 finds "2nd" and not "22nd".
  await page.getByRole('radio', { name: new RegExp(`^${dayIn(14, 10)}\\D`) }).click();
  await press('Confirm');
  await press('Proceed');
  await confirm('Invest ₹2,000 every month');
  await sees('Nothing');
  await keep(page, 'fund-sip-later');
  await press('Set up autopay');
  await sees('Never miss a SIP');
  await press('Set up autopay');
  await atBank('Decline');
  await sees('Your bank declined it. You can try again. Your SIP has not started.');
  await keep(page, 'fund-sip-declined');
  // Without the bank's consent there is no plan on the server either, just as the message says.
  assert.deepEqual(plans(), []);

  await press('Try again');
  await sees('Never miss a SIP');
  await press('Set up autopay');
  await atBank('Allow up to ₹50,000');
  // Consent alone does not start the SIP. The user has to go on and start it, and the plan is
  // counted after that.
  await sees('One step left: your SIP has not started yet.');
  await keep(page, 'fund-sip-agreed');
  await press('Continue with your SIP');
  await press('Start the SIP');
  await sees('Your SIP has started');
  await keep(page, 'fund-sip-later-begun');
  // One plan, although the bank was asked twice.
  assert.equal(plans().length, 1);
  await press('Done');
  await isAt('MF_MANAGE_SIP');
  isQuiet();
});
