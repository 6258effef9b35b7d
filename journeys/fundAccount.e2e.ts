/*
 * Opens an account for mutual funds in the browser and compares the outcome with the sandbox's own
 * records. The tests reach those records through server.world, either to prepare a user before
 * signing in, to change the user's standing halfway, or to read what was stored. The first goes
 * through all steps with nothing known, the second starts with details given for a deposit, and
 * the last two cover users who are held up and later let through.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER, NOT_READY, OTP, REFUSED } from '../sandbox/world/accounts';
import { depositorOf } from '../sandbox/world/depositors';
import { identityOf } from '../sandbox/world/identity';
import { nomineesOf } from '../sandbox/world/nominees';
import { personOf } from '../sandbox/world/person';
import { keep, setOut } from './support';

test('an account for funds is opened step by step, and can be used at once', async () => {
  const { page, server, arrived, signIn, sees, press, fill, isAt, isQuiet } = await setOut();
  const account = server.world.accounts.ofPhone(BEGINNER.phone)!;
  // Opens the list that belongs to a question and picks an answer. It waits until the list has
  // gone, or the next question could be pressed while the old list still covers it.
  const choose = async (question: string, answer: string) => {
    await page.getByRole('group', { name: question }).getByRole('button').click();
    const option = page.getByRole('radio', { name: answer, exact: true });
    await option.click();
    await option.waitFor({ state: 'detached' });
  };

  await signIn('/DYNAMIC?pageName=ACCOUNTS&tab=mf', BEGINNER);
  await press(/^About you/);
  await sees('Open it in a few minutes');
  await keep(page, 'fund-account');
  await press('Continue');

  await sees('A few questions');
  await keep(page, 'fund-account-details');
  await press('Single');
  await fill('Mother’s name', 'Lata 2-Rao');
  await choose('Occupation', 'Self-employed');
  await choose('Source of income', 'Savings');
  await press('₹1–5 lakh');
  await press('Continue');
  await sees('Who should inherit your funds?');
  await keep(page, 'fund-account-nominee');
  await press('Not now');
  await sees('Continue without a nominee');
  // No field is chosen first, so this also shows that the one for the code has the focus.
  await page.keyboard.type(OTP);
  await press('Verify OTP');

  // the known bank account is filled in, and can be replaced
  await isAt('MF_BANK_DETAIL');
  assert.equal(await page.getByLabel('Account number').inputValue(), '50100012345678');
  await keep(page, 'fund-account-bank');
  await press('Edit');
  const enterAccount = async (number: string) => {
    await fill('Account number', number);
    // The form wants the number twice, and both entries must agree for the bank's answer to be
    // what is tested.
    await fill('Confirm account number', number);
    await press('Continue');
  };
  // The sandbox refuses this number and accepts the one ending in 9, so both outcomes come from
  // the same form.
  await enterAccount('123456780');
  await sees('This account is not in your name.');
  await keep(page, 'fund-account-refused');
  await press('Edit details');
  await enterAccount('123456789');
  await sees('Your bank account is verified');
  await keep(page, 'fund-account-verified');

  // Without exact, the name would match any button that contains "Sign".
  await page.frameLocator('iframe').getByRole('button', { name: 'Sign', exact: true }).click();
  await sees('Your account is open');
  await keep(page, 'fund-account-open');
  // The second value of each submission names its section, so this relies on the order of the keys
  // in data. The bank appears twice, once for the refused number and once for the accepted one;
  // the other sections are sent once, in the order of the steps.
  assert.deepEqual(
    arrived('submitMFKycData').map(({ args }) => Object.values(args.data as object)[1]),
    ['additional_data', 'nominee_data', 'bank_data', 'bank_data'],
  );
  // The accepted number has replaced the one that was filled in at first.
  assert.equal(identityOf(account).bank?.accountNumber, '123456789');
  await press('Explore funds');
  await isAt('ASSETHOME');
  isQuiet();
});

test('an account for funds asks for nothing that a deposit was told', async () => {
  const { page, server, signIn, sees, press, isAt, isQuiet } = await setOut();
  const account = server.world.accounts.ofPhone(BEGINNER.phone)!;
  // Changes the stored person in place, and before the sign-in, so that the app finds the answers
  // when it first asks for them. The source of income is left out, and is therefore the one
  // question to answer below.
  Object.assign(personOf(account), {
    occupation: 'STUDENT',
    marital_status: 'SINGLE',
    gross_annual_income: '1_5',
    mother_name: 'Lata Rao',
  });
  depositorOf(account).nominee = {
    first_name: 'Lata',
    last_name: 'Rao',
    dob: '08/03/1961',
    nominee_relationship: 'Mother',
  };
  await signIn('/MF_PROCEED', BEGINNER);
  await press('Continue');
  await sees('Student');
  await keep(page, 'fund-account-known');
  await page.getByRole('group', { name: 'Source of income' }).getByRole('button').click();
  await page.getByRole('radio', { name: 'Savings' }).click();
  await press('Continue');
  await press('Add a nominee');
  await sees('Your nominee for deposits');
  await keep(page, 'fund-account-known-nominee');
  await press('Add Lata Rao');
  await isAt('MF_NOMINEE_SCREEN');
  await press('Done');
  await sees('Confirm your nominees');
  await page.keyboard.type(OTP);
  await press('Verify OTP');
  await isAt('MF_BANK_DETAIL');
  // A single nominee gets the whole share of 100. The date is turned round on the way: 08/03/1961,
  // with the day first, is stored as 1961-03-08.
  assert.deepEqual(nomineesOf(account), [
    { name: 'Lata Rao', percentage: 100, relationship: 'Mother', dob: '1961-03-08' },
  ]);
  isQuiet();
});

test('a user who cannot go on learns why, and where to go', async () => {
  const { page, server, signIn, sees, press, isAt, isGone, isQuiet } = await setOut();
  await signIn('/MF_PROCEED', REFUSED);
  // The first question about the user's status fails, and just that one. The journey has no step
  // for it, so the app has to get over it and still reach the message about the hold.
  server.faults.add({ operation: 'getMFKYCStatus', kind: 'fail', times: 1 });
  // This is the stored object and not a snapshot: changing it further down changes what the server
  // answers.
  const { funds } = identityOf(server.world.accounts.ofPhone(REFUSED.phone)!);
  await press('Continue');
  await sees(/is on hold/);
  await keep(page, 'fund-account-blocked');
  await press('Contact support');
  await isAt('SUPPORT');
  await page.goBack();
  await isAt('MF_PROCEED');
  // Coming back from support must not bring the message up again.
  await isGone(/is on hold/);

  // With the hold lifted, the same button leads further, to an account that has failed. From there
  // "Try again" goes back to the start, and the next attempt reaches the questions.
  funds.isBlocked = false;
  await press('Continue');
  await isAt('MF_ERROR');
  await sees('Your account is not open yet');
  await keep(page, 'fund-account-failed');
  await press('Try again');
  await isAt('MF_PROCEED');
  await press('Continue');
  await sees('A few questions');
  isQuiet();
});

test('a user who has not proved who they are does so first, and then goes on', async () => {
  const { page, server, signIn, sees, press, isAt, isQuiet } = await setOut();
  await signIn('/MF_PROCEED', NOT_READY);
  await press('Verify your identity');
  await isAt('KCP');
  const identity = identityOf(server.world.accounts.ofPhone(NOT_READY.phone)!);
  // Stands in for the checks of identity, which the user would go through on this page. Going back
  // then has to pick up the new state without a new sign-in.
  Object.assign(identity, { flow: 'Express', basic: 'PASS', express: 'PASS' });
  await page.goBack();
  await press('Continue');
  await sees('A few questions');
  isQuiet();
});
