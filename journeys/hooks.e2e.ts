/*
 * Walks one signed-in account through a page of wallet features: adding money, watching prices,
 * searching, linking a bank account, choosing a card PIN and withdrawing. The steps share that
 * account and build on each other, so their order matters: the withdrawal counts on the money paid
 * in earlier. Texts on the page show what the user is told, while the requests noted by the server
 * show whether polling and subscriptions stay as few as they should.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('the prices, search, forms and payments of a wallet work as the server describes them', async () => {
  const { page, isQuiet, sees, isAt, press, arrived, signIn } = await setOut();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });

  await signIn('/DYNAMIC?pageName=HOOKS');
  await sees('Current value');
  await press('Gain');
  await sees('Your gain');

  // an amount is checked whether it is typed, picked or pasted, and the payment is followed to its end
  await field('Amount').pressSequentially('12.5');
  await sees('Add ₹100 or more');
  // The button adds to what was typed instead of replacing it: 12.5 + 500 = 512.5.
  await press('+ ₹500');
  assert.equal(await field('Amount').inputValue(), '512.5');
  // Twelve times 512.5, so this figure has followed the new amount.
  await sees('₹6,150.00');
  // One rupee above the limit, filled in at once with its sign and commas, as a paste would do.
  await field('Amount').fill('₹1,00,001');
  await sees('You can add ₹1,00,000 a day');
  await keep(page, 'hooks-amount');
  await press('Half of the limit');
  await press('Pay from my bank ₹50,000.00');
  await sees('Checking with your bank');
  // the payment keeps the amount of the press, whatever is typed afterwards
  await field('Amount').pressSequentially('500');
  await keep(page, 'hooks-payment');
  await sees('Paid');
  // Noted once the payment has ended, and compared further down: a later request would mean that
  // the page still asks about it.
  const asked = arrived('getPaymentProgress').length;

  // prices move without a new subscription
  await press('Ethereum');
  const price = page.getByText(/^₹2,\d\d,\d{3}\.\d\d$/).first();
  const before = await price.textContent();
  const feeds = arrived('fetchQuotes').length;
  // Waits for the old text to vanish from the whole page, as the new price cannot be known
  // beforehand.
  await page.waitForFunction((old) => !document.body.textContent.includes(String(old)), before);
  await keep(page, 'hooks-prices');
  assert.equal(arrived('fetchQuotes').length, feeds);
  assert.equal(arrived('getPaymentProgress').length, asked);

  await field('Search all coins').pressSequentially('dogec');
  await sees('Dogecoin');
  await field('IFSC code').pressSequentially('hdfc0001234');
  await sees('HDFC Bank');
  await keep(page, 'hooks-forms');
  await press('Link this account');
  await sees('Savings account at HDFC Bank');
  await isAt('BANK_DETAILS');
  await page.goBack();
  await sees('Account linked');
  await page.goBack();

  await press('Infosys');
  await press('Add to my watchlist');
  await sees('Added to your watchlist');
  for (const digit of '125934') await press(digit);
  await sees('Easy to guess');
  await keep(page, 'hooks-keypad');
  await press('Set this PIN');
  await sees('Your card has a new PIN');

  // Zero, a lone point and more than the wallet holds must each leave the button disabled.
  for (const amount of ['0', '.', '9,99,999']) {
    await field('Amount to withdraw').fill(amount);
    await page.getByRole('button', { name: 'Withdraw', exact: true, disabled: true }).waitFor();
  }
  await sees('Your balance is too low');
  // The wallet holds 1,50,000 here: 1,00,000 from the start and the 50,000 paid in above.
  await press('50%');
  // half of the wallet, which holds the payment by now
  assert.equal(await field('Amount to withdraw').inputValue(), '75,000');
  await press('Withdraw');
  await keep(page, 'hooks-withdrawal');
  await press('Withdraw ₹75,000.00');
  await sees(/^Enter the secure PIN/);
  await page.keyboard.type(RETURNING.pin);
  await sees('The money goes to HDFC Bank ··5678.');
  await page.keyboard.type(OTP);
  await press('Verify OTP');
  await sees('₹75,000 is on its way to your bank account.');
  isQuiet();
});
