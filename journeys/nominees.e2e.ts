/*
 * Follows a beginner through naming nominees for mutual funds, changing them during a purchase,
 * and starting and cancelling monthly plans. begin prepares the account but leaves signing in to
 * enter, so each test can still change the world before the app loads anything. The tests act on
 * the page and then compare the result with the sandbox's nominees and plans, or with the calls
 * that arrived at its server.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, OTP } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { nomineesOf } from '../sandbox/world/nominees';
import { plansOf } from '../sandbox/world/plans';
import { keep, setOut } from './support';

async function begin(address: string) {
  const journey = await setOut();
  const { page, server, press, sees, signIn } = journey;
  const account = server.world.accounts.ofPhone(BEGINNER.phone)!;
  const { funds } = identityOf(account);
  // The same funds object is handed to the tests, and two of them also set its signature before
  // they call enter.
  funds.details = 'PASS';
  return {
    ...journey,
    account,
    funds,
    // Signing in is put off until the test asks for it, because what is pushed or set in the world
    // should be there when the page first asks.
    enter: () => signIn(address, BEGINNER),
    confirm: async (title: string) => {
      await sees(title);
      await page.keyboard.type(OTP);
      await press('Verify OTP');
    },
    /** Enters a nominee who was born so many years ago. */
    name: async (name: string, relation: string, years: number) => {
      await page.getByLabel('Nominee’s name').locator('visible=true').click();
      await page.keyboard.type(name);
      await press(relation);
      await press(/^Date of birth/);
      const year = page.getByRole('slider', { name: /year/i });
      await year.focus();
      // The age is counted from the year on which the slider starts, one press for each year: 5
      // means five presses. The day and the month stay as the form offers them.
      for (let i = 0; i < years; i++) await page.keyboard.press('ArrowUp');
      await press('Confirm');
    },
  };
}

test('an account for funds gets nominees, who share it as the user says', async () => {
  const journey = await begin('/MF_PROCEED');
  const { page, account, enter, confirm, name, sees, press, isAt, isGone, isQuiet } = journey;
  await enter();
  await press('Continue');
  await sees('Add a nominee');
  await keep(page, 'nominee-form');
  await name('Kabir  rao', 'Mother', 20);
  // One entry breaks two rules, and both messages must show together: the name is refused, and a
  // mother born 20 years ago is too young.
  await sees('Nominee and Investor name should be different');
  await sees("Mother's age should be greater than Investor's age");
  await keep(page, 'nominee-wrong');
  // The date of birth is left alone. A new name settles the first message, and Spouse settles the
  // second, since the rule on age was about a mother.
  await page.getByLabel('Nominee’s name').fill('Lata Rao');
  await press(/^Spouse/);
  await press('Add');
  await sees('Your nominees');

  await press('Add another');
  await name('Om Rao', 'Son', 5);
  // Five years is under 18, so the form now asks for a guardian as well.
  await sees(/^Your nominee is under 18/);
  await page.getByLabel('Guardian’s name').click();
  await page.keyboard.type('Asha Rao');
  // The search is limited to this group because Mother is also one of the nominee's own
  // relationships.
  await page.getByRole('group', { name: 'Relationship with nominee' }).getByText('Mother').click();
  await keep(page, 'nominee-minor');
  await press('Add');
  await sees('Guardian: Asha Rao, mother');

  await press('Change the shares');
  const share = (place: number) => page.getByLabel(`Share in percent of nominee ${place}`);
  // With two nominees at 50 each, 70 and 50 make 120, hence too much by 20%. Setting the second to
  // 30 brings the sum back to 100.
  await share(1).fill('70');
  await sees('Too much by 20%');
  await keep(page, 'nominee-shares');
  await share(2).fill('30');
  await press('Continue');
  await isGone('Who gets how much?');
  await sees('70%');

  await press('Edit');
  await press('Remove Om Rao');
  await keep(page, 'nominee-remove');
  await press('Remove');
  await sees('100%');
  await keep(page, 'nominee-editing');
  // Going back gives up the editing: the removed nominee is there again, and the shares read 50%
  // each, no longer the 100% shown while editing. The comparison at the end expects these same
  // halves.
  await page.goBack();
  await sees('2. Om Rao');
  await sees('50%');
  await keep(page, 'nominee-list');

  await press('Done');
  await confirm('Confirm your nominees');
  await isAt('MF_BANK_DETAIL');
  // The order counts too: the nominee added first comes first.
  assert.deepEqual(
    nomineesOf(account).map(({ name, percentage, relationship }) => [name, percentage, relationship]),
    [
      ['Lata Rao', 50, 'Spouse'],
      ['Om Rao', 50, 'Son'],
    ],
  );
  await page.goBack();
  await isAt('HOME');
  isQuiet();
});

