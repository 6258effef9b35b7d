/*
 * Types an amount that the order pad refuses, changes what made it wrong, and goes on without
 * typing it again. A purchase is held up first by a limit on its size and then by the balance; a
 * sale is held up by its value until the price moves.
 */
import { test } from 'node:test';
import { coinBySymbol, setChange } from '../sandbox/world/market';
import { keep, setOut } from './support';

test('the order pad checks an amount again after a deposit, and when the price moves', async () => {
  const { page, server, isQuiet, sees, press, until, signIn } = await setOut();
  const type = async (amount: string) => {
    await page.getByRole('textbox').locator('visible=true').click();
    await page.keyboard.type(amount);
  };
  await signIn('/ASSET?symbol=btc');
  await sees('About Bitcoin');
  await press('Buy');
  await type('150000.5');
  await sees('For more than ₹1,00,000, place a limit order');
  await keep(page, 'order-pad');

  await press('Limit');
  await sees("You don't have enough balance");
  await press('Recharge Wallet');
  // The address carries the missing money in whole rupees, although the order ends in 50 paise.
  // Exactly this sum is paid in next.
  await until(() => page.url().endsWith('/DEPOSIT?depositAmount=50001'));
  // The money arrives through the sandbox rather than the page, so the pad has to notice the new
  // balance once the user is back.
  await fetch(`http://127.0.0.1:${server.port}/sandbox/deposits`, {
    method: 'POST',
    body: JSON.stringify({ amount: 50_001 }),
  });
  await page.goBack();
  // a button takes no second press so soon
  await page.waitForTimeout(1000);
  await press('Set your price');
  await sees('Order valid for');
  await keep(page, 'limit-price');
  await press('Check your order');
  await sees('Buy for ₹1,50,000.50');

  for (const heading of ['Order valid for', 'Order type', 'About Bitcoin']) {
    await press('Back');
    await sees(heading);
  }
  await press('Sell');
  await type('0.00001');
  await sees(/^You cannot sell less than 0\.0000\d+ BTC$/);
  await keep(page, 'order-pad-sale');
  // The same 0.00001 BTC was below the smallest sale before; with the new price it passes, though
  // nobody touched the field.
  setChange(coinBySymbol.get('btc')!, 150);
  await press('Check your order');
  await sees('0.00001 BTC');
  isQuiet();
});
