/*
 * Opens an account for US stocks in two ways: by one declaration, and by a form of three steps
 * that ends in a signature. Both tests act on the pages and compare the result with the requests
 * that arrived and with the user's identity record at the backend. `begin` looks that record up
 * for the user who signs in later, and a test may also change it to play the broker's decision.
 * The order of the steps matters, since later checks count on what earlier pages have saved.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BEGINNER } from '../sandbox/world/accounts';
import { identityOf } from '../sandbox/world/identity';
import { keep, setOut } from './support';

async function begin() {
  const journey = await setOut();
  const { page, server } = journey;
  const identity = identityOf(server.world.accounts.ofPhone(BEGINNER.phone)!);
  return {
    ...journey,
    identity,
    // A click needs exactly one match, so both helpers look at visible elements alone and pass
    // over any that a hidden page may hold.
    tick: () => page.getByRole('checkbox').locator('visible=true').click(),
    follow: (name: string) => page.getByRole('link', { name }).locator('visible=true').click(),
  };
}

test('a declaration opens an account for US stocks', async () => {
  const { page, identity, arrived, isQuiet, signIn, sees, isAt, press, fill, tick, follow } = await begin();
  await signIn('/PORTFOLIO?asset=USST', BEGINNER);
  await press('Buy US stocks');
  await press('Get Started');
  await sees('Details Required');
  await fill('Address', '7, Marina Road');
  await fill('PIN Code', '999999');
  await sees('Please enter a valid PIN Code');
  await keep(page, 'us-account-pin');
  // two codes quickly: the last one counts
  await fill('PIN Code', '110001');
  // Typed with a space, but declared as `600001` further down. Chennai has to win over the place
  // of `110001`, whichever lookup is answered last.
  await fill('PIN Code', '600 001');
  await sees('Chennai, Tamil Nadu');
  await keep(page, 'us-account-place');
  await press('Continue');
  await sees("You're almost done!");
  await keep(page, 'us-account-declaration');

  // The box is ticked from the start, so this click takes the consent away and brings up the way
  // to support. The next `tick` gives it back, which is why the declaration ends with
  // `user_consent: true`.
  await tick();
  await sees('Contact Support');
  await keep(page, 'us-account-refusing');
  await follow('Terms and Conditions');
  await isAt('US_STOCK_KYC_TNC');
  await page.frameLocator('iframe').getByText('DRAFT').waitFor();
  await keep(page, 'us-account-terms');
  await press('Back');
  // Still shown after the visit to the terms: the withdrawn consent has to survive leaving the
  // page and coming back.
  await sees('Contact Support');
  await tick();
  await follow('additional KYC information');
  await sees('7, Marina Road');
  // an address stays in the browser's history
  assert.equal(new URL(page.url()).search, '');
  await page.goBack();
  await press('Submit');
  await sees('Account Under review');
  await keep(page, 'us-account-review');
  const [declared] = arrived('submitUSSKyc');
  // The timestamp differs on every run, so it is split off and the rest can be compared exactly.
  const { timestamp, ...data } = Object(declared?.args).data;
  assert.deepEqual(data, {
    address: '7, Marina Road',
    pincode: '600001',
    city: 'Chennai',
    state: 'Tamil Nadu',
    user_consent: true,
  });
  await press('Ok');
  await isAt('MARKET');
  await page.goBack();
  // With a review pending, the button leads back to its status and not to a second application.
  await press('Buy US stocks');
  await sees('Account Under review');
  await press('Explore US Stocks');
  await page.goBack();
  // Plays the approval by writing to the backend's record. From then on the same button has to
  // lead to the market.
  identity.usStocks = 'PASS';
  await press('Buy US stocks');
  await isAt('MARKET');
  isQuiet();
});

test('an account for US stocks is applied for in three steps, and signed', async () => {
  const { page, server, identity, arrived, isQuiet, signIn, sees, isAt, press, fill, tick } = await begin();
  const saved = () => arrived('/us-stocks/api/v1/save_user_identity_data').map(({ args }) => Object(args));
  // Picks from a sheet that can be searched. Six letters are enough to narrow the list, such as
  // `Aurang` for Aurangabad, and the exact name then picks the one row. It waits until the sheet
  // is gone, so that the next press cannot land on a sheet that is still closing.
  const choose = async (row: RegExp, heading: string, option: string) => {
    await press(row);
    const sheet = page.getByRole('dialog', { name: heading });
    await sheet.getByPlaceholder('Search').fill(option.slice(0, 6));
    await sheet.getByRole('radio', { name: option, exact: true }).click();
    await sheet.getByRole('button', { name: 'Submit' }).click();
    await sheet.waitFor({ state: 'detached' });
  };
  const pick = async (field: string, option: string) => {
    await press(field);
    await page.getByRole('radio', { name: option, exact: true }).click();
  };

  await signIn('/PORTFOLIO?asset=USST', BEGINNER);
  await press('Your details for the US broker');
  await press('Male');
  await press('Single');
  await keep(page, 'us-steps-personal');
  await fill('Address Line 1', '7, Marina Road');
  await fill('Address Line 2', 'Mylapore');
  // This code has the right form and is refused only when the step is handed in, so the other
  // fields must be filled before the message can appear.
  await fill('Postal Code', '999999');
  await choose(/^Select Your State/, 'Select Your State', 'Bihar');
  await choose(/^Select Your City/, 'Select Your City', 'Aurangabad');
  // a city of another state does not stay
  await choose(/^Select Your State/, 'Select Your State', 'Tamil Nadu');
  // The heading is back in place of Aurangabad, which shows that changing the state has emptied
  // the city.
  await sees('Select Your City');
  await choose(/^Select Your City/, 'Select Your City', 'Chennai');
  await press('Proceed to Financial details');
  await sees('This PIN code does not exist');
  await keep(page, 'us-steps-refused');
  await fill('Postal Code', '600004');
  await press('Proceed to Financial details');

  await pick('Select your employment status', 'Private Sector');
  await keep(page, 'us-steps-employed');
  await fill('Company Name', 'Nilgiri Software');
  // The row's name now includes the choice made before, so it has to be found by the longer text.
  // The company typed for the first choice must not be sent along with the second; the check below
  // expects it empty.
  await pick('Select your employment status: Private Sector', 'Student');
  await pick('Select your objective for investment', 'New to investing');
  await press('< 1 year');
  await press('Low');
  for (const question of ['Annual Income', 'Liquid Net Worth', 'Total Net Worth'])
    await page.getByRole('group', { name: question }).getByRole('button', { name: '< 1 Lakh' }).click();
  await keep(page, 'us-steps-financial');
  await press('Proceed to Legal details');
  await isAt('LEGALDETAILS');
  assert.deepEqual([saved().at(-1).employmentStatus, saved().at(-1).employmentCompany], ['STUDENT', '']);

  // back, change, and on again: only what has changed is sent
  await page.goBack();
  // Two steps back, from the legal page past the financial one to the personal details.
  await page.goBack();
  await press('Married');
  // Counted after the change but before it is handed in. The personal step then saves once and the
  // untouched financial step not at all, which makes exactly one more.
  const before = saved().length;
  await press('Proceed to Financial details');
  await isAt('FINANCIALDETAILS');
  await press('Proceed to Legal details');
  await isAt('LEGALDETAILS');
  assert.equal(saved().length, before + 1);

  for (const question of ['Exposed Person', 'Public Company', 'brokerage firm'])
    await page.getByRole('group', { name: question }).getByRole('button', { name: 'No' }).click();
  await tick();
  await keep(page, 'us-steps-legal');
  await press('Proceed');
  await fill('Signature', 'Kabir Rao');
  await keep(page, 'us-steps-signature');
  // it is handed in, and only the answer is lost
  server.faults.add({ path: '/us-stocks/api/v1/submit_for_kyc_processing', kind: 'drop', times: 1 });
  // The request takes effect at the backend although the page gets no answer. The user must still
  // reach the completed page, and the record below must say `PROCESSING`.
  await press('SUBMIT');
  await sees('US Stocks KYC completed!');
  await keep(page, 'us-steps-signed');
  await press('CLOSE');
  await sees(/^The details are not editable/);
  await keep(page, 'us-steps-read-only');
  assert.equal(identity.usStocks, 'PROCESSING');
  // The details can no longer be edited, but the steps can still be read in both directions.
  await press('Previous');
  await isAt('FINANCIALDETAILS');
  await press('Next');
  await press('Close');
  await isAt('PORTFOLIO');
  isQuiet();
});