test('a first purchase at a fund house can have other nominees, and goes on to its payment', async () => {
  const journey = await begin('/ASSET_MUTUAL_FUND?symbol=GOLD');
  const { page, account, funds, enter, confirm, name, sees, press, fill, isAt, arrived, isQuiet } = journey;
  funds.signature = 'PASS';
  // A nominee already on the account is what makes the purchase ask whether to use the same ones.
  nomineesOf(account).push({ name: 'Lata Rao', percentage: 100, relationship: 'Mother', dob: '1961-03-08' });
  await enter();
  await press('Invest once');
  await fill('How much?', '100');
  await page.getByRole('checkbox').click();
  await press('Proceed');
  await sees('Use the same nominees?');
  await press('Change nominees');
  await sees('Lata Rao');
  await press('Edit');
  // Removing the last nominee leads straight to the form for a new one, so the list is never left
  // empty here.
  await press('Remove Lata Rao');
  await press('Remove');
  await sees('Add a nominee');
  await name('Ravi Rao', 'Father', 60);
  await press('Add');
  await sees('Ravi Rao');
  await press('Done');
  await confirm('Invest ₹100');
  await sees('How do you want to pay?');
  assert.deepEqual(
    nomineesOf(account).map(({ name }) => name),
    ['Ravi Rao'],
  );
  // The default keeps the destructuring from failing when no such call arrived; args is then
  // undefined, and the next assertion throws instead.
  const [{ args } = {}] = arrived('submitMFUserConsent');
  // The ids are compared in order, so a consent that is missing, added or moved fails the test.
  assert.deepEqual(
    (args!.params as readonly { consent_entity_id: number }[]).map((each) => each.consent_entity_id),
    [6, 4, 7, 21],
  );
  await press('Back');
  await isAt('TRADE');
  isQuiet();
});

test('a SIP begins with its first payment, gets its mandate, and is cancelled in the list', async () => {
  const journey = await begin('/ASSET_MUTUAL_FUND?symbol=GOLD');
  const { page, server, account, funds, enter, confirm, sees, press, fill, isAt, isGone, arrived, isQuiet } =
    journey;
  const atBank = (name: RegExp) => page.frameLocator('iframe').getByRole('button', { name }).click();
  funds.signature = 'PASS';
  // A second plan from before lets the test cancel one with a lost answer and the other normally,
  // and reach the empty list only after both.
  plansOf(account).push({ id: 'an older one', symbol: 'NIFTY50', amount: 5000, day: 5 });
  await enter();
  await press('Start a SIP');
  await press('Edit Date');
  await page.getByRole('radio', { name: '12th' }).click();
  await fill('How much?', '100');
  await page.getByRole('checkbox').click();
  await press('Proceed');
  await press('Continue without');
  await confirm('Invest ₹100 every month');
  await press(/^UPI/);
  await atBank(/^Pay/);
  // Two screens in a row have a button with this label. The text awaited in between makes sure
  // that the second press reaches the second screen.
  await press('Set up autopay');
  await sees('Never miss a SIP');
  await press('Set up autopay');
  await atBank(/^Allow/);
  await sees('You approved autopay');
  await press('Done');

  await isAt('ASSET_MUTUAL_FUND');
  await press('See your units');
  await press('Your SIPs');
  await press('Report a problem with a fund');
  await sees('Is something wrong with a fund?');
  await keep(page, 'sip-complaints');
  await page.keyboard.press('Escape');
  await isGone('Is something wrong with a fund?');
  await sees('₹100 on the 12th of every month');
  await keep(page, 'sips');

  await press(/^Sunbird Gold Fund/);
  await keep(page, 'sip');
  // The answer to the first cancellation is dropped once. The user is told to look at the list,
  // the plan is gone from it, and exactly one call arrived, so the app did not repeat the request
  // by itself. The next cancellation meets no fault.
  server.faults.add({ operation: 'cancelMutualfundSipOrder', kind: 'drop', times: 1 });
  await press('Cancel this SIP');
  await sees('We could not confirm this. Please check your SIPs before you try again');
  await isGone(/^Sunbird Gold Fund/);
  assert.equal(arrived('cancelMutualfundSipOrder').length, 1);
  await press(/^Orchid Nifty/);
  await press('Cancel this SIP');
  await sees('SIP order cancelled successfully');
  await sees('No SIPs yet');
  await keep(page, 'sips-none');
  assert.deepEqual(plansOf(account), []);
  isQuiet();
});
