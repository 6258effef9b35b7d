/*
 * Goes through the help pages as a locked-out user, as a visitor and as somebody signed in.
 * Articles, the ticket form and the chat are web pages in an iframe, so the tests look both at the
 * app around them and at what is inside. Much of it concerns the way back: which page lies beneath
 * which, also after a reload. What the app fills in or offers depends on whether the user has
 * unlocked it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { NOT_READY, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

/** The help, as somebody finds it who has signed in. */
async function openHelp(user = RETURNING) {
  // Returns the whole journey, so that a test can go on with its helpers from the help page.
  const journey = await setOut();
  await journey.signIn('/PROFILE', user);
  await journey.press('Help');
  await journey.sees('Contact us');
  return journey;
}

const SENT = 'Ticket has been submitted successfully.';
const EMAIL = '#request_anonymous_requester_email';

test('a user who has forgotten the PIN finds help, which shows nothing about the owner', async () => {
  const { page, isQuiet, signInLocked, sees, isAt, press } = await setOut({ width: 360, height: 640 });
  const web = page.frameLocator('iframe');
  await signInLocked();
  await page.getByText('Help', { exact: true }).click();
  await sees('To chat with us, sign in first.');
  await keep(page, 'help-locked');
  await press('Crypto and your account');
  await press('Sign-in and PIN');
  await press('Trouble signing in');
  await keep(page, 'help-articles');
  await press('I forgot my PIN');
  await web.getByText('We will send an OTP to your mobile number').waitFor();
  await press('Contact Us Button');
  await sees('Write to us');
  // Counting does not wait, so it comes after "Write to us" has appeared; before that, a count of
  // 0 would prove nothing.
  assert.equal(await page.getByRole('button', { name: /^Chat with us/ }).count(), 0);
  await keep(page, 'help-contact-locked');
  await press(/^Write to us/);
  await isAt('GENERIC_WEBVIEW');
  // The article was in an iframe as well, so the form is found by its address and not by being the
  // first.
  const form = page.frameLocator('iframe[src*="support"]');
  await form.locator(EMAIL).waitFor();
  // time enough for the app to fill in the form, which it must not do on a locked phone
  await page.waitForTimeout(500);
  assert.equal(await form.locator(EMAIL).inputValue(), '');

  // One step back per page, in the reverse order of the way in. A page that was skipped or stacked
  // twice would break the sequence.
  for (const screen of [
    'SUPPORTARTICLEWEBVIEW',
    'SUPPORTARTICLES',
    'SUPPORTSUBTOPICS',
    'SUPPORTTOPICS',
    'SUPPORT',
  ]) {
    await page.goBack();
    await isAt(screen);
  }
  await page.goBack();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  isQuiet();
});

test('a visitor who loads a help page again stays there, and finds the way back', async () => {
  const { page, isQuiet, sees, isAt, press } = await setOut();
  await page.goto(new URL('/SUPPORT', page.url()).href);
  await press('Crypto and your account');
  await press('Sign-in and PIN');
  // Waits for the topics before each reload, so that the second starts from a page that has been
  // restored and not from one still loading.
  for (let i = 0; i < 2; i++) {
    await sees('Trouble signing in');
    await page.reload();
  }
  await sees('Trouble signing in');
  await isAt('SUPPORTSUBTOPICS');
  // beneath a page that was loaded again lies the one with which the app begins
  for (const screen of ['PHONE', 'PHONE', 'SUPPORTTOPICS']) {
    // Two reloads leave two pages with the phone number, and beneath them lies the list of topics
    // from before.
    await page.goBack();
    await isAt(screen);
  }
  await press('Sign-in and PIN');
  await sees('Trouble signing in');
  isQuiet();
});

