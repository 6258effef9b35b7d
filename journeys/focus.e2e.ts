/*
 * Drives the app in a real browser through keys and the clipboard, and checks where the focus is,
 * what a screen reader is told and what reaches the server. The three tests share no state: each
 * gets its own page from setOut and ends with isQuiet. In the purchase the order of steps matters,
 * because the test changes the lifetime of a price on the server while the order is open.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP } from '../sandbox/world/accounts';
import { setOut } from './support';

test('a purchase by keyboard: the focus is always somewhere, and what changes is said', async () => {
  const { page, server, isQuiet, sees, signIn, arrived } = await setOut();
  // A hidden button of the same name may still be in the document, so only a visible one counts.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).locator('visible=true');
  const enter = async (name: string | RegExp) => {
    await button(name).focus();
    await page.keyboard.press('Enter');
  };
  /** Waits until something of this role and name has the focus. */
  const isOn = (role: 'main' | 'dialog' | 'button', name: string) =>
    page.getByRole(role, { name, exact: true }).and(page.locator(':focus')).waitFor();
  /** Waits until a screen reader is told these words. */
  const hears = (words: string) =>
    page.locator('[aria-live]', { hasText: words }).first().waitFor({ state: 'attached' });

  await signIn('/ASSET?symbol=btc');
  await isOn('main', 'Asset');
  await sees('About Bitcoin');
  // A price now lasts two seconds, so that it runs out while the buy button has the focus.
  server.world.quoteSeconds = 2;
  await enter('Buy');
  await sees('₹1,00,000');
  await page.getByRole('textbox').locator('visible=true').fill('500');
  await enter('Check your order');
  await isOn('main', 'Check your order');
  // The button that is about to go gets the focus, since losing it is the case to test: the focus
  // has to move on to "Refresh price" by itself.
  await button('Buy for ₹500.00').focus();
  await hears('The price has expired');
  await isOn('button', 'Refresh price');
  // Has to come before the refresh. With two seconds, the new price could expire during the pause
  // of one second further down.
  server.world.quoteSeconds = 30;
  await page.keyboard.press('Enter');
  await sees(/^Buy for/);
  // meant for the button before it, this must not buy
  await page.keyboard.press('Enter');
  await isOn('button', 'Buy for ₹500.00');
  // Proves that the early Enter sent no order, although the buy button had the focus.
  assert.equal(arrived('createOrderV2').length, 0);
  // a screen reader has to say its name first
  await page.waitForTimeout(1000);
  await page.keyboard.press('Enter');
  await isOn('main', 'Your order');
  // the question comes before a screen reader has told the result, so it begins with that
  await isOn(
    'dialog',
    'You bought Bitcoin. How likely are you to recommend Orvanta to a friend or colleague?',
  );
  await page.keyboard.press('Escape');
  await isOn('main', 'Your order');
  // The dialog must have left the document before the next key goes to the page beneath it.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await enter('Close');
  // Closing the order gives the focus back to the button that opened it.
  await isOn('button', 'Buy');
  isQuiet();
});

test('a code can be pasted, into its field and anywhere on its page', async () => {
  const { page, sees, press, isQuiet } = await setOut();
  const paste = async (text: string) => {
    // A real paste needs text on the clipboard and the keys; fill would set the value without a
    // paste event. The permissions granted below must come before the first call.
    await page.evaluate((words) => navigator.clipboard.writeText(words), text);
    await page.keyboard.press('Control+V');
  };
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await sees('Enter your Mobile Number');
  const number = page.getByPlaceholder('10-digit number');
  await number.click();
  await paste('+91 98765 43210');
  // The country code and the spaces are dropped: "+91 98765 43210" leaves the ten digits
  // 9876543210.
  assert.equal(await number.inputValue(), '9876543210');
  await press('Verify Number');
  await sees('Enter OTP');
  const field = page.getByRole('textbox', { name: 'OTP' });
  await field.click();
  await paste(`Your code for ₹500 is ${OTP}`);
  // The message also contains the number 500, which must not end up in the code.
  assert.equal(await field.inputValue(), OTP);
  // A pasted code can still be edited: without its last digit and with that typed again, it is the
  // same as before.
  await page.keyboard.press('Backspace');
  await page.keyboard.type(OTP.slice(-1));
  assert.equal(await field.inputValue(), OTP);
  await page.keyboard.press('Enter');
  await sees('Enter Your PIN');
  isQuiet();
});

test('keys scroll a page in which the user has clicked, and no outline surrounds it', async () => {
  const { page, sees, until, signIn, isQuiet } = await setOut();
  await signIn('/WALLET');
  await sees('Deposits and withdrawals');
  const frame = page.getByRole('main', { name: 'Wallet' });
  await frame.and(page.locator(':focus')).waitFor();
  // "auto" is the style of the browser's own focus ring, which would otherwise surround the whole
  // page here, as it has the focus.
  assert.notEqual(await frame.evaluate((main) => getComputedStyle(main).outlineStyle), 'auto');
  const heading = page.getByText('Deposits and withdrawals', { exact: true }).locator('visible=true');
  // Measured from the top of the window, so the number falls when the page scrolls down.
  const top = async () => (await heading.boundingBox())?.y ?? 0;
  await heading.click();
  const before = await top();
  await page.keyboard.press('PageDown');
  await until(async () => (await top()) < before);
  isQuiet();
});
