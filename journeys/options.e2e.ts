/*
 * Walks from a Reliance call in the portfolio through its option contracts to an order for a put.
 * On the way it holds back and fails the request for the contracts, to check that the list shows
 * only those of the chosen day. The days come from the same expiryMonths that the sandbox uses, so
 * the test does not depend on today's date.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { expiryMonths } from '../sandbox/areas/stocks/options';
import { INVESTOR } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

const CHAIN = 'getOptionsSections';

test('option contracts are listed by the day on which they end, and lead to an order', async () => {
  const journey = await setOut();
  const { page, server, arrived, sees, isGone, press, tryAgain, signIn, until, isAt, isQuiet } = journey;
  // Needs at least four months, of which the third is skipped, and at least three days in the
  // second.
  const [first, second, , closed] = expiryMonths();
  const [quick, slow, failing] = second!.list.map(({ monthAndDay }) => monthAndDay);
  /** The first contract on that day. */
  const contract = (day?: string) => new RegExp(`^RELIANCE ${day} \\d{4}(\\.5)? CE$`);

  await signIn('/PORTFOLIO?asset=INDIAN_STOCKS', INVESTOR);
  await press(/Reliance 2,925 Call/);
  await isAt('DYNAMIC');
  await sees('Sell Reliance 2,925 Call');
  await sees(contract(first!.list[0]!.monthAndDay));
  await keep(page, 'options');
  // the page resets its entries, and its feed still follows the contracts
  await journey.pull();
  await until(
    () => arrived('fetchDynamicLayout').filter(({ args }) => Object(args).page === 'IE_ASSET').length > 1,
  );
  await journey.seesPriceMove(/^₹\d\d\d\.\d\d$/);

  await press(second!.month);
  await sees(contract(quick));
  // The slow day is asked for while answers are held, and then the user returns to the quick one,
  // which was listed before. When the held answer is let go, it must not replace the list of the
  // day now chosen.
  const answer = server.faults.hold(CHAIN);
  await press(slow!);
  await press(quick!);
  await sees(contract(quick));
  answer();
  // That something does not appear cannot be awaited, so the late answer gets half a second to do
  // its harm.
  await page.waitForTimeout(500);
  assert.equal(await page.getByText(contract(slow)).count(), 0);

  server.faults.add({ operation: CHAIN, kind: 'fail' });
  await press(failing!);
  await sees('This could not be loaded');
  await keep(page, 'options-failed');
  // Contracts of the day before must not stay under a day that failed to load.
  assert.equal(await page.getByText(/ CE$/).count(), 0);
  await tryAgain(CHAIN);
  await sees(contract(failing));

  await press(closed!.month);
  await sees('No data available');
  await keep(page, 'options-closed');
  await press(first!.month);
  await press('Put');
  await press('Price');
  await keep(page, 'options-interest');
  await page.getByText(/ PE$/).first().click();
  await sees('Sell');
  await keep(page, 'options-contract');
  await press('Buy');
  await isGone('Sell');
  // The last layout asked for must be the order form, already set to Buy and to the put that was
  // opened.
  const { params } = Object(arrived('fetchDynamicLayout').at(-1)?.args);
  assert.deepEqual([params.page, params.tradeType], ['IE_FNO_TRADE', 'Buy']);
  assert.match(params.details.symObj.streamSym, /PE$/);
  isQuiet();
});
