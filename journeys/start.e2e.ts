import assert from 'node:assert/strict';
import { test } from 'node:test';
import { keep, setOut } from './support.ts';

test('the logo stands on the page until the app has something to show', async () => {
  const { page, sees, isQuiet } = await setOut();
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  let letScript = () => {};
  const held = new Promise<void>((resolve) => {
    letScript = resolve;
  });
  await page.route(/\/index-\w+\.js$/, async (route) => {
    await held;
    await route.continue();
  });
  await page.reload({ waitUntil: 'commit' });

  const logo = page.locator('#start-picture');
  await logo.waitFor();
  await keep(page, 'start');
  // the fonts of the first screen do not wait for the script
  assert.equal(asked.filter((address) => address.endsWith('.ttf')).length, 5);
  letScript();
  await sees('Enter your Mobile Number');
  assert.equal(await logo.count(), 0);
  await isQuiet();
});
