import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { start } from '../sandbox/main';
import { keep, setOut, signIn } from './support';

test('one coin, with everything that the engine does by itself, from the price to the order', async () => {
  const { page, server, complaints } = await setOut();
  const sees = (text: string | RegExp) => page.getByText(text).locator('visible=true').first().waitFor();
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).locator('visible=true').click();
  const amount = page.getByPlaceholder('Amount').locator('visible=true');
  const asked = (name: string) => server.requests.filter((request) => request.name === name);
  const priceMoves = async () => {
    const price = page
      .getByText(/^₹\d\d,\d\d,\d{3}\.\d\d$/)
      .locator('visible=true')
      .first();
    const before = String(await price.textContent());
    await page.waitForFunction((old) => !document.body.textContent.includes(old), before);
  };

  await signIn(page, '/DYNAMIC?pageName=ENGINE');
  await sees('Your coins');
  await priceMoves();
  // nothing of the nodes that no page should have
  const words = String(await page.locator('#root').textContent());
  assert.doesNotMatch(words, /unknown widget|Object|Hidden|Matched|Computed/);
  await keep(page, 'engine');

  await press('How the price is made');
  await sees('1. Compare');
  await keep(page, 'engine-sheet');
  await page.keyboard.press('Escape');
  await page.getByText('1. Compare').waitFor({ state: 'detached' });

  await press('Week');
  while (asked('getCoinPerformance').length < 2) await page.waitForTimeout(50);
  assert.deepEqual(
    asked('getCoinPerformance').map(({ args }) => (args.params as { tabName?: string }).tabName),
    ['Day', 'Week'],
  );
  await press('₹5,000');
  assert.equal(await amount.inputValue(), '5,000');
  await amount.fill('200000');
  await sees('You can buy for ₹1,00,000 at most');
  await sees(/^0\.0\d+ BTC$/);
  await page.getByRole('tab', { name: 'Fees' }).click();
  await sees('Buying and selling');
  await keep(page, 'engine-amount');

  await press('Other amount');
  await sees('How much?');
  await amount.fill('2,500');
  await keep(page, 'engine-order-pad');
  await press('Check your order');
  await press('Buy for ₹2,500');
  await sees('Bitcoin bought');
  await keep(page, 'engine-ordered');
  const holding = asked('getCoinHolding').length;
  for (const title of ['Check your order', 'How much?', 'Your coins']) {
    await page.goBack();
    await sees(title);
  }
  // the order has changed what this page shows
  while (asked('getCoinHolding').length === holding) await page.waitForTimeout(50);

  await server.close();
  const again = await start(server.port);
  after(again.close);
  await priceMoves();
  assert.deepEqual(
    complaints.filter((text) => !/^Failed to load resource|WebSocket/.test(text)),
    [],
  );
});
