import assert from 'node:assert/strict';
import { test } from 'node:test';
import { keep, setOut } from './support';

test('from the home to a coin found by search and its year, a price alert set and deleted, and back to the same place', async () => {
  const { page, isQuiet, sees, isGone, press, until, arrived, signIn } = await setOut();
  const asset = (name: RegExp) => page.getByRole('button', { name }).locator('visible=true').first();
  const setAlert = () => press('Set price alert');

  await signIn();
  const place = page.getByText('Top movers', { exact: true });
  await place.scrollIntoViewIfNeeded();
  const before = await place.boundingBox();

  await press('Search');
  await sees('Popular searches');
  await keep(page, 'search');
  await page.getByPlaceholder('Name or symbol').click();
  await page.keyboard.type('bitco');
  await sees('Bitcoin Cash');
  await keep(page, 'search-hits');
  await asset(/^Bitcoin/).click();
  await sees('Bitcoin Price');
  await page.getByRole('radio', { name: '1Y' }).click();
  await until(() => arrived('getGraphData').some(({ args }) => args.range === '1year'));
  await page.waitForTimeout(1000);
  await keep(page, 'coin-year');

  await press('Set a price alert');
  await asset(/Bitcoin/).click();
  await page.getByPlaceholder('Which coin?').click();
  await page.keyboard.type('sola');
  await asset(/^Solana/).click();
  await sees('Solana');
  await press('Falls to');
  await page.getByRole('textbox', { name: 'Price' }).fill('9,99,999');
  await setAlert();
  await sees('*Price value should be lesser than current value');
  await isGone('*Price value should be lesser than current value');
  await press('-10%');
  await keep(page, 'alert-form');
  await setAlert();
  await sees('Price alert successfully created');
  await isGone('Price alert successfully created');
  await keep(page, 'alerts');
  await asset(/Solana/).click();
  await sees('Are you sure you want to delete your price alert for SOL');
  await page.waitForTimeout(500);
  await keep(page, 'alert-deletion');
  await press('Yes');
  await sees('No price alerts yet');
  assert.equal(arrived('createPriceAlert').length, 1);

  // back skips the form, which would set the alert again
  await page.goBack();
  await sees('Bitcoin Price');
  await page.goBack();
  await press('Clear');
  await sees('Recent searches');
  await press('Cancel');
  await until(() => page.url().endsWith('/HOME'));
  assert.deepEqual(await place.boundingBox(), before);
  isQuiet();
});
