/*
 * Shows web pages in a frame inside the app and follows the ways back out of it. `follow` opens an
 * address as a link from outside would, which loads the app anew and so asks for the PIN each
 * time. The last part gives it addresses that must open no frame at all.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('web pages open inside the app and lead back into it, and a link cannot run a script', async () => {
  const { page, signIn, press, isAt } = await setOut();
  const web = page.frameLocator('iframe');
  const home = page.getByRole('tab', { name: 'Home' });
  const follow = async (webURL: string) => {
    const link = new URL('/GENERIC_WEBVIEW', page.url());
    // `URLSearchParams` encodes both values. The script would empty the page if it ran, so the
    // text found in the frame afterwards shows that it did not.
    link.search = String(new URLSearchParams({ webURL, injectedJavaScript: 'document.body.remove()' }));
    await page.goto(link.href);
    await page.getByText('Enter Your PIN').waitFor();
    await page.keyboard.type(RETURNING.pin);
  };

  await signIn();
  await page.getByRole('tab', { name: 'Vantor' }).click();
  await web.getByText('Back to Orvanta').click();
  await home.waitFor();

  await follow(new URL('/articles/blockchain', page.url()).href);
  await page.getByText('What is a blockchain? An introducti...').waitFor();
  await web.getByText('A blockchain is a list of records').waitFor();
  await keep(page, 'web-page');

  // the browser counts the steps inside the page, too
  await web.locator('body').evaluate(() => location.assign('/leaderboard'));
  await web.getByText('Leaderboard').waitFor();
  // The first step back stays within the frame and returns to the article; only the second leaves
  // it for the home page.
  await press('Back');
  await web.getByText('A blockchain is a list of records').waitFor();
  await press('Back');
  await isAt('HOME');
  await page.reload();
  await page.getByText('Enter Your PIN').waitFor();
  await page.keyboard.type(RETURNING.pin);
  await home.waitFor();

  // One is a script, the other cannot be parsed as a URL. Both have to end at home without a
  // frame.
  for (const address of ['javascript:alert(1)', 'https://%']) {
    await follow(address);
    await home.waitFor();
    assert.equal(await page.locator('iframe').count(), 0);
  }
});