test('a ticket is sent with the name and number of the user, and confirmed once', async () => {
  const { page, isQuiet, sees, isAt, isGone, press } = await openHelp();
  const web = page.frameLocator('iframe');
  await keep(page, 'help');
  await press(/^Write to us/);
  // the app fills in the form as soon as that has loaded
  const frame = await (await page.waitForSelector('iframe')).contentFrame();
  // Runs inside the frame, where the constants of this file do not exist, so the selector and the
  // expected value are passed in. It waits for the value and not just for the field, which is
  // empty at first.
  await frame?.waitForFunction(
    ([field = '', value]) => document.querySelector<HTMLInputElement>(field)?.value === value,
    [EMAIL, RETURNING.email],
  );
  assert.equal(await web.getByLabel('Phone number').inputValue(), RETURNING.phone);
  await keep(page, 'help-ticket');
  await web.getByLabel('How can we help?').fill('I cannot find my report.');
  await web.getByRole('button', { name: 'Submit' }).click();
  await sees(SENT);
  await isAt('SUPPORT');
  await keep(page, 'help-ticket-sent');
  // The message goes away without being dismissed.
  await isGone(SENT);

  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees('Contact us');
  await isAt('SUPPORT');
  // Checked once the help is back on the screen. The reload restores the page, but must not
  // confirm the ticket a second time.
  assert.equal(await page.getByText(SENT).count(), 0);
  isQuiet();
});

test('a search shows the results for the newest words, and every way back works', async () => {
  const { page, isQuiet, sees, isAt, isGone, press, arrived } = await openHelp();
  await press('Search the help');
  await isAt('SUPPORT_SEARCH');
  const field = page.getByPlaceholder('Search');
  await field.click();
  await page.keyboard.type('nothing', { delay: 20 });
  await sees('No result found');
  // one search after the last letter, and on a busy machine some in between
  assert.ok(arrived('getSearchResults').length < 'nothing'.length);
  await keep(page, 'help-search-nothing');
  // Seven strokes, one for each letter of "nothing", empty the field before the next search.
  for (let i = 0; i < 7; i++) await page.keyboard.press('Backspace');
  await page.keyboard.type('bank withdrawal', { delay: 20 });
  await sees('When will my withdrawal reach the bank?');
  // The old result has to go when the new ones arrive, or both would be on the screen.
  await isGone('No result found');
  await keep(page, 'help-search');
  await press('When will my withdrawal reach the bank?');
  const article = page.frameLocator('iframe');
  await article.getByText('Most withdrawals arrive within minutes.').waitFor();
  // The article's page has a heading of its own, which must not show inside the app.
  await article.getByText('Orvanta help centre').waitFor({ state: 'hidden' });
  await keep(page, 'help-article');
  // Going back from an article skips the search and leads straight to the help.
  await page.goBack();
  await isAt('SUPPORT');
  await page.goBack();
  await isAt('PROFILE');
  isQuiet();
});

test('topics come in the language that was chosen last', async () => {
  const { page, isQuiet, sees, isAt, press } = await openHelp();
  await press('Crypto and your account');
  await sees('Money and rewards');
  await page.getByRole('radio', { name: 'Hinglish' }).click();
  await sees('Paisa aur rewards');
  await keep(page, 'help-topics');
  // Leaves the topics and opens them again, to show that the language outlasts the page on which
  // it was chosen.
  await page.goBack();
  await isAt('SUPPORT');
  await press('Crypto and your account');
  await sees('Paisa aur rewards');
  assert.equal(await page.getByRole('radio', { name: 'Hinglish' }).getAttribute('aria-checked'), 'true');
  await page.getByRole('radio', { name: 'English' }).click();
  await sees('Money and rewards');

  await press('Chat with us');
  // This text comes from the chat itself, so the iframe has opened and also loaded.
  await page.frameLocator('iframe').getByText('How can we help?').waitFor();
  await keep(page, 'help-chat');
  isQuiet();
});

test('a chat that is refused says so', async () => {
  // The sandbox refuses a chat to this user, while the same button opens one for the user of the
  // test above.
  const { isQuiet, sees, isAt, press, arrived } = await openHelp(NOT_READY);
  await press(/^Chat with us/);
  await sees('Something went wrong! Please try again.');
  await isAt('SUPPORT');
  // One request: the app reports the refusal and does not keep trying.
  assert.equal(arrived('getZenchatToken').length, 1);
  isQuiet();
});
