/*
 * Follows messages from the dot on the home, through the inbox, to the pages they open and back
 * again. What has been read is checked twice, by the dot and by the requests that reached the
 * server. The later part changes the server's world directly, then replaces its answer in the
 * browser, so these steps have to come after the ones that need the real inbox.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { receiveTransfer } from '../sandbox/world/payments';
import { keep, setOut } from './support';

test('the home shows a dot while there are new messages, and each message opens its page', async () => {
  const { page, server, isQuiet, sees, isAt, isGone, press, until, arrived, signIn } = await setOut();
  // Looks at visible dots alone, so waiting for it to be detached means that none is in sight,
  // even if a hidden page still holds one.
  const dot = page.getByTestId('unread').locator('visible=true');
  const message = (title: string) => page.getByText(title, { exact: true }).locator('visible=true').first();

  await signIn();
  await dot.waitFor();
  await page.waitForTimeout(500);
  await keep(page, 'home-unread');
  await press('Notifications');
  await sees('Today');
  await sees(/ ago$/);
  await keep(page, 'inbox');

  // its button leads on, and leaves the message unread
  await press('Set an alert');
  await isAt('CREATE_PRICE_ALERT');
  await page.goBack();
  await message('Aptos moves').click();
  await sees('Aptos Price');
  await until(() => arrived('/engagement/markRead').length === 1);
  await page.goBack();
  await message('What is a blockchain?').click();
  await page.frameLocator('iframe').getByText('A blockchain is a list of records').waitFor();
  await page.goBack();

  await page.getByRole('button', { name: 'Mark all as read' }).first().click();
  await isGone('Mark all as read');
  await keep(page, 'inbox-read');
  // One request for each of the two messages opened, and one for marking the rest together.
  await until(() => arrived('/engagement/markRead').length === 3);
  await press('Notification settings');
  await sees('On this device');
  await keep(page, 'notification-settings');
  await press('Back');
  await press('Back');
  await sees('Top movers');
  await dot.waitFor({ state: 'detached' });

  // money has come in, of which the inbox tells once
  const asha = server.world.accounts.ofPhone(RETURNING.phone)!;
  // Put straight into the account, as money from outside would come, without a step in the app.
  receiveTransfer(asha, { currency: 'inr', amount: 777 });
  await press('Notifications');
  await sees('₹777.00: Completed');
  // A count does not wait, so it has to follow the line that waits for the text.
  assert.equal(await page.getByText('₹777.00: Completed').count(), 1);
  await page.goBack();
  // Having seen the message in the list is not enough to read it: the dot is back until the
  // message is opened.
  await dot.waitFor();
  await press('Notifications');
  await message('₹777.00: Completed').click();
  await isAt('TRANSACTION_HISTORY');
  await sees('₹777.00');
  await page.goBack();
  await page.goBack();
  await dot.waitFor({ state: 'detached' });

  // Answers in the browser from here on; it must be in place before the press that asks for the
  // inbox.
  await page.route('**/engagement/inbox', (route) => route.fulfill({ json: [] }));
  await press('Notifications');
  await sees('No notifications yet');
  await keep(page, 'inbox-empty');
  isQuiet();
});
