import { test } from 'node:test';
import { keep, setOut } from './support';

test('the home shows a dot while there are new messages, and each message opens its page', async () => {
  const { page, isQuiet, sees, isAt, isGone, press, until, arrived, signIn } = await setOut();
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
  await until(() => arrived('/engagement/markRead').length === 5);
  await press('Notification settings');
  await sees('On this device');
  await keep(page, 'notification-settings');
  await press('Back');
  await press('Back');
  await sees('Top movers');
  await dot.waitFor({ state: 'detached' });

  await page.route('**/engagement/inbox', (route) => route.fulfill({ json: [] }));
  await press('Notifications');
  await sees('No notifications yet');
  await keep(page, 'inbox-empty');
  isQuiet();
});
