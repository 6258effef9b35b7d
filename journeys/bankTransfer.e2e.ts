import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { hurryBanks } from '../sandbox/world/payments';
import { balanceOf } from '../sandbox/world/wallet';
import { keep, setOut } from './support';

async function begin() {
  const journey = await setOut();
  const { server, page } = journey;
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  return {
    ...journey,
    rupees: () => balanceOf(asha, 'inr'),
    /** Lets the user's transfer arrive. */
    arrive: () => hurryBanks(asha),
    addTo: async (digits: string) => {
      await page.getByRole('textbox').locator('visible=true').click();
      await page.keyboard.press('End');
      await page.keyboard.type(digits);
    },
  };
}

test('money from the home goes by bank transfer to the account that is shown, and reaches the wallet once', async () => {
  const { page, context, server, isQuiet, sees, press, isAt, signIn, arrived, ...money } = await begin();
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn();
  await press('Deposit');
  await sees('How much?');
  await keep(page, 'deposit');
  await press('+5,000');
  await money.addTo('0.5');
  await sees('Min: ₹100 | Max: ₹10,00,000');
  // which account to pay from stands there while they type, too
  await sees(/^Pay from HDFC Bank/);
  await press('Deposit ₹50,000.50');
  await sees('How do you want to pay?');
  await keep(page, 'deposit-ways');

  const fault = { operation: 'amountDepositPostV2', kind: 'delay', ms: 2500, times: 1 };
  const body = JSON.stringify(fault);
  await fetch(`http://127.0.0.1:${server.port}/sandbox/faults`, { method: 'POST', body });
  const way = page.getByRole('button', { name: /^Bank transfer/ });
  await way.dblclick();
  await sees('Transfer Details');
  // the first one has opened the account
  assert.equal(arrived('amountDepositPostV2').length, 2);
  await keep(page, 'deposit-account');
  await press('Copy Account number');
  await sees('Copied to Clipboard');
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), `ORVA${RETURNING.phone}`);
  await page.getByText('Know how').click();
  await sees('1. Open your bank’s app, and add a payee');
  await keep(page, 'deposit-steps');
  await press('Account');

  money.arrive();
  money.arrive();
  assert.equal(money.rupees(), 150_000.5);
  await press('Done');
  await isAt('HOME');
  await press('Deposit');
  await sees('₹1,50,000.50');
  isQuiet();
});

test('an order that lacks money waits beneath the deposit, and can then be placed', async () => {
  const { page, isQuiet, sees, press, signIn, arrive, rupees, addTo } = await begin();
  await signIn('/ASSET?symbol=btc');
  await sees('About Bitcoin');
  await press('Buy');
  await addTo('150000.5');
  await press('Limit');
  await press('Recharge Wallet');
  await press('Deposit ₹50,001');
  await sees('How do you want to pay?');
  // for another amount the user has to choose again
  await page.goBack();
  await press('+500');
  // a button takes no second press so soon
  await page.waitForTimeout(1000);
  await press('Deposit ₹50,501');
  await sees('₹50,501');
  await press(/^Bank transfer/);
  await sees('Transfer Details');
  arrive();
  await press('Done');
  await press('Set your price');
  await press('Check your order');
  await sees('Buy for ₹1,50,000.50');
  await press('Buy for ₹1,50,000.50');
  await sees('Your limit order is placed');
  assert.equal(rupees(), 500.5);
  isQuiet();
});
