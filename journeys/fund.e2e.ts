/*
 * Follows two users through the pages of mutual funds: an investor who looks at a fund already
 * held and works out a risk profile, and a beginner who is stopped for want of an account. Both
 * tests go by what is on the screen and by the address, and ask the server nothing. The investor's
 * steps build on one another, since the saved profile changes what the risk button shows at the
 * end.
 */
import { test } from 'node:test';
import { BEGINNER, INVESTOR } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('from a holding to its fund: how it fares, in what it invests, and what it risks', async () => {
  const { page, signIn, press, sees, isGone, isAt, isQuiet } = await setOut();
  await signIn('/PORTFOLIO?asset=MF', INVESTOR);
  await press(/^Banyan Flexi Cap Fund/);
  await sees('You can withdraw');
  await keep(page, 'fund-holding');
  await press('About the fund');
  await sees('1Y Returns');
  await sees('Purchase of ₹2,500');
  await keep(page, 'fund');
  await page.getByRole('radio', { name: '1Y' }).click();
  await sees('1Y Returns');

  await press('Companies');
  await sees('₹595 crore');
  await press('Show values or shares');
  await sees('8.2%');
  await press('See all (6)');
  await sees('Cipla');
  await keep(page, 'fund-investments');
  // The full list is a page of its own, so going back returns to the fund.
  await page.goBack();
  await press('One-time');
  await sees('₹500');
  await press(/^Fund house/);
  await sees('The company that runs the fund.');
  await keep(page, 'fund-figures');
  await press('Show less');
  await isGone('The company that runs the fund.');
  await press('Exit load: 1% within a year');
  await press('Got it');

  await press('Very high risk');
  await press('Find out');
  // The order counts, because one answer brings up the next question. These four together give the
  // profile "Moderate".
  for (const answer of ['In a few years', 'Wait', 'Quite safe', 'Deposits']) await press(answer);
  await keep(page, 'fund-questions');
  await press('See your profile');
  await sees('Moderate');
  await keep(page, 'fund-profile');
  await press('Save profile');
  await isAt('ASSET_MUTUAL_FUND');
  // The same button led to the questions before. With a saved profile it compares the user with
  // the fund.
  await press('Very high risk');
  await sees(/^Your risk profile is moderate/);
  isQuiet();
});

test('a user without an account for funds is told so before an order or a risk profile', async () => {
  const { page, signIn, press, sees, isGone, until, isQuiet } = await setOut({ width: 360, height: 640 });
  await signIn('/PROFILE', BEGINNER);
  await press(/^Risk profile/);
  await sees('Open a mutual fund account first');
  await page.keyboard.press('Escape');
  await isGone('Open a mutual fund account first');
  // Loading an address starts the app anew, which is why it asks for the PIN again. Building it
  // from the current one keeps the host and port of this test's server.
  await page.goto(new URL('/ASSET_MUTUAL_FUND?symbol=LIQUID', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(BEGINNER.pin);
  await press('Invest once');
  await sees('Open a mutual fund account first');
  await keep(page, 'fund-no-account');
  await press('Not now');
  await isGone('Open a mutual fund account first');
  await press('Start a SIP');
  await press('Open account');
  // Where the user lands is left open; it is enough to have left the fund.
  await until(() => !page.url().includes('ASSET_MUTUAL_FUND'));
  isQuiet();
});
