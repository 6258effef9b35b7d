import assert from 'node:assert/strict';
import { test } from 'node:test';
import { INVESTOR, RETURNING } from '../sandbox/world/accounts';
import { keep, setOut } from './support';

test('the user sees their profile, changes settings, and signs out', async () => {
  const { page, server, isQuiet, sees, isAt, press, until, arrived, signIn } = await setOut();
  const toggle = (name: string, checked: boolean) =>
    page.getByRole('switch', { name, checked }).locator('visible=true');

  await signIn();
  await press('Your profile');
  await sees('HDFC Bank ··5678');
  await sees('Verified');
  await keep(page, 'profile');
  await press(/^Bank account/);
  await isAt('BANK_DETAILS');
  await page.goBack();

  await press(/^Settings/);
  const title = page.getByText('Dark theme');
  const colour = () => title.evaluate((words) => getComputedStyle(words).color);
  await title.waitFor();
  await keep(page, 'settings');
  const before = await colour();
  await toggle('Dark theme', true).click();
  await toggle('Dark theme', false).waitFor();
  assert.notEqual(await colour(), before);

  const path = '/api/v1/enable-disable-watchlist';
  server.faults.add({ path, kind: 'fail', times: 1 });
  await toggle('Watchlist alerts', false).click();
  await until(() => arrived(path).length === 1);
  // a switch takes one press a second
  await page.waitForTimeout(1000);
  await toggle('Watchlist alerts', false).click();
  await toggle('Watchlist alerts', true).waitFor();
  await page.goBack();
  await press(/^Settings/);
  await toggle('Watchlist alerts', true).waitFor();
  await page.goBack();

  await press(/^Sign out/);
  await sees('Sign out?');
  await keep(page, 'profile-leave');
  await press('Yes, sign out');
  await sees('Enter your Mobile Number');
  isQuiet();
});

test('a page explains each asset class, and lists complaints about funds', async () => {
  const { page, isQuiet, sees, press, signIn } = await setOut({ width: 360, height: 640 });
  await signIn('/PROFILE', INVESTOR);
  await press(/^About/);
  await sees(/^Digital coins/);
  await keep(page, 'about');
  await press('Funds');
  await press('Complaints');
  await sees('Settled');
  await keep(page, 'about-complaints');
  await page.goBack();
  await sees(/^Your money is pooled/);
  await page.goBack();
  await sees('Meera Iyer');
  await page.goBack();
  await sees('Hello, Meera');
  isQuiet();
});

test('after a reload the browser still leads back through the pages before, one at a time', async () => {
  const { page, isQuiet, sees, isAt, press, signIn } = await setOut();
  await signIn();
  await press('Your profile');
  await press(/^Settings/);
  await sees('Dark theme');
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await sees('Dark theme');
  // beneath the page that was loaded again lies the home
  for (const [screen, words] of [
    ['HOME', 'Vantor'],
    ['PROFILE', 'Verified'],
    ['HOME', 'Vantor'],
  ] as const) {
    await page.goBack();
    await isAt(screen);
    await sees(words);
  }
  isQuiet();
});

test('after a sign-out nothing of the last user opens for the next one, neither by the browser nor by a reload', async () => {
  const { page, isQuiet, isAt, sees, press, signIn } = await setOut();
  await signIn('/ASSET?symbol=btc');
  await press('Buy');
  await page.getByRole('textbox').locator('visible=true').fill('500');
  await press('Check your order');
  await sees('You pay');
  await page.goto(new URL('/PROFILE', page.url()).href);
  await sees('Enter Your PIN');
  await page.keyboard.type(RETURNING.pin);
  await press(/^Sign out/);
  await press('Yes, sign out');
  await sees('Enter your Mobile Number');

  await signIn('', INVESTOR);
  await sees('Hello, Meera');
  await press('Your profile');
  await sees('Meera Iyer');
  await page.goBack();
  await sees('Hello, Meera');
  // before that, another page of the browser had shown the app
  await page.goBack();
  await sees('Enter Your PIN');
  await page.goBack();
  // the app leads away from the page of the last user
  await isAt('');
  await page.reload();
  await sees('Enter Your PIN');
  await page.keyboard.type(INVESTOR.pin);
  await sees('Hello, Meera');
  for (const step of ['goBack', 'goForward', 'goForward'] as const) {
    await page[step]();
    await isAt('HOME');
    await sees('Hello, Meera');
  }
  isQuiet();
});
