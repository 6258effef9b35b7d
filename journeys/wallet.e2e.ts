/*
 * Checks that the wallet and its history agree with payments made behind the app's back, and that
 * each currency keeps to its own list. `begin` finds the account at the backend, so that a test
 * can receive or withdraw money there while the app shows another page. It does not sign in: a
 * test does that itself and has to name the same user both times. The amounts are traced from step
 * to step, so the order of the payments matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR, RETURNING } from '../sandbox/world/accounts';
import { hurryBanks, receiveTransfer, requestWithdrawal, withdrawalOf } from '../sandbox/world/payments';
import { keep, setOut } from './support';

/**
 * Without arguments this is the returning user at the default size. Another user is given whole,
 * and just the phone number is taken from it.
 */
async function begin({ phone } = RETURNING, size?: { width: number; height: number }) {
  const journey = await setOut(size);
  const { server, page } = journey;
  return {
    ...journey,
    account: server.world.accounts.ofPhone(phone)!,
    /** The entries of the list that the user has open. */
    entries: page.getByText(/^(Deposit by|To) /).locator('visible=true'),
  };
}

test('the wallet shows payments that were made while the user was on another page', async () => {
  const { page, account, entries, isQuiet, sees, press, isAt, isGone, signIn } = await begin();
  await signIn('/WALLET');
  await sees('₹1,00,000');
  await entries.first().waitFor();
  await keep(page, 'wallet');
  // The lower half of the page is history, which can grow; the top edge of the button must still
  // lie within the window.
  const button = await page.getByRole('button', { name: 'Deposit', exact: true }).boundingBox();
  assert.ok(button!.y < page.viewportSize()!.height, 'the buttons lie below the history');

  await press('Deposit');
  await isAt('DEPOSIT');
  receiveTransfer(account, { currency: 'inr', amount: 2500.5 });
  await page.goBack();
  // ₹1,00,000 and the ₹2,500.50 received, shown after going back without a reload.
  await sees('₹1,02,500.50');
  await sees('₹2,500.50');
  await press('Total deposits and withdrawals');
  await sees('₹3,39,599.50');
  await keep(page, 'wallet-totals');
  await page.keyboard.press('Escape');
  await isGone('INR Details');

  // a withdrawal stays reserved in the wallet until it has reached the bank
  await press('Withdraw');
  await isAt('WITHDRAW');
  // The withdrawal is requested and set going in one line, while its page is open in the app. Its
  // ₹500.50 joins the ₹12,000 already reserved, hence ₹12,500.50.
  withdrawalOf(account, requestWithdrawal(account, { currency: 'inr', amount: 500.5 }))!.carryOut();
  await page.goBack();
  await sees('₹12,500.50');
  await sees('Processing');
  // Once the bank is done, the reserved sum falls back to ₹12,000, and the wallet is left with
  // 102,500.50 less 500.50, which is ₹1,02,000.
  hurryBanks(account);
  await press('Refresh');
  await sees('₹12,000');
  await isGone('Processing');
  await sees('₹1,02,000');
  isQuiet();
});

test('the history comes page by page, each entry once, and tells of a refund', async () => {
  const { page, entries, isQuiet, sees, press, isAt, isGone, signIn } = await begin();
  // Stops only the requests for a further page, so the first one still loads. A request without a
  // body gives null; `?.` turns that into undefined, and the request passes.
  const isFurther = (words: string | null) => words?.includes('isFetchMore');
  await page.route(/graphql/, (route) =>
    isFurther(route.request().postData()) ? route.abort() : route.continue(),
  );
  await signIn('/TRANSACTION_HISTORY');
  await entries.first().waitFor();
  await keep(page, 'transactions');
  // The wheel acts where the mouse is, so the mouse has to be over the list first.
  await entries.first().hover();
  await page.mouse.wheel(0, 9000);
  await sees('Try again');
  await keep(page, 'transactions-failed');
  assert.equal(await entries.count(), 20);
  // The block is lifted before the second attempt, which would otherwise fail like the first.
  await page.unroute(/graphql/);
  await press('Try again');
  await sees('₹100.00');
  // The first 20 and 5 more. An entry loaded twice would make the count larger.
  assert.equal(await entries.count(), 25);

  // the older refund has arrived, and has a number by which the bank finds it
  await page.getByText('Where is my money?').last().click();
  await sees(/^Bank RRN: /);
  await keep(page, 'transactions-refund');
  await page.keyboard.press('Escape');
  await isGone('Refund Status');
  await entries.last().click();
  await sees('₹100');
  await keep(page, 'transactions-details');
  await press('Help');
  await isAt('SUPPORTARTICLES');
  assert.equal(new URL(page.url()).searchParams.get('subtopicId'), '213');
  isQuiet();
});

test('rupees, dollars and funds each have a list of their own', async () => {
  const { page, isQuiet, sees, press, isAt, isGone, signIn } = await begin(INVESTOR, {
    width: 360,
    height: 640,
  });
  const list = page.getByRole('tabpanel').locator('visible=true');
  // Waits for an amount of the list's own first; on a list that is still empty the check for
  // foreign entries would pass without proving anything.
  const holds = async (own: string, others: RegExp) => {
    await list.getByText(own).waitFor();
    assert.doesNotMatch(await list.innerText(), others);
  };
  await signIn('/WALLET', INVESTOR);
  await holds('₹16,060.60', /\$/);
  await press('Dollars');
  await holds('$100.87', /₹/);
  await keep(page, 'wallet-dollars');
  await press('Total deposits and withdrawals');
  await sees('USD Details');
  await sees('$4,500.00');
  await page.keyboard.press('Escape');
  await isGone('USD Details');
  await press('All transactions');
  await isAt('TRANSACTION_HISTORY');
  await holds('₹16,060.60', /\$|Fund/);
  await press('US stocks');
  await holds('$100.87', /₹/);
  await press('Funds');
  await holds('₹40,000.00', /Deposit/);
  await keep(page, 'transactions-funds');
  await press(/^Lotus Liquid Fund, sold/);
  await press('Help');
  await isAt('SUPPORTSUBTOPICS');
  isQuiet();
});

test('locked money leads to the orders for which it waits', async () => {
  const { page, isQuiet, sees, press, isAt, signIn } = await begin(INVESTOR, { width: 360, height: 640 });
  await signIn('/', INVESTOR);
  await press(/^Locked Balance/);
  await isAt('WALLET');
  // The sum of the two rows opened below, ₹8,625 for shares and ₹12,000 for crypto.
  await sees('₹20,625');
  await keep(page, 'wallet-locked');
  await press(/^For Indian stock orders ?₹8,625.00$/);
  await sees('Indian stock orders');
  await sees('Infosys');
  await page.goBack();
  await press(/^For crypto orders ?₹12,000.00$/);
  await isAt('ASSET_ORDERS');
  await sees('Solana');
  await page.goBack();
  await press('Dollars');
  // The dollar sign is escaped, since it would otherwise mean the end of the text.
  await press(/^For US stock orders ?\$397.00$/);
  await isAt('ASSET_ORDERS');
  await sees('Apple');
  isQuiet();
});
