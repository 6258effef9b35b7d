import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { start } from '../sandbox/server/main';
import { keep, setOut } from './support';

test('one coin, with everything that the engine does by itself, from the price to the order', async () => {
  const { page, server, isQuiet, sees, isGone, dismiss, press, until, arrived, signIn, seesPriceMove } =
    await setOut();
  const amount = page.getByPlaceholder('Amount').locator('visible=true');

  await signIn('/DYNAMIC?pageName=ENGINE');
  await sees('Your coins');
  await seesPriceMove();
  // nothing of the broken and hidden nodes may be seen
  const words = String(await page.locator('#root').textContent());
  assert.doesNotMatch(words, /unknown widget|Object|Hidden|Matched|Computed/);
  await keep(page, 'engine');

  await press('How the price is made');
  await sees('1. Compare');
  await keep(page, 'engine-sheet');
  await page.keyboard.press('Escape');
  await isGone('1. Compare');

  await press('Week');
  await until(() => arrived('getCoinPerformance').length === 2);
  assert.deepEqual(
    arrived('getCoinPerformance').map(({ args }) => (args.params as { tabName?: string }).tabName),
    ['Day', 'Week'],
  );
  await press('₹5,000');
  assert.equal(await amount.inputValue(), '5,000');
  // the cursor stays in its place when a digit in the middle is changed
  await amount.click();
  for (const key of ['End', 'ArrowLeft', 'ArrowLeft', 'Backspace', '3', 'e']) await page.keyboard.press(key);
  assert.equal(await amount.inputValue(), '5,300');
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.insertText('₹1,23,456.70');
  assert.equal(await amount.inputValue(), '1,23,456.70');
  await amount.fill('200000');
  await sees('You can buy for ₹1,00,000 at most');
  await sees(/^0\.0\d+ BTC$/);
  await page.getByRole('tab', { name: 'Fees' }).click();
  await sees('Buying and selling');
  await keep(page, 'engine-amount');

  // the button is off until the amount can be spent, and the order has the typed amount
  const next = page.getByRole('button', { name: 'Check your order' }).locator('visible=true');
  assert.equal(await next.isDisabled(), true);
  await amount.fill('2,500');
  await press('Check your order');
  await sees('You pay');
  await press('Buy for ₹2,500.00');
  await sees('You bought Bitcoin');
  await dismiss(/^How likely are you/);
  const holding = arrived('getCoinHolding').length;
  // back from the result leads to the page where the order began, which shows the new balance
  await page.goBack();
  await sees('Your coins');
  await until(() => arrived('getCoinHolding').length > holding);
  await press('Back');
  // the balance includes what is reserved for another order
  await sees('₹1,09,500.00');

  await server.close();
  const again = await start(server.port);
  after(again.close);
  await seesPriceMove();
  isQuiet(/^Failed to load resource|WebSocket/);
});
